import type {
  DeveloperRoutes,
  EntryRoutes,
  FlowRoutes,
  ModalRoutes,
  TabRoutes,
} from '@/core/navigation/routes';
import { CalendarScreen } from '@/screens/calendar/CalendarScreen';
import { InitialScreen } from '@/screens/login/InitialScreen';
import { entry, more } from './bundles';
import { firstScreen, screen, type Options, type Row, type Table } from './screen';

const modal = { presentation: 'modal' } as const;
const held = { swipe: 'off' } as const;

// For areas that are still to be built.
const later = (options?: Options) => more('LaterScreen', options);
const laterTool = (header: string): Row => ({ header, Screen: () => null });

/** While nobody is signed in these are the only ones. "OnboardingFlow" holds the flow routes. */
export const entryTable: Table<Omit<EntryRoutes, 'OnboardingFlow'>> = {
  Initial: firstScreen(InitialScreen),
  Login: entry('LoginScreen'),
  RenewLogin: entry('RenewLoginScreen'),
  Registration: entry('RegistrationScreen', { boundary: 'none' }),
  LoginHelp: entry('LoginHelpScreen', modal),
};

/** Every tab's stack has all of these; the tabs differ in the one they start on. */
export const tabTable: Table<TabRoutes> = {
  Home: more('LaterTabScreen'),
  Calendar: firstScreen(CalendarScreen),
  Office: more('LaterTabScreen'),
  Notifications: more('LaterTabScreen'),
  Contacts: more('ContactsScreen'),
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
  JobInfo: more('JobInfoScreen'),
  JobHistory: more('JobHistoryScreen', { boundary: 'none' }),
  ContactDetails: more('ContactDetailsScreen'),
  Job: more('JobScreen'),
  JobSheet: later(),
  SelectInvoices: later(),
  Records: later(),
  RecordDetails: later(),
};

/** Sequences of several screens; a flow opened without a known screen starts on the first. */
export const flowTable: Table<FlowRoutes> = {
  TermsAndConditions: entry('TermsAndConditionsFlow'),
  TotalJobs: entry('TotalJobsScreen'),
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
  CarouselScreen: entry('CarouselScreen'),
};

/** Forms, pickers, settings: above the tabs. */
export const modalTable: Table<ModalRoutes> = {
  PJLaunchFlow: more('PJLaunchFlow'),
  SendOrShareFilesScreen: later(),
  SendFiles: later(),
  AddNewJob: more('AddNewJobScreen', held),
  EditJob: more('EditJobScreen', held),
  SelectContact: more('SelectContactScreen'),
  NewJob: more('NewJobScreen', held),
  EditPersonalNote: more('EditPersonalNoteScreen', { ...modal, ...held }),
  CreateQuote: later(held),
  EditQuote: later(held),
  AddNewContact: more('AddNewContactScreen', held),
  EditContact: more('EditContactScreen', held),
  CreatePrivateInvoice: later(held),
  EditPrivateInvoice: later(held),
  DataPrivacy: more('DataPrivacyScreen', modal),
  SkillsTrainer: later(modal),
  Feedback: later(modal),
  BulkSendToAutoBook: later(modal),
  SelectDate: more('SelectDateScreen', modal),
  ImportContacts: later(modal),
  PJLearnMoreModal: later(modal),
  EmailInvoices: later(modal),
  JobSheetSection: later({ ...modal, ...held }),
  JobBooking: more('JobBookingScreen', { ...modal, ...held }),
  RescheduleBooking: more('JobRescheduleScreen', { ...modal, ...held }),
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
  EditJobDurations: more('EditJobDurationsScreen'),
  EditMaxTravelTime: later(),
  EditAvailability: later(),
  SlotAvailability: later(modal),
  UnavailableDays: later(),
  CreateRecord: later(held),
  EditRecord: later(held),
  JobCostsPreApproval: more('CostsPreApprovalScreen', { ...modal, ...held }),
  PartnerJobs: later(),
  PrivatePartnerJobs: later(),
  BWCPartnerJobs: later(),
  ZervioPartnerJobs: later(),
  TermsAndConditions: more('TermsAndConditionsScreen'),
};

/** Only with the flag `devTools`. */
export const developerTable: Table<DeveloperRoutes> = {
  Developer: laterTool('Developer Tools'),
  FeatureFlags: laterTool('Feature Flags'),
  AppVersionCheck: laterTool('App Version Checks'),
  CodePush: laterTool('Code Push'),
  AuthTools: laterTool('Auth Tools'),
  TrainTracks: laterTool('Train Tracks'),
  FeedbackDevTools: laterTool('Feedback'),
  Storybook: screen(() => import('@/screens/developer/StorybookScreen'), 'default', {
    header: 'Storybook',
  }),
  Playground: laterTool('Playground'),
};
