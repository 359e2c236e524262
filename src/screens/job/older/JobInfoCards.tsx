import { useFlag } from '@/core/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { JobDescription } from '@/jobs/cards/JobDescription';
import { categoryIsIn, type JobCategory } from '@/jobs/rules';
import { findTag } from '@/jobs/tags';
import { ActionCard, Card, CTAButton, Spinner } from '@/ui/kit';
import { CardColumn } from '../CardColumn';
import { CostsPreApprovalCard } from '../CostsPreApprovalCard';
import { JobHistoryCard } from '../history/JobHistoryCard';
import type { JobDetails } from '../useJobDetails';
import { JobInvoiceCard, JobQuoteCard, JobRecordCard } from './JobDocumentButtons';
import { JobInfoCard } from './JobInfoCard';
import { JobLinkedEntities } from './JobLinkedEntities';
import { PersonalNotes } from './PersonalNotes';
import { TravelToJob } from './TravelToJob';

const rounded = { applyBorderRadiusTop: true, applyBorderRadiusBottom: true };

type CardProps = { data: JobDetails; complete(): void };

/** What the job's kind and state have the engineer see and do. */
export function JobInfoCards(props: CardProps) {
  const { job, jobCategory, isComplete, isWhole, failed, shouldShowAdditionalJobInformation } =
    props.data;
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
      inset
      props={props}
      cards={[
        [true, JobInfoCard],
        [isPrivate, CustomerCard],
        [shouldShowAdditionalJobInformation, InformationCard],
        [isBooked, TravelToJob],
        [hasCostsPreApproval && isBookedCallout && job.type?.group === 'repair', CostsCard],
        [true, PersonalNotes],
        [!isPrivate && (isBooked || isComplete), GoToJobSheet],
        [!isPrivate && isWhole, HistoryCard],
        [isPrivate && !isComplete, MarkAsDone],
        [hasDocuments && hasQuotes, JobQuoteCard],
        [hasDocuments && hasInvoices && (isComplete || mayHaveSeveral), JobInvoiceCard],
        [hasDocuments && hasRecords, JobRecordCard],
        [hasDocuments && mayHaveSeveral, JobLinkedEntities],
        [!isWhole && !failed, Loading],
      ]}
    />
  );
}

function CustomerCard({ data: { contactName, primaryContact } }: CardProps) {
  const { navigate } = useNavigation();
  const customerId = primaryContact?.customerId;
  return (
    <ActionCard
      {...rounded}
      title="customer"
      label={contactName}
      icon="arrowRight"
      onPress={customerId ? () => navigate('ContactDetails', { customerId }) : undefined}
    />
  );
}

const InformationCard = ({ data: { additionalInformation } }: CardProps) => (
  <Card>
    <JobDescription additionalInformation={additionalInformation} />
  </Card>
);

const CostsCard = ({ data }: CardProps) => <CostsPreApprovalCard data={data} {...rounded} />;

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

const Loading = () => <Spinner />;
