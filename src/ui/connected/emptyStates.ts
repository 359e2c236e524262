import type { Navigation } from '@/core/navigation/useNavigation';
import type { ImageName } from '@/ui/theme';

type Given = {
  showNewCreateJobFlow: boolean;
  /** Of a list that shows one job's documents: a new one is for that job. */
  jobId?: string;
};

type Action = {
  text: string;
  event?: string;
  go?(navigation: Navigation, given: Given): void;
};

export type EmptyState = {
  placeholderImage: ImageName;
  title: string;
  text: string;
  topMargin?: number;
  /** Tells analytics which card a press came from. */
  origin: string;
  primary: Action;
  secondary?: Action;
};

const setUpBusiness: Action = {
  text: 'Set up your business',
  event: 'Set Up Your Business Started',
  go: ({ push }) => push('BusinessInfo'),
};

const addContact: Action = { text: 'Add new contact', event: 'Contact Creation Started' };

const contacts: EmptyState = {
  placeholderImage: 'message',
  title: 'Your contacts. Your Business.',
  text: 'Create new business contacts in app.\nYou can also import contacts directly from your device or from Gas Engineer Software.',
  origin: 'contacts_card',
  primary: {
    text: 'Import your contacts',
    event: 'Import Your Contacts Started',
    go: ({ push }) => push('ImportContacts'),
  },
  secondary: { ...addContact, go: ({ push }) => push('AddNewContact') },
};

const jobs: EmptyState = {
  placeholderImage: 'tools',
  title: 'All your jobs. In one place',
  text: 'Easily manage your diary in Zervio.\nAdd all your jobs and tasks.',
  origin: 'private_jobs_card',
  primary: {
    text: 'Start by adding a new job',
    event: 'Job Creation Started',
    go: ({ push }, { showNewCreateJobFlow }) =>
      showNewCreateJobFlow
        ? push('SelectContact', { mode: 'create-job-from-contact', showAddressModal: true })
        : push('AddNewJob'),
  },
};

const companyLogo: EmptyState = {
  placeholderImage: 'lightning',
  title: 'Company Logo',
  text: "Look professional in all your communications and paperwork.\n\nWe'll add your logo to quotes, invoices,\ncertificates and emails.",
  origin: 'logo_card',
  // The screen itself offers where to take the picture from.
  primary: { text: 'Upload your logo', event: 'Logo Creation Started' },
};

const invoices: EmptyState = {
  placeholderImage: 'cardMachine',
  title: 'Time is money 💰',
  text: 'Easily create and manage your invoices. Track their status and chase those overdue.\n\nAdd your company logo, payment details and contact information. Now that looks professional!',
  origin: 'invoices_card',
  primary: setUpBusiness,
  secondary: {
    text: 'Create your first invoice',
    go: ({ push }, { jobId }) => push('CreatePrivateInvoice', { jobId }),
  },
};

/** What a screen shows in place of an empty list, by route. */
export const emptyStates: Record<string, EmptyState | undefined> = {
  Contacts: contacts,
  // The picker itself sends along what it was opened for.
  SelectContact: { ...contacts, secondary: addContact, topMargin: 22 },
  PartnerJobs: jobs,
  PrivatePartnerJobs: jobs,
  Calendar: {
    placeholderImage: 'calendar',
    title: 'No jobs? Sit back, Relax 🛋 Or...\nBook more jobs!',
    text: 'View your unbooked jobs in the Office or create a new job from the "+" button below',
    origin: 'calendar_card',
    primary: {
      text: 'Visit Office to book more jobs',
      event: 'Visit Office To Book More Jobs Started',
      go: ({ goToTab }) => goToTab('OfficeTab', 'Office'),
    },
  },
  PartnerInvoices: invoices,
  PrivateInvoices: invoices,
  Quotes: {
    placeholderImage: 'calculator',
    title: 'How much might that be?',
    text: 'Win work by creating and\nsending quotes on the spot.\n\nAdd your company logo, payment details and contact information.\nNow that looks professional!',
    origin: 'quotes_card',
    primary: setUpBusiness,
    secondary: {
      text: 'Create your first quote',
      go: ({ push }, { jobId }) => push('CreateQuote', { jobId }),
    },
  },
  Records: {
    placeholderImage: 'form',
    title: 'Certificates',
    text: 'Generate and provide certificates\nto your clients on the spot.\n\nAdd check reminders to ensure\nyou never forget or lose a job.',
    origin: 'records_card',
    primary: setUpBusiness,
  },
  EditCompanyLogo: companyLogo,
  EditCompanyLogoNew: companyLogo,
};
