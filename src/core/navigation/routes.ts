import type { NavigatorScreenParams } from '@react-navigation/native';

type DocumentKind = 'invoices' | 'quotes' | 'records';

/** What a picker sends back to the form that opened it. */
type Picked = { customerId?: string; addressId?: string; fullName?: string; jobId?: string };

/** One customer's jobs, or those at one of the customer's addresses. */
export type CustomerFilter = { contactId?: string; addressId?: string };

/** The jobs list as a picker: for the form that asked, or for a document that gets the job at once. */
export type JobPick =
  | { name: 'select-job' }
  | { name: 'link-job-to-invoice'; params: { invoiceId: string } }
  | { name: 'link-job-to-quote'; params: { quoteId: string } }
  | { name: 'link-job-to-record'; params: { recordId: string } };

type ListState = { filter?: string; orderBy?: string; search?: string };
type PartnerInvoicesParams = { partnerId?: string; jobLabel?: string; jobId?: string } & ListState;
type PartnerJobsParams = {
  partnerId?: string;
  typeFilter?: string;
  customerFilter?: CustomerFilter;
  mode?: JobPick;
  selectingJob?: boolean;
} & ListState;

/** One slot as rows and sheet know it: of every week, or of one date, which then has its window. */
export type SlotAvailabilityParams = {
  category: 'weekly' | 'daily';
  slot: {
    id: string;
    /** "Mon", or "8 Mon" for a date. */
    weekday: string;
    startHour: number;
    endHour: number;
    isAvailable: boolean;
    maxJobsPerSlot: number | null;
    dateTimeWindow?: { startDateTime: string; endDateTime: string };
  };
};
/** What the explanations of autobooking are about. */
export type AutobookTopic = 'Availability' | 'JobDurations' | 'DriveTime' | 'UnresponsiveJobs';

type SendParams = { id: string; attachmentType: DocumentKind; contactId?: string };

export type EntryRoutes = {
  Initial: { token?: string; next?: string } | undefined;
  OnboardingFlow: NavigatorScreenParams<FlowRoutes> | undefined;
  Login: undefined;
  RenewLogin: { uuid: string };
  Registration: { email: string };
  LoginHelp: undefined;
};

export type TabRoutes = {
  Home: undefined;
  Calendar: { time?: number; refetchConfig?: boolean } | undefined;
  Office: { refetchConfig?: boolean } | undefined;
  Notifications: undefined;
  Contacts: undefined;
  PrivateInvoices: PartnerInvoicesParams | undefined;
  ConsolidatedJobSheet: { jobId: string };
  PrivateInvoiceDetails: { invoiceId: string };
  PartnerInvoices: PartnerInvoicesParams | undefined;
  BWCPartnerInvoices: PartnerInvoicesParams | undefined;
  ZervioPartnerInvoices: PartnerInvoicesParams | undefined;
  PartnerInvoicesOverview: { partnerId: string };
  PartnerInvoiceCategory: { partnerId: string; category: string };
  Quotes:
    | ({ jobLabel?: string; jobId?: string; customerFilter?: CustomerFilter } & ListState)
    | undefined;
  QuoteCategory: { category: 'Sent' | 'Unsent' };
  QuoteDetails: { quoteId: string };
  AutobookNoResponse: { partnerId: string };
  PartnerJobs: PartnerJobsParams | undefined;
  PrivatePartnerJobs: PartnerJobsParams | undefined;
  BWCPartnerJobs: PartnerJobsParams | undefined;
  ZervioPartnerJobs: PartnerJobsParams | undefined;
  JobInfo: { jobId: string };
  JobHistory: { addressReferenceId: string; jobReferenceId?: string };
  ContactDetails: { customerId: string };
  Job: { jobId: string };
  JobSheet: { jobId: string };
  SelectInvoices: PartnerInvoicesParams;
  Records:
    | ({ recordTypeModalVisible?: boolean; jobLabel?: string; jobId?: string } & ListState)
    | undefined;
  RecordDetails: { recordId: string };
};

export type Tabs = {
  HomeTab: NavigatorScreenParams<TabRoutes> | undefined;
  OfficeTab: NavigatorScreenParams<TabRoutes> | undefined;
  PlusButtonTab: undefined;
  CalendarTab: NavigatorScreenParams<TabRoutes> | undefined;
  NotificationTab: NavigatorScreenParams<TabRoutes> | undefined;
};

export type FlowRoutes = {
  TermsAndConditions: undefined;
  TotalJobs: undefined;
  DeclineJobs: undefined;
  AutobookingWelcome: undefined;
  AutobookingJobsPerSlot: undefined;
  AutobookingDriveTimeLimit: undefined;
  EditMaxTravelTimeScreenNew: undefined;
  AutobookingRecurringAvailability: undefined;
  AutobookingAvailabilityTemplate: undefined;
  AutobookingExceptionalAvailability: undefined;
  AutobookingAvailabilityExceptions: undefined;
  AutobookingWizardComplete: undefined;
  AutobookingSelection: undefined;
  CarouselScreen: undefined;
};

export type ModalRoutes = {
  PJLaunchFlow: undefined;
  SendOrShareFilesScreen: SendParams & {
    selectedAttachmentIds: Record<DocumentKind, string[]>;
    customerId?: string;
  };
  SendFiles: SendParams;
  AddNewJob: Picked | undefined;
  EditJob: { jobId: string } & Picked;
  SelectContact:
    | {
        mode?: 'link-contact-to-job' | 'create-job-from-contact';
        jobId?: string;
        showAddressModal?: boolean;
        showAddAddress?: boolean;
        selectedCustomerId?: string;
        customerId?: string;
      }
    | undefined;
  NewJob: undefined;
  EditPersonalNote: { jobId: string };
  CreateQuote: Picked | undefined;
  EditQuote: { quoteId: string } & Picked;
  AddNewContact: ({ isLinking?: boolean } & Record<string, unknown>) | undefined;
  EditContact: { customerId: string };
  CreatePrivateInvoice: ({ quoteId?: string } & Picked) | undefined;
  EditPrivateInvoice: { invoiceId: string } & Picked;
  DataPrivacy: undefined;
  SkillsTrainer: undefined;
  Feedback: {
    rating?: number;
    key: string;
    message?: string;
    question?: string;
    successMessage?: string;
    allowCancel?: boolean;
    requestType?: string;
  };
  BulkSendToAutoBook: { partnerId: string };
  SelectDate: undefined;
  ImportContacts: undefined;
  PJLearnMoreModal: undefined;
  EmailInvoices: { invoiceIds: string[] };
  JobSheetSection: { jobSheetId: string; jobId: string; sectionName: string; instanceId?: string };
  JobBooking: { jobId: string };
  RescheduleBooking: { appointmentId: string };
  EditProfile: undefined;
  EditMaxJobsPerSlot: undefined;
  AutobookEducationalModal: { popCount?: number } | undefined;
  AutobookEducationalGenericModal: { modalName: AutobookTopic };
  EditPaymentDetailsScreen: undefined;
  EditPaymentDetailsScreenNew: undefined;
  BusinessInfo: undefined;
  AutobookSettings: undefined;
  AutobookingWizardIntro: undefined;
  NotificationsSettings: undefined;
  EditTaxDetailsScreen: undefined;
  EditTaxDetailsScreenNew: undefined;
  EditCompanyLogo: undefined;
  Impersonate: undefined;
  EditCompanyLogoNew: undefined;
  EditSignature: undefined;
  EditSignatureNew: undefined;
  EditJobDurations: undefined;
  EditMaxTravelTime: undefined;
  EditAvailability: undefined;
  SlotAvailability: SlotAvailabilityParams;
  UnavailableDays: { partnerSettingsId: string };
  CreateRecord:
    | ({
        predefinedFields?: {
          recordType?: string;
          jobId?: string;
          customerId?: string | null;
          jobAddressId?: string;
        };
        source?: string;
      } & Picked)
    | undefined;
  EditRecord: { recordId: string } & Picked;
  JobCostsPreApproval: { jobId: string };
  PartnerJobs: PartnerJobsParams | undefined;
  PrivatePartnerJobs: PartnerJobsParams | undefined;
  BWCPartnerJobs: PartnerJobsParams | undefined;
  ZervioPartnerJobs: PartnerJobsParams | undefined;
  TermsAndConditions: undefined;
};

export type DeveloperRoutes = {
  Developer: undefined;
  FeatureFlags: undefined;
  AppVersionCheck: undefined;
  CodePush: undefined;
  AuthTools: undefined;
  TrainTracks: undefined;
  FeedbackDevTools: undefined;
  Storybook: undefined;
  Playground: undefined;
};

export type RootRoutes = {
  EntryPoint: NavigatorScreenParams<EntryRoutes> | undefined;
  Authenticated:
    | NavigatorScreenParams<{ Home: NavigatorScreenParams<Tabs> | undefined }>
    | undefined;
  Flows: NavigatorScreenParams<FlowRoutes> | undefined;
} & ModalRoutes &
  DeveloperRoutes;

/** One name, one shape: a clash between two tables shows as `never`. */
export type Routes = EntryRoutes & TabRoutes & Tabs & FlowRoutes & RootRoutes;
export type RouteName = keyof Routes;

/** The params a route takes, as the rest of a call: optional where the route can go without. */
export type RouteArgs<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];
