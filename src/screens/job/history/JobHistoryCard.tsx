import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useJobHistories } from '@/api/generated/JobHistories';
import { useParseQuery } from '@/api/queryResults';
import type { JobHistories } from '@/api/types';
import { formatBookingDateTime } from '@/jobs/bookingTime';
import { Tags } from '@/jobs/cards/Tags';
import { Card } from '@/ui/kit/Card';
import { Heading2 } from '@/ui/kit/Heading';
import { P, Strong } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import { LoadFailure } from '../CardColumn';

type Visit = NonNullable<JobHistories['jobHistory']>[number];

type Props = JobHistoryOf & { shouldRenderTitle?: boolean };

/** What was found, done and replaced on earlier visits to the property. */
export function JobHistoryCard({ shouldRenderTitle = true, ...of }: Props) {
  return (
    <View style={styles.section}>
      {shouldRenderTitle && <Heading2 style={styles.title}>Job History</Heading2>}
      <Visits {...of} />
    </View>
  );
}

function Visits(of: JobHistoryOf) {
  const { query, isQuerySkipped } = useJobHistory(of);
  const { data: visits, error } = query;
  if (error && !visits) return <LoadFailure query={query} what="job history" />;
  if (!visits && !isQuerySkipped) return <Spinner />;
  if (!visits?.length)
    return (
      <Card>
        <P>No previous work found for this property</P>
      </Card>
    );
  return visits.map((visit, index) => <VisitCard key={index} {...visit} />);
}

function VisitCard(visit: Visit) {
  const { tags, jobTypeGroup, faultFound, actionTaken, partsReplaced, appointmentDate } = visit;
  const findings = [
    ['Fault Description', faultFound],
    ['Action Taken', actionTaken],
    ['Parts Replaced', partsReplaced],
  ] as const;
  return (
    <Card>
      <Stack dividers spaceBetween={4}>
        <Tags tags={tags} />
        {jobTypeGroup !== 'service' &&
          findings.map(([label, text]) => (
            <SummaryItem key={label} label={label}>
              {toParagraphs(text).map((paragraph, index) => (
                <P key={index}>{paragraph}</P>
              ))}
            </SummaryItem>
          ))}
        <SummaryItem label="Booked for">
          <P>
            <Strong>
              {formatBookingDateTime('history', {
                fulfillmentWindow: { startDateTime: appointmentDate },
              })}
            </Strong>
          </P>
        </SummaryItem>
      </Stack>
    </Card>
  );
}

/** The partner's texts mark a new line by a backslash and an n. */
const toParagraphs = (text?: string | null) => (text || 'N/A').split('\\n');

type JobHistoryOf = {
  /** The partner's reference of the property. Without one there is nothing to ask for. */
  addressReferenceId?: string | null;
  /** The job at hand, by the label of its tag: it is no part of its own history. */
  jobReferenceId?: string;
};

/** Earlier visits to the property. */
export function useJobHistory({ addressReferenceId, jobReferenceId = '' }: JobHistoryOf) {
  const isQuerySkipped = !addressReferenceId;
  const answer = useJobHistories({
    variables: { id: addressReferenceId ?? '' },
    skip: isQuerySkipped,
  });
  const parse = useCallback(
    ({ jobHistory }: JobHistories) =>
      (jobHistory ?? []).filter(
        ({ tags }) => !tags.some(({ name, label }) => name === 'id' && label === jobReferenceId),
      ),
    [jobReferenceId],
  );
  return { query: useParseQuery(answer, parse), isQuerySkipped };
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  section: { gap: space[2] },
  title: { marginTop: space[3], marginBottom: space[2] },
});
