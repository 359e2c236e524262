import { useEffect } from 'react';
import { useJobInfo } from '@/api';
import { useFlag } from '@/core/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useToast } from '@/core/toast';
import { JobDescriptionCard } from '@/jobs/cards/JobDescription';
import { categoryIsIn, type JobCategory } from '@/jobs/rules';
import { findTag } from '@/jobs/tags';
import { Screen } from '@/ui/frame';
import { ActionCard, CTAButton } from '@/ui/kit';
import { CardColumn } from '../CardColumn';
import { CostsPreApprovalCard } from '../CostsPreApprovalCard';
import { JobHistoryCard } from '../history/JobHistoryCard';
import { useCompleteJob } from '../useCompleteJob';
import { useJobDetails, type JobDetails } from '../useJobDetails';
import { JobInvoiceCard, JobQuoteCard, JobRecordCard } from './JobDocumentButtons';
import { JobInfoCard } from './JobInfoCard';
import { JobLinkedEntities } from './JobLinkedEntities';
import { PersonalNotes } from './PersonalNotes';
import { TravelToJob } from './TravelToJob';

export function OldJobInfoScreen() {
  const { jobId } = useRouteParams('JobInfo');
  const { navigate } = useNavigation();
  const query = useJobInfo({ variables: { id: jobId } });
  const details = useJobDetails(jobId, query, 'olderDetails');
  const { data } = details;
  useLeaveMissingJob(data === null);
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
      busy={isCompleting}
      testID="job-details-screen"
    >
      {(job) => job && <Cards data={job} complete={() => complete({ id: jobId })} />}
    </Screen>
  );
}

/** Somebody else may have taken the job away since the engineer last saw it. */
function useLeaveMissingJob(isMissing: boolean) {
  const { rawNavigation, goBack } = useNavigation();
  const { showToast } = useToast();
  useEffect(() => {
    // The engineer, too: then this screen is on its way out already.
    if (!isMissing || !rawNavigation.isFocused()) return;
    goBack();
    showToast("Job doesn't exist.", { mode: 'error' });
  }, [isMissing, rawNavigation, goBack, showToast]);
}

type CardProps = { data: JobDetails; complete(): void };

function Cards(props: CardProps) {
  const { job, jobCategory, isComplete, isWhole, shouldShowAdditionalJobInformation } = props.data;
  const hasCostsPreApproval = useFlag('showCostPreApproval');
  const hasQuotes = useFlag('showQuotes');
  const hasInvoices = useFlag('showPrivateInvoices');
  const hasRecords = useFlag('showRecords2');
  const mayHaveSeveral = useFlag('multipleInvoicesRecordsQuotesPerJob');

  const isPrivate = job.isPrivateJob;
  const isIn = (...categories: JobCategory[]) => categoryIsIn(categories, jobCategory);
  const isBookedCallout = isIn('Booked Callouts');
  const isBooked = isBookedCallout || isIn('Booked Services', 'Booked Private');
  const hasDocuments = isPrivate && isWhole;

  return (
    <CardColumn
      props={props}
      cards={[
        [true, JobInfoCard],
        [isPrivate, CustomerCard],
        [shouldShowAdditionalJobInformation, InformationCard],
        [isBooked, TravelToJob],
        [
          hasCostsPreApproval && isBookedCallout && job.type?.group === 'repair',
          CostsPreApprovalCard,
        ],
        [true, PersonalNotes],
        [!isPrivate && (isBooked || isComplete), GoToJobSheet],
        [!isPrivate && isWhole, HistoryCard],
        [isPrivate && !isComplete, MarkAsDone],
        [hasDocuments && hasQuotes, JobQuoteCard],
        [hasDocuments && hasInvoices && (isComplete || mayHaveSeveral), JobInvoiceCard],
        [hasDocuments && hasRecords, JobRecordCard],
        [hasDocuments && mayHaveSeveral, JobLinkedEntities],
      ]}
    />
  );
}

function CustomerCard({ data: { contactName, primaryContact } }: CardProps) {
  const { navigate } = useNavigation();
  const customerId = primaryContact?.customerId;
  return (
    <ActionCard
      title="customer"
      label={contactName}
      icon="arrowRight"
      onPress={customerId ? () => navigate('ContactDetails', { customerId }) : undefined}
    />
  );
}

const InformationCard = ({ data: { additionalInformation } }: CardProps) => (
  <JobDescriptionCard additionalInformation={additionalInformation} />
);

function GoToJobSheet({ data: { job } }: CardProps) {
  const { navigate } = useNavigation();
  return (
    <CTAButton onPress={() => navigate('JobSheet', { jobId: job.id })}>Go to Job Sheet</CTAButton>
  );
}

const HistoryCard = ({ data: { job } }: CardProps) => (
  <JobHistoryCard
    addressReferenceId={job.address?.referenceId}
    jobReferenceId={findTag(job.tags, 'id')?.label}
  />
);

const MarkAsDone = ({ complete }: CardProps) => (
  <CTAButton onPress={complete}>Mark as Done</CTAButton>
);
