import { useJobExists } from '@/api/generated/JobExists';
import { useFlag } from '@/core/flags/flags';
import { useNavigateToSelectJob } from '@/core/navigation/partnerLists';
import { CalendarJobDetailsCard } from '@/jobs/cards/CalendarJobDetailsCard';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { Heading3 } from '@/ui/kit/Heading';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import type { DocumentDescription, StoredDocument } from '../description';
import { InstructionBanner } from './InstructionBanner';

type Props = { kind: DocumentDescription; stored: StoredDocument };

/** The job that a document belongs to, or the offer to add one. */
export function FileLinkedJob({ kind, stored }: Props) {
  const canAdd = useFlag('linkJobToFileShortcut');
  const selectJob = useNavigateToSelectJob();
  const id = stored.jobId ?? '';
  // It may have been deleted since.
  const { data, loading, error, refetch } = useJobExists({
    variables: { id },
    skip: !id,
    fetchPolicy: 'network-only',
  });
  const jobId = data?.job?.id;

  if (!jobId && loading) return <Spinner />;
  if (!jobId && error)
    return <RetryStrip message="Failed to load the linked job" error={error} retry={refetch} />;
  if (!jobId && !canAdd) return null;

  const add = () =>
    selectJob({
      contactId: stored.contact?.id,
      contactAddressId: stored.contactAddress?.id,
      jobAddressId: stored.jobAddress?.id,
      mode: kind.toJobPick(stored.id),
    });
  return (
    <Stack spaceBetween={2}>
      <Heading3 bold>Linked Job</Heading3>
      {jobId ? (
        <CalendarJobDetailsCard
          jobId={jobId}
          shouldShowAdditionalInformation={false}
          hideActionList
        />
      ) : (
        <InstructionBanner
          label="No linked jobs"
          description={`Would you like to add a job to your ${kind.word}?`}
          icon="spanner"
          buttonLabel="Add Job"
          onPress={add}
        />
      )}
    </Stack>
  );
}
