import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useObservedState } from '@/core/react/observe';
import { activeRouteName } from '@/core/stores';
import { currentTour } from '@/core/tour/tour';
import { useRecordTypesModal } from '@/documents/certificates/useRecordTypesModal';
import { TourGuideZone } from '@/ui/connected/TourGuideZone';
import { CTAButton } from '@/ui/kit/CTAButton';
import type { JobDetails } from '../useJobInfoScreenData';

// Each makes the job's document or, where a job may have only one of a kind, opens it.

export function JobQuoteCard({ data: { job } }: { data: JobDetails }) {
  const { navigate } = useNavigation();
  const mayHaveSeveral = useFlag('multipleInvoicesRecordsQuotesPerJob');
  const quote = job.quotes?.[0];

  if (!quote || mayHaveSeveral)
    return (
      <CTAButton variant="white" onPress={() => navigate('CreateQuote', { jobId: job.id })}>
        Create Quote
      </CTAButton>
    );
  return (
    <CTAButton variant="white" onPress={() => navigate('QuoteDetails', { quoteId: quote.id })}>
      {`View Quote #${quote.quoteNumber}`}
    </CTAButton>
  );
}

export function JobInvoiceCard({ data: { job } }: { data: JobDetails }) {
  const { navigate } = useNavigation();
  const mayHaveSeveral = useFlag('multipleInvoicesRecordsQuotesPerJob');
  const isTouring = useObservedState(currentTour) !== undefined;
  const { invoice } = job;

  if (isTouring)
    return (
      <TourGuideZone zoneKey="view-job-invoice">
        <CTAButton variant="white">{`View Invoice #${invoice?.invoiceNumber}`}</CTAButton>
      </TourGuideZone>
    );
  if (!invoice || mayHaveSeveral)
    return (
      <CTAButton
        variant={mayHaveSeveral ? 'white' : 'primary'}
        onPress={() => navigate('CreatePrivateInvoice', { jobId: job.id })}
      >
        Create Invoice
      </CTAButton>
    );
  return (
    <CTAButton
      variant="white"
      onPress={() => navigate('PrivateInvoiceDetails', { invoiceId: invoice.id })}
    >
      {`View Invoice #${invoice.invoiceNumber}`}
    </CTAButton>
  );
}

export function JobRecordCard({ data: { job, primaryContact } }: { data: JobDetails }) {
  const { navigate } = useNavigation();
  const mayHaveSeveral = useFlag('multipleInvoicesRecordsQuotesPerJob');
  const { modal, initiate } = useRecordTypesModal({
    predefinedFields: {
      jobId: job.id,
      customerId: primaryContact?.customerId,
      jobAddressId: job.address?.id,
    },
  });
  const isTouring = useObservedState(currentTour) !== undefined;
  const record = job.records?.[0];

  if (record && isTouring)
    return (
      <TourGuideZone zoneKey="job-record">
        <CTAButton variant="white">{`View Record ${record.recordNumber}`}</CTAButton>
      </TourGuideZone>
    );
  if (record && !mayHaveSeveral)
    return (
      <CTAButton variant="white" onPress={() => navigate('RecordDetails', { recordId: record.id })}>
        {`View Record ${record.recordNumber}`}
      </CTAButton>
    );
  return (
    <>
      <CTAButton variant="white" onPress={() => initiate(`${activeRouteName()}Screen`)}>
        Create Certificate
      </CTAButton>
      {modal}
    </>
  );
}
