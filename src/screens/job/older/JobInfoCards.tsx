import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useToggle } from '@/core/react/hooks';
import { useObservedState } from '@/core/react/observe';
import { trackEvent } from '@/core/services/analytics';
import { currentTour } from '@/core/tour/tour';
import { getFullAddress } from '@/customers/addresses';
import { AddressCard } from '@/customers/AddressSection';
import { TravelSheet } from '@/customers/TravelSheet';
import { JobDescription } from '@/jobs/cards/JobDescription';
import { findTag } from '@/jobs/labels';
import { categoryIsIn } from '@/jobs/rules';
import { useOpenJobSheet } from '@/jobs/useOpenJobSheet';
import { TourGuideZone } from '@/ui/connected/TourGuideZone';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Card } from '@/ui/kit/Card';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { CardColumn } from '../CardColumn';
import { CostsPreApprovalCard } from '../CostsPreApprovalCard';
import { JobHistoryCard } from '../history/JobHistoryCard';
import type { JobDetails } from '../useJobInfoScreenData';
import { JobInvoiceCard, JobQuoteCard, JobRecordCard } from './JobDocumentButtons';
import { JobInfoCard } from './JobInfoCard';
import { JobLinkedEntities } from './JobLinkedEntities';

type Props = { data: JobDetails; complete(): void; isCompleting: boolean };

/** What the job's kind and state have the engineer see and do. */
export function JobInfoCards({ data, complete, isCompleting }: Props) {
  const { job, jobCategory, isComplete, isWhole, failed } = data;
  const openJobSheet = useOpenJobSheet();
  const hasCostsPreApproval = useFlag('showCostPreApproval');
  const hasQuotes = useFlag('showQuotes');
  const hasInvoices = useFlag('showPrivateInvoices');
  const hasRecords = useFlag('showRecords2');
  const mayHaveSeveral = useFlag('multipleInvoicesRecordsQuotesPerJob');
  const isTouring = useObservedState(currentTour) !== undefined;

  const isPrivate = job.isPrivateJob;
  const isBookedCallout = jobCategory === 'Booked Callouts';
  const isBooked =
    isBookedCallout || categoryIsIn(['Booked Services', 'Booked Private'], jobCategory);
  const hasDocuments = isPrivate && isWhole;

  return (
    <CardColumn inset failed={failed}>
      <JobInfoCard data={data} />
      {isPrivate && (
        <TourGuideZone zoneKey="navigate-to-customer-contact">
          <CustomerCard data={data} />
        </TourGuideZone>
      )}
      {data.shouldShowAdditionalJobInformation && (
        <Card>
          <JobDescription additionalInformation={data.additionalInformation} />
        </Card>
      )}
      {isBooked && <TravelToJob data={data} />}
      {hasCostsPreApproval && isBookedCallout && (
        <CostsPreApprovalCard data={data} applyBorderRadiusTop applyBorderRadiusBottom />
      )}
      <PersonalNotes data={data} />
      {!isPrivate && (isBooked || isComplete) && (
        <CTAButton onPress={() => openJobSheet(job)}>Go to Job Sheet</CTAButton>
      )}
      {!isPrivate && isWhole && (
        <JobHistoryCard
          addressReferenceId={job.address?.referenceId}
          jobReferenceId={findTag(job.tags, 'id')?.label}
        />
      )}
      {isPrivate && !isComplete && (
        <CTAButton busy={isCompleting} onPress={complete}>
          Mark as Done
        </CTAButton>
      )}
      {hasDocuments && hasQuotes && !isTouring && <JobQuoteCard data={data} />}
      {hasDocuments && hasInvoices && (isComplete || mayHaveSeveral) && (
        <JobInvoiceCard data={data} />
      )}
      {hasDocuments && hasRecords && <JobRecordCard data={data} />}
      {hasDocuments && mayHaveSeveral && !isTouring && <JobLinkedEntities data={data} />}
      {!isWhole && !failed && <Spinner />}
    </CardColumn>
  );
}

function CustomerCard({ data: { contactName, primaryContact } }: Pick<Props, 'data'>) {
  const { navigate } = useNavigation();
  const customerId = primaryContact?.customerId;
  return (
    <ActionCard
      title="customer"
      label={contactName}
      icon="arrowRight"
      applyBorderRadiusTop
      applyBorderRadiusBottom
      onPress={customerId ? () => navigate('ContactDetails', { customerId }) : undefined}
    />
  );
}

/** The engineer's own notes: nobody else reads them. */
function PersonalNotes({ data: { job } }: { data: JobDetails }) {
  const { navigate } = useNavigation();
  return (
    <Card onPress={() => navigate('EditPersonalNote', { jobId: job.id })}>
      <SummaryItem label="Personal Notes" iconRight="pencil">
        {job.notes ? <P>{job.notes}</P> : <P color="mid">Tap to add notes</P>}
      </SummaryItem>
    </Card>
  );
}

/** Where the job is, and the way there. */
function TravelToJob({ data: { job } }: { data: JobDetails }) {
  const { id, address } = job;
  const [isOpen, toggle] = useToggle();
  const place = getFullAddress(address);

  return (
    <>
      <Card onPress={place ? toggle : undefined}>
        <SummaryItem label="Travel to the Job" iconRight="navigate">
          <AddressCard address={address} />
        </SummaryItem>
      </Card>
      <TravelSheet
        place={place}
        label="Travel to the Job"
        isVisible={isOpen}
        dismiss={toggle}
        onTravel={() =>
          trackEvent('Navigation opened', { job_id: id, job_city: address?.town ?? '' })
        }
      />
    </>
  );
}
