import { useEffect } from 'react';
import { useJobInfo } from '@/api/generated/JobInfo';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { NoAccessWarning } from '@/jobs/NoAccessWarning';
import { CenteredMessage, CenteredScreenView } from '@/ui/frame/CenteredMessage';
import { Screen } from '@/ui/frame/Screen';
import { NoJobsToDisplayIcon } from '@/ui/kit/NoJobsToDisplayIcon';

/** Where links to a job land: leads on to the job, or tells that it is out of reach. */
export function JobScreen() {
  const { jobId } = useRouteParams('Job');
  const { replace } = useNavigation();
  const job = useJobInfo({ variables: { id: jobId } });
  const { partners, isBWCAllowed, ...settings } = usePartners('cache-and-network');

  const foundId = job.data?.job?.id;
  useEffect(() => {
    if (foundId) replace('JobInfo', { jobId: foundId });
  }, [foundId, replace]);

  const query = {
    data: job.data && !foundId ? partners : undefined,
    loading: job.loading || settings.loading,
    error: job.error ?? settings.error,
    refetch: () => Promise.all([job.refetch(), settings.refetch()]),
  };
  return (
    <Screen
      title="Job"
      back={{ onPress: () => replace('Authenticated') }}
      query={query}
      failure="Something went wrong, tap to try again"
      testID="job-screen"
    >
      {({ bwc }) => (
        <>
          {!isBWCAllowed && (
            <NoAccessWarning
              messageForResolution={bwc?.messageForResolution}
              action={bwc?.availableAction}
            />
          )}
          <CenteredScreenView>
            <NoJobsToDisplayIcon />
            <CenteredMessage>You do not have access to this job</CenteredMessage>
          </CenteredScreenView>
        </>
      )}
    </Screen>
  );
}
