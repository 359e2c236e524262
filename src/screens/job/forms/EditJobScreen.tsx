import { useJobInfo } from '@/api/generated/JobInfo';
import { useParseQuery } from '@/api/queryResults';
import type { JobInfo } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { navigationRef } from '@/core/navigation/ref';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { useDeleteJob } from '@/jobs/actions/removeJob';
import { useLeaveMissingJob } from '@/jobs/useLeaveMissingJob';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { JobEditor } from './JobEditor';
import type { EditedJob } from './useJobDraft';

export function EditJobScreen() {
  const { jobId } = useRouteParams('EditJob');
  const { goBack } = useNavigation();
  const answer = useJobInfo({ variables: { id: jobId } });
  const query = useParseQuery(answer, toJob);
  useRefetchOnFocus(query);
  useLeaveMissingJob(answer.data?.job === null, jobId);

  const job = query.data;
  if (!job)
    return (
      <Screen
        title="Edit Job"
        back
        query={query}
        failure="Something went wrong, tap to try again"
        testID="edit-job-screen"
      />
    );
  return (
    <JobEditor title="Edit Job" testID="edit-job-screen" job={job} onSaved={goBack}>
      <DeleteJobCard job={job} />
    </JobEditor>
  );
}

function toJob({ job }: JobInfo): EditedJob {
  if (!job) throw new Error('There is no such job');
  return job;
}

function DeleteJobCard({ job }: { job: EditedJob }) {
  const { goToTab, rawNavigation } = useNavigation();
  const [start, isBusy] = useDeleteJob(job, {
    onComplete() {
      const leave = () => goToTab('OfficeTab', 'Office');
      // Who went back meanwhile is on the page of a job that has just gone.
      const front = navigationRef.getCurrentRoute();
      if (front?.name === 'JobInfo' && front.params.jobId === job.id) leave();
      else whenInFront(rawNavigation, leave);
    },
  });
  return (
    <ActionCard
      label="Delete Job"
      icon="trash"
      applyBorderRadiusTop
      applyBorderRadiusBottom
      color="error"
      onPress={() => void start()}
      isBusy={isBusy}
    />
  );
}
