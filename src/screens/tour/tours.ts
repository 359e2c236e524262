import type { TourKey } from '@/core/tour/tour';

/** One place that the tour explains, and the screen it is on. */
export type Step = {
  zoneKey: string;
  text: string;
  nextLabel: string;
  screen:
    | 'PartnerJobs'
    | 'JobInfo'
    | 'ContactDetails'
    | 'RecordDetails'
    | 'PrivateInvoiceDetails'
    | 'Office';
  /** Of the sample record that the screen shows. */
  params?: Record<string, string>;
};

type Tour = { traintrackKey: string; event: string; finishLabel: string; steps: Step[] };

const job = { screen: 'JobInfo', params: { jobId: 'mock-job-id' } } as const;
const customer = {
  screen: 'ContactDetails',
  params: { customerId: 'mock-customer-id' },
} as const;

export const tours: Record<TourKey, Tour> = {
  'private-jobs-v1': {
    traintrackKey: 'private-jobs-tourguide-v1',
    event: 'private-jobs-onboarding-tourguide-v1',
    finishLabel: 'End Tour',
    steps: [
      {
        screen: 'PartnerJobs',
        zoneKey: 'job-details-card',
        text: 'Your private jobs can be easily identified with the purple “Private” tag',
        nextLabel: 'View Job',
      },
      {
        ...job,
        zoneKey: 'navigate-to-customer-contact',
        text: 'Add your customers to your private jobs',
        nextLabel: 'View Customer Details',
      },
      {
        ...customer,
        zoneKey: 'customer-contact-details',
        text: 'Add contact details so you can easily call, message, or send invoices to your customers',
        nextLabel: 'Next',
      },
      {
        ...customer,
        zoneKey: 'customer-address',
        text: 'You can also add one or multiple addresses for your contacts',
        nextLabel: 'Return to Job',
      },
      {
        ...job,
        zoneKey: 'job-record',
        text: 'As you’re doing a job you can complete a certificate for your customer and access it directly from the Job Details screen.',
        nextLabel: 'View Record',
      },
      {
        screen: 'RecordDetails',
        params: { recordId: 'mock-record-id' },
        zoneKey: 'job-record-details',
        text: 'Add the date of inspection, the appliances you check, their status, the next safety check date as a reminder and send the certificate as a PDF to your customer.',
        nextLabel: 'Return to Job',
      },
      {
        ...job,
        zoneKey: 'view-job-invoice',
        text: 'When a job is completed an invoice can be created and viewed from the details screen',
        nextLabel: 'View Invoice',
      },
      {
        screen: 'PrivateInvoiceDetails',
        params: { invoiceId: 'mock-invoice-id' },
        zoneKey: 'private-invoice-details',
        text: 'Add Invoice details including individual line items, and any monies paid to date. You can then preview and send the PDF invoice to your customer',
        nextLabel: 'Return to Office',
      },
      {
        screen: 'Office',
        zoneKey: 'create-new-private-job',
        text: 'Create your first private job from your Office to get started',
        nextLabel: 'Create A Job',
      },
    ],
  },
};
