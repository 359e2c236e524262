import { useEffect, useState } from 'react';
import { useJobInfoNew } from '@/api/generated/JobInfoNew';
import { env } from '@/core/env';
import { useFlag } from '@/core/flags/flags';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { inAppBrowser } from '@/device/inAppBrowser';
import { JobBrandCard } from '@/jobs/cards/JobBrandCard';
import { JobDescription } from '@/jobs/cards/JobDescription';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { CardColumn } from '../CardColumn';
import { CostsPreApprovalCard } from '../CostsPreApprovalCard';
import { useJobInfoScreenData, type JobDetails } from '../useJobInfoScreenData';
import { AppointmentCard } from './AppointmentCard';
import { AddressCardNew, ContactCard } from './ContactCards';
import { DeleteJobButton } from './DeleteJobButton';
import { renderJobFooter } from './JobFooter';
import { JobHistoryCardNew } from './JobHistoryCardNew';
import { JobLinkedEntitiesNew } from './JobLinkedEntitiesNew';
import { JobLogSection } from './JobLogSection';
import { JobTypeCard } from './JobTypeCard';

export function NewJobInfoScreen() {
  const { jobId } = useRouteParams('JobInfo');
  const query = useJobInfoNew({ variables: { id: jobId } });
  const details = useJobInfoScreenData(jobId, query, 'details');

  return (
    <Screen
      title="Job Details"
      smallTitle
      back
      query={details}
      failure="Failed to load job"
      scrollTestID="job-details-screen"
      footer={details.data && renderJobFooter(details.data)}
    >
      {(data) => data && <Cards data={data} />}
    </Screen>
  );
}

function Cards({ data }: { data: JobDetails }) {
  const { job, jobCategory, primaryContact, additionalInformation } = data;
  const isBookedCallout = jobCategory === 'Booked Callouts';
  const hasCostsPreApproval = useFlag('showCostPreApproval');
  const hasPartsFinder = useHasPartsFinder();

  return (
    <CardColumn failed={data.failed}>
      <JobBrandCard view={data} />
      <JobTypeCard data={data} />
      {data.shouldShowAdditionalJobInformation && (
        <ActionCard
          leftIcon="assignmentLate"
          label={<JobDescription additionalInformation={additionalInformation} />}
        />
      )}
      <ContactCard data={data} />
      {primaryContact && <AddressCardNew data={data} />}
      <AppointmentCard data={data} />
      {isBookedCallout && hasCostsPreApproval && (
        <CostsPreApprovalCard data={data} leftIcon="costApproval" />
      )}
      {isBookedCallout && hasPartsFinder && <PartsFinderCard data={data} />}
      {!job.isPrivateJob && <JobHistoryCardNew data={data} />}
      <PersonalNotesNew data={data} />
      {job.isPrivateJob && <JobLinkedEntitiesNew data={data} />}
      <JobLogSection data={data} />
      {job.isPrivateJob && <DeleteJobButton data={data} />}
    </CardColumn>
  );
}

/** The engineer's own notes: nobody else reads them. */
function PersonalNotesNew({ data: { job } }: { data: JobDetails }) {
  const { navigate } = useNavigation();
  return (
    <ActionCard
      title="Notes"
      label={job.notes}
      boldLabel={false}
      placeholder="Tap to edit"
      icon="pencil"
      rightIconColor="dark"
      onPress={() => navigate('EditPersonalNote', { jobId: job.id })}
    />
  );
}

/** The site opens over the app, which not every phone can do. */
function useHasPartsFinder() {
  const isOffered = useFlag('showPartsFinder');
  const [canOpen, setCanOpen] = useState(false);
  useEffect(() => {
    inAppBrowser.isAvailable().then(setCanOpen, () => {});
  }, []);
  return isOffered && canOpen;
}

function PartsFinderCard({ data: { job } }: { data: JobDetails }) {
  const open = () => {
    void inAppBrowser.open(env.PARTS_FINDER_URL);
    trackEvent('Parts Finder Opened', { jobId: job.id });
  };
  return (
    <ActionCard
      title="parts finder"
      testID="parts-finder-card"
      leftIcon="cardboardBox"
      icon="arrowRight"
      placeholder="Tap to search for parts"
      onPress={open}
    />
  );
}
