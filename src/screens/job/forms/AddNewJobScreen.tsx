import { useNavigation, useParentScreen, useRouteParams } from '@/core/navigation/useNavigation';
import { useEffectOnce } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { identifyJob } from '@/jobs/jobEvents';
import { JobEditor } from './JobEditor';
import type { JobDraft } from './useJobDraft';

export function AddNewJobScreen() {
  const opened = useRouteParams('AddNewJob');
  const { navigate } = useNavigation();
  const previousScreen = useParentScreen();
  useEffectOnce(() => trackEvent('Job creation started', { selected_screen_name: previousScreen }));

  const trackCancelled = ({ customer, jobType }: JobDraft) =>
    trackEvent('Add new job cancelled', {
      screen_name: 'add_new_job',
      previous_screen_name: previousScreen,
      job_type_completed: Boolean(jobType),
      contact_completed: Boolean(customer?.contact.fullName),
      contact_address_completed: Boolean(customer?.customerAddresses.length),
    });

  return (
    <JobEditor
      title="New Job"
      testID="add-new-job-screen"
      opened={opened}
      onBack={trackCancelled}
      onSaved={(job) => {
        trackEvent('Job created', {
          ...identifyJob(job),
          brand: job.brand?.name ?? null,
          selected_screen_name: 'AddNewJob',
        });
        navigate('JobInfo', { jobId: job.id });
      }}
    />
  );
}
