import { useJobInfo } from '@/api/generated/JobInfo';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { Screen } from '@/ui/frame/Screen';
import { useCompleteJob } from '../useCompleteJob';
import { useJobInfoScreenData } from '../useJobInfoScreenData';
import { JobInfoCards } from './JobInfoCards';

export function OldJobInfoScreen() {
  const { jobId } = useRouteParams('JobInfo');
  const { navigate } = useNavigation();
  const query = useJobInfo({ variables: { id: jobId } });
  const details = useJobInfoScreenData(jobId, query, 'olderDetails');
  const { data } = details;
  const [complete, isCompleting] = useCompleteJob(data?.job, 'Job successfully completed');

  const isOpenPrivateJob = data?.job.isPrivateJob && !data.isComplete;
  return (
    <Screen
      title="Job Details"
      back
      actions={
        isOpenPrivateJob
          ? [{ title: 'Edit', onPress: () => navigate('EditJob', { jobId }) }]
          : undefined
      }
      query={details}
      failure="Something went wrong, tap to try again"
      testID="job-details-screen"
    >
      {(job) =>
        job && (
          <JobInfoCards data={job} complete={() => void complete()} isCompleting={isCompleting} />
        )
      }
    </Screen>
  );
}
