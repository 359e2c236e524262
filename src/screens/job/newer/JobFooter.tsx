import { MarkJobAsIncompleteDocument } from '@/api';
import { useFlag } from '@/core/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { activeRouteName } from '@/core/stores';
import { useWrite } from '@/core/useWrite';
import { staleAfter } from '@/jobs/actions/staleAfter';
import { categoryIsIn } from '@/jobs/rules';
import { CTAButton } from '@/ui/kit';
import { useCompleteJob } from '../useCompleteJob';
import type { JobDetails } from '../useJobDetails';

type JobProps = Pick<JobDetails, 'job'>;

/** The job's next step; nothing for a partner's job that isn't booked. */
export function renderJobFooter({ job, jobCategory, isComplete }: JobDetails) {
  if (job.isPrivateJob)
    return isComplete ? <MarkAsUncompleted job={job} /> : <MarkAsDone job={job} />;
  const hasJobSheet = categoryIsIn(
    ['Booked Callouts', 'Booked Services', 'Completed'],
    jobCategory,
  );
  return hasJobSheet && <GoToJobSheet job={job} />;
}

function GoToJobSheet({ job: { id, useConsolidatedJobsheet } }: JobProps) {
  const { push } = useNavigation();
  const isConsolidated = useFlag('showConsolidatedJobsheets') && useConsolidatedJobsheet;
  return (
    <CTAButton
      onPress={() => push(isConsolidated ? 'ConsolidatedJobSheet' : 'JobSheet', { jobId: id })}
    >
      Go to Job Sheet
    </CTAButton>
  );
}

function MarkAsDone({ job }: JobProps) {
  const [complete, isBusy] = useCompleteJob(job);
  return (
    <CTAButton
      variant="green"
      testID="mark-job-as-done-button"
      busy={isBusy}
      onPress={() => complete({ id: job.id })}
    >
      Mark Job as Done
    </CTAButton>
  );
}

function MarkAsUncompleted({ job }: JobProps) {
  const [markAsIncomplete, isBusy] = useWrite(MarkJobAsIncompleteDocument, {
    failure: 'Failed to update job',
    refetch: staleAfter.completed,
    event: () => [
      'Job marked as incomplete',
      {
        job_id: job.id,
        job_type: job.type?.name ?? null,
        selected_screen_name: activeRouteName(),
      },
    ],
  });
  return (
    <CTAButton
      variant="tertiary"
      border
      testID="mark-job-as-uncompleted-button"
      busy={isBusy}
      onPress={() => markAsIncomplete({ id: job.id })}
    >
      Mark as Uncompleted
    </CTAButton>
  );
}
