import { useDeleteJob } from '@/jobs/actions/removeJob';
import { ActionCard } from '@/ui/kit/ActionCard';
import type { JobDetails } from '../useJobInfoScreenData';
import { useNavigateBeforeRoute } from '../useNavigateBeforeRoute';

/** Deletes a private job and leaves for where the engineer came from. */
export function DeleteJobButton({ data: { job } }: { data: JobDetails }) {
  const navigateBefore = useNavigateBeforeRoute();
  const [start, isBusy] = useDeleteJob(job, { onComplete: () => navigateBefore('JobInfo') });
  return (
    <ActionCard label="Delete Job" icon="trash" onPress={() => void start()} isBusy={isBusy} />
  );
}
