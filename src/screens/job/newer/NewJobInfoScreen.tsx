import { useJobInfoNew } from '@/api';
import { useFlag } from '@/core/flags';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { JobBrandCard } from '@/jobs/cards/JobBrandCard';
import { JobDescription } from '@/jobs/cards/JobDescription';
import { categoryIsIn } from '@/jobs/rules';
import { Screen } from '@/ui/frame';
import { ActionCard } from '@/ui/kit';
import { CardColumn } from '../CardColumn';
import { CostsPreApprovalCard } from '../CostsPreApprovalCard';
import { useJobDetails, type JobDetails } from '../useJobDetails';
import { AppointmentCard } from './AppointmentCard';
import { AddressCardNew, ContactCard } from './ContactCards';
import { DeleteJobButton } from './DeleteJobButton';
import { renderJobFooter } from './JobFooter';
import { JobHistoryCardNew } from './JobHistoryCardNew';
import { JobLinkedEntitiesNew } from './JobLinkedEntitiesNew';
import { JobLogSection } from './JobLogSection';
import { JobTypeCard } from './JobTypeCard';
import { PartsFinderCard, useHasPartsFinder } from './PartsFinderCard';
import { PersonalNotesNew } from './PersonalNotesNew';

export function NewJobInfoScreen() {
  const { jobId } = useRouteParams('JobInfo');
  const details = useJobDetails(jobId, useJobInfoNew({ variables: { id: jobId } }), 'details');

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
  const { job, jobCategory, primaryContact, shouldShowAdditionalJobInformation } = data;
  const { isPrivateJob } = job;
  const isBookedRepair =
    categoryIsIn(['Booked Callouts'], jobCategory) && job.type?.group === 'repair';
  const showCostPreApproval = useFlag('showCostPreApproval');
  const hasPartsFinder = useHasPartsFinder();

  return (
    <CardColumn
      props={{ data }}
      cards={[
        [true, BrandCard],
        [true, JobTypeCard],
        [shouldShowAdditionalJobInformation, CalloutDescription],
        [true, ContactCard],
        [Boolean(primaryContact), AddressCardNew],
        [true, AppointmentCard],
        [isBookedRepair && showCostPreApproval, CostsCard],
        [isBookedRepair && hasPartsFinder, PartsFinderCard],
        [!isPrivateJob, JobHistoryCardNew],
        [true, PersonalNotesNew],
        [isPrivateJob, JobLinkedEntitiesNew],
        [true, JobLogSection],
        [isPrivateJob, DeleteJobButton],
      ]}
    />
  );
}

type CardProps = { data: JobDetails };

const BrandCard = ({ data }: CardProps) => <JobBrandCard view={data} />;

const CostsCard = ({ data }: CardProps) => (
  <CostsPreApprovalCard data={data} leftIcon="costApproval" />
);

/** What the partner was told about the fault. */
const CalloutDescription = ({ data }: CardProps) => (
  <ActionCard
    leftIcon="assignmentLate"
    label={<JobDescription additionalInformation={data.additionalInformation} />}
  />
);
