import { categoryIsIn } from '@/jobs/rules';
import { useOpenJobSheet } from '@/jobs/useOpenJobSheet';
import { CTAButton } from '@/ui/kit/CTAButton';
import { useCompleteJob } from '../useCompleteJob';
import type { JobDetails } from '../useJobInfoScreenData';

type JobProps = Pick<JobDetails, 'job'>;

/** The job's next step; nothing for a partner's job that isn't booked. */
export function renderJobFooter({ job, jobCategory }: JobDetails) {
  if (job.isPrivateJob) return <CompleteJob job={job} />;
  const hasJobSheet = categoryIsIn(
    ['Booked Callouts', 'Booked Services', 'Completed'],
    jobCategory,
  );
  return hasJobSheet && <GoToJobSheet job={job} />;
}

function GoToJobSheet({ job }: JobProps) {
  const openJobSheet = useOpenJobSheet();
  return <CTAButton onPress={() => openJobSheet(job)}>Go to Job Sheet</CTAButton>;
}

function CompleteJob({ job }: JobProps) {
  const [press, busy] = useCompleteJob(job);
  const button = { busy, onPress: () => void press() };
  return job.completedAt ? (
    <CTAButton {...button} variant="tertiary" border testID="mark-job-as-uncompleted-button">
      Mark as Uncompleted
    </CTAButton>
  ) : (
    <CTAButton {...button} variant="green" testID="mark-job-as-done-button">
      Mark Job as Done
    </CTAButton>
  );
}
