import type { ApolloClient } from '@apollo/client';
import { StyleSheet, View } from 'react-native';
import { AcceptDisputeDocument } from '@/api/generated/AcceptDispute';
import { JobPollFullDetailsDocument } from '@/api/generated/JobPollFullDetails';
import { fetchNow } from '@/core/data/refetch';
import { env } from '@/core/env';
import { trackEvent } from '@/core/services/analytics';
import { useWrite } from '@/core/writes/useWrite';
import { openMail } from '@/device/links';
import { ActionList } from '@/ui/kit/ActionList';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import type { JobWithSheet } from '../useJobSheetData';
import { JobSheetCard } from './JobSheetCard';

/** What the partner objects to in the job's invoice, and the engineer's answers. */
export function DisputeCard({ job }: { job: JobWithSheet }) {
  const { invoice } = job;
  const [accept, isAccepting] = useWrite(AcceptDisputeDocument, {
    success: 'Dispute resolution in progress',
    failure: 'Failed to accept dispute',
    findMade: ({ id }, _before, client) => findAccepted(id, job.id, client),
  });
  const disputes = (invoice?.disputedAt && invoice.disputes) || [];
  const open = disputes.filter(({ resolvedAt }) => !resolvedAt);
  if (!invoice || open.length === 0) return null;

  async function reply(ids: object) {
    const subject = `Invoice Dispute ${invoice!.jobReferenceId}`;
    const hasOpened = await openMail(env.BWC_ACTION_EMAIL, subject);
    if (hasOpened) trackEvent('Dispute Reply Button Clicked', ids);
  }
  return (
    <JobSheetCard title="Message from Brightwell Cover" mark="alert">
      <Stack spaceBetween={4}>
        {open.map(({ id, message, isAcceptable, acceptedAt }) => {
          const ids = { invoice_id: invoice.id, dispute_id: id };
          return (
            <Stack key={id} spaceBetween={2}>
              <P>{message}</P>
              {isAcceptable && acceptedAt && (
                <View style={styles.waiting}>
                  <Spinner color="action" />
                  <P>Dispute is being resolved</P>
                </View>
              )}
              {isAcceptable && !acceptedAt && (
                <CTAButton
                  variant="secondary"
                  iconLeft="tick"
                  busy={isAccepting}
                  onPress={() => {
                    // The collectors know it by this spelling.
                    trackEvent('Dispute Accept Compomise', ids);
                    void accept({ id });
                  }}
                >
                  Accept compromise
                </CTAButton>
              )}
              <ActionList
                actions={[
                  {
                    label: 'Reply',
                    icon: 'launch',
                    color: 'action',
                    onPress: () => void reply(ids),
                  },
                ]}
              />
            </Stack>
          );
        })}
      </Stack>
    </JobSheetCard>
  );
}

/** Whether a dispute has been accepted after all, when the answer got lost. */
async function findAccepted(id: string, jobId: string, client: ApolloClient) {
  const data = await fetchNow(client, JobPollFullDetailsDocument, { id: jobId });
  const dispute = data?.job?.invoice?.disputes?.find((each) => each.id === id);
  if (!dispute?.acceptedAt) return undefined;
  return { acceptDispute: { __typename: 'AcceptDisputeMutationResult' as const, dispute } };
}

const styles = StyleSheet.create({
  waiting: { flexDirection: 'row', alignItems: 'center', gap: theme.tokens.space[2] },
});
