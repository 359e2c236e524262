import type {
  DeveloperRoutes,
  EntryRoutes,
  FlowRoutes,
  ModalRoutes,
  TabRoutes,
} from '@/core/navigation/routes';
import { later, laterTab, screen, type Table } from './screen';

const modal = { presentation: 'modal' } as const;
const held = { swipe: 'off' } as const;

/** While nobody is signed in these are the only ones. "OnboardingFlow" holds the flow routes. */
export const entryTable: Table<Omit<EntryRoutes, 'OnboardingFlow'>> = {
  Initial: screen(() => import('@/screens/login/InitialScreen'), 'InitialScreen'),
  Login: screen(() => import('@/screens/login/LoginScreen'), 'LoginScreen'),
  RenewLogin: screen(() => import('@/screens/login/RenewLoginScreen'), 'RenewLoginScreen'),
  Registration: screen(() => import('@/screens/login/RegistrationScreen'), 'RegistrationScreen', {
    boundary: 'none',
  }),
  LoginHelp: screen(() => import('@/screens/login/LoginHelpScreen'), 'LoginHelpScreen', modal),
};

/** Every tab's stack has all of these; the tabs differ in the one they start on. */
export const tabTable: Table<TabRoutes> = {
  Home: laterTab(),
  Calendar: screen(() => import('@/screens/calendar/CalendarScreen'), 'CalendarScreen'),
  Office: laterTab(),
  Notifications: laterTab(),
  Contacts: screen(() => import('@/screens/office/contacts/ContactsScreen'), 'ContactsScreen'),
  PrivateInvoices: later(),
  ConsolidatedJobSheet: later({ boundary: 'none' }),
  PrivateInvoiceDetails: later(),
  PartnerInvoices: later(),
  BWCPartnerInvoices: later(),
  ZervioPartnerInvoices: later(),
  PartnerInvoicesOverview: later(),
  PartnerInvoiceCategory: later(),
  Quotes: later(),
  QuoteCategory: later(),
  QuoteDetails: later(),
  AutobookNoResponse: later(),
  PartnerJobs: later(),
  PrivatePartnerJobs: later(),
  BWCPartnerJobs: later(),
  ZervioPartnerJobs: later(),
  JobInfo: screen(() => import('@/screens/job/JobInfoScreen'), 'JobInfoScreen'),
  JobHistory: screen(() => import('@/screens/job/history/JobHistoryScreen'), 'JobHistoryScreen', {
    boundary: 'none',
  }),
  ContactDetails: screen(
    () => import('@/screens/office/contacts/ContactDetailsScreen'),
    'ContactDetailsScreen',
  ),
  Job: screen(() => import('@/screens/job/JobScreen'), 'JobScreen'),
  JobSheet: later(),
  SelectInvoices: later(),
  Records: later(),
  RecordDetails: later(),
};

/** Sequences of several screens; a flow opened without a known screen starts on the first. */
export const flowTable: Table<FlowRoutes> = {
  TermsAndConditions: screen(
    () => import('@/screens/flows/TermsAndConditionsFlow'),
    'TermsAndConditionsFlow',
  ),
  TotalJobs: screen(() => import('@/screens/flows/TotalJobsScreen'), 'TotalJobsScreen'),
  DeclineJobs: later(),
  AutobookingWelcome: later(),
  AutobookingJobsPerSlot: later(),
  AutobookingDriveTimeLimit: later(),
  EditMaxTravelTimeScreenNew: later(),
  AutobookingRecurringAvailability: later(),
  AutobookingAvailabilityTemplate: later(),
  AutobookingExceptionalAvailability: later(),
  AutobookingAvailabilityExceptions: later(),
  AutobookingWizardComplete: later({ boundary: 'none' }),
  AutobookingSelection: later(),
  CarouselScreen: screen(() => import('@/screens/flows/CarouselScreen'), 'CarouselScreen'),
};

/** Forms, pickers, settings: above the tabs. */
export const modalTable: Table<ModalRoutes> = {
  PJLaunchFlow: screen(() => import('@/screens/flows/PJLaunchFlow'), 'PJLaunchFlow'),
  SendOrShareFilesScreen: later(),
  SendFiles: later(),
  AddNewJob: screen(() => import('@/screens/job/forms/AddNewJobScreen'), 'AddNewJobScreen', held),
  EditJob: screen(() => import('@/screens/job/forms/EditJobScreen'), 'EditJobScreen', held),
  SelectContact: screen(
    () => import('@/screens/office/contacts/SelectContactScreen'),
    'SelectContactScreen',
  ),
  NewJob: screen(() => import('@/screens/job/forms/NewJobScreen'), 'NewJobScreen', held),
  EditPersonalNote: screen(
    () => import('@/screens/job/forms/EditPersonalNoteScreen'),
    'EditPersonalNoteScreen',
    { ...modal, ...held },
  ),
  CreateQuote: later(held),
  EditQuote: later(held),
  AddNewContact: screen(
    () => import('@/screens/office/contacts/AddNewContactScreen'),
    'AddNewContactScreen',
    held,
  ),
  EditContact: screen(
    () => import('@/screens/office/contacts/EditContactScreen'),
    'EditContactScreen',
    held,
  ),
  CreatePrivateInvoice: later(held),
  EditPrivateInvoice: later(held),
  DataPrivacy: screen(
    () => import('@/screens/office/contacts/DataPrivacyScreen'),
    'DataPrivacyScreen',
    modal,
  ),
  SkillsTrainer: later(modal),
  Feedback: later(modal),
  BulkSendToAutoBook: later(modal),
  SelectDate: screen(
    () => import('@/screens/calendar/month/SelectDateScreen'),
    'SelectDateScreen',
    modal,
  ),
  ImportContacts: later(modal),
  PJLearnMoreModal: later(modal),
  EmailInvoices: later(modal),
  JobSheetSection: later({ ...modal, ...held }),
  JobBooking: screen(
    () => import('@/screens/calendar/booking/JobBookingScreen'),
    'JobBookingScreen',
    { ...modal, ...held },
  ),
  RescheduleBooking: screen(
    () => import('@/screens/calendar/booking/JobRescheduleScreen'),
    'JobRescheduleScreen',
    { ...modal, ...held },
  ),
  EditProfile: later(modal),
  EditMaxJobsPerSlot: later(modal),
  AutobookEducationalModal: later({ ...modal, boundary: 'none' }),
  AutobookEducationalGenericModal: later({ ...modal, boundary: 'none' }),
  EditPaymentDetailsScreen: later({ ...modal, ...held }),
  EditPaymentDetailsScreenNew: later({ ...modal, ...held }),
  BusinessInfo: later(),
  AutobookSettings: later({ boundary: 'none' }),
  AutobookingWizardIntro: later({ boundary: 'none' }),
  NotificationsSettings: later(),
  EditTaxDetailsScreen: later({ ...modal, ...held }),
  EditTaxDetailsScreenNew: later({ ...modal, ...held }),
  EditCompanyLogo: later({ ...modal, ...held }),
  Impersonate: later(),
  EditCompanyLogoNew: later({ ...modal, ...held }),
  EditSignature: later({ ...modal, ...held }),
  EditSignatureNew: later({ ...modal, ...held }),
  EditJobDurations: screen(
    () => import('@/screens/calendar/EditJobDurationsScreen'),
    'EditJobDurationsScreen',
  ),
  EditMaxTravelTime: later(),
  EditAvailability: later(),
  SlotAvailability: later(modal),
  UnavailableDays: later(),
  CreateRecord: later(held),
  EditRecord: later(held),
  JobCostsPreApproval: screen(
    () => import('@/screens/job/forms/CostsPreApprovalScreen'),
    'CostsPreApprovalScreen',
    { ...modal, ...held },
  ),
  PartnerJobs: later(),
  PrivatePartnerJobs: later(),
  BWCPartnerJobs: later(),
  ZervioPartnerJobs: later(),
  TermsAndConditions: screen(
    () => import('@/screens/flows/TermsAndConditionsScreen'),
    'TermsAndConditionsScreen',
  ),
};

/** Only with the flag `devTools`. */
export const developerTable: Table<DeveloperRoutes> = {
  Developer: later({ header: 'Developer Tools' }),
  FeatureFlags: later({ header: 'Feature Flags' }),
  AppVersionCheck: later({ header: 'App Version Checks' }),
  CodePush: later({ header: 'Code Push' }),
  AuthTools: later({ header: 'Auth Tools' }),
  TrainTracks: later({ header: 'Train Tracks' }),
  FeedbackDevTools: later({ header: 'Feedback' }),
  Storybook: later({ header: 'Storybook' }),
  Playground: later({ header: 'Playground' }),
};
