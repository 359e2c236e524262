import { useRoute } from '@react-navigation/native';
import { useJobCardDetails } from '@/api/generated/JobCardDetails';
import { useNavigateToSelectJob } from '@/core/navigation/partnerLists';
import { useSetAnchor } from '@/core/navigation/usePicked';
import { getAddressString } from '@/customers/addresses';
import { getJobLabel } from '@/jobs/labels';
import { getJobPrimaryContact } from '@/jobs/primaryContact';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { LargeActionCard } from '@/ui/kit/LargeActionCard';
import { P, Strong } from '@/ui/kit/P';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import type { DocumentForm } from '../description';

/** The job that a document is about; a press picks one. */
export function LinkedJobInputGroup({ form }: { form: DocumentForm }) {
  const setAnchor = useSetAnchor();
  const selectJob = useNavigateToSelectJob();
  const { params } = useRoute();
  const id = form.jobId ?? '';
  const jobQuery = useJobCardDetails({ variables: { id }, skip: !id });
  const job = jobQuery.data?.job;

  const pick = () =>
    selectJob(
      {
        contactId: form.contactId || undefined,
        contactAddressId: form.contactAddressId ?? undefined,
        jobAddressId: form.jobAddressId ?? undefined,
      },
      { beforeTransition: (route) => setAnchor([route], params) },
    );
  const place = job && getAddressString(job.address);
  const customer = job && getJobPrimaryContact(job).contact?.fullName;

  if (jobQuery.error && !job)
    return (
      <RetryStrip
        message="Failed to load the job"
        error={jobQuery.error}
        retry={jobQuery.refetch}
      />
    );
  return (
    <LargeActionCard testID="linked-job-input" onPress={pick}>
      <SummaryItem label="Job">
        {job ? (
          <>
            <P>
              <Strong>{getJobLabel(job.type, job.tags ?? [])}</Strong>
            </P>
            <P>
              <Strong>{[customer, place].filter(Boolean).join(', ')}</Strong>
            </P>
          </>
        ) : jobQuery.loading ? (
          <P.Skeleton characters={16} />
        ) : (
          <P color="dark">Tap to select a job</P>
        )}
      </SummaryItem>
    </LargeActionCard>
  );
}
