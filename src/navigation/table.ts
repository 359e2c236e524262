import type {
  DeveloperRoutes,
  EntryRoutes,
  FlowRoutes,
  ModalRoutes,
  TabRoutes,
} from '@/core/navigation/routes';
import { CalendarScreen } from '@/screens/calendar/CalendarScreen';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { InitialScreen } from '@/screens/login/InitialScreen';
import { createBundle, firstScreen, screen, screensFrom, type Table } from './screen';

/** Code that two bundles share loads before everything else: so most of the app is one. */
export const useMoreScreens = createBundle(() => import('./moreScreens'));
export const useEntryScreens = createBundle(() => import('./entryScreens'));

const more = screensFrom(useMoreScreens);
const entry = screensFrom(useEntryScreens);
const tool = screensFrom(createBundle(() => import('./developerScreens')));

const modal = { presentation: 'modal' } as const;
const held = { swipe: 'off' } as const;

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
  Home: firstScreen(HomeScreen),
  Calendar: firstScreen(CalendarScreen),
  Office: more('OfficeScreen'),
  Notifications: more('NotificationsScreen'),
  Contacts: more('ContactsScreen'),
  PrivateInvoices: more('PartnerInvoicesScreen'),
  ConsolidatedJobSheet: more('ConsolidatedJobSheetScreen', { boundary: 'none' }),
  PrivateInvoiceDetails: more('PrivateInvoiceDetailsScreen'),
  PartnerInvoices: more('PartnerInvoicesScreen'),
  BWCPartnerInvoices: more('PartnerInvoicesScreen'),
  ZervioPartnerInvoices: more('PartnerInvoicesScreen'),
  PartnerInvoicesOverview: more('PartnerInvoicesOverviewScreen'),
  PartnerInvoiceCategory: more('PartnerInvoiceCategoryScreen'),
  Quotes: more('QuotesScreen'),
  QuoteCategory: more('QuoteCategoryScreen'),
  QuoteDetails: more('QuoteDetailsScreen'),
  AutobookNoResponse: more('AutobookNoResponseScreen'),
  PartnerJobs: more('PartnerJobsScreen'),
  PrivatePartnerJobs: more('PartnerJobsScreen'),
  BWCPartnerJobs: more('PartnerJobsScreen'),
  ZervioPartnerJobs: more('PartnerJobsScreen'),
  JobInfo: more('JobInfoScreen'),
  JobHistory: more('JobHistoryScreen', { boundary: 'none' }),
  ContactDetails: more('ContactDetailsScreen'),
  Job: more('JobScreen'),
  JobSheet: more('JobSheetScreen'),
  SelectInvoices: more('SelectInvoicesScreen'),
  Records: more('RecordsScreen'),
  RecordDetails: more('RecordDetailsScreen'),
};

/** Sequences of several screens; a flow opened without a known screen starts on the first. */
export const flowTable: Table<FlowRoutes> = {
  TermsAndConditions: entry('TermsAndConditionsFlow'),
  TotalJobs: entry('TotalJobsScreen'),
  DeclineJobs: more('DeclineJobsScreen'),
  AutobookingWelcome: more('WelcomeScreen'),
  AutobookingJobsPerSlot: more('JobsPerSlotScreen'),
  AutobookingDriveTimeLimit: more('DriveTimeLimitScreen'),
  EditMaxTravelTimeScreenNew: more('WizardDriveTimeScreen'),
  AutobookingRecurringAvailability: more('RecurringAvailabilityScreen'),
  AutobookingAvailabilityTemplate: more('AvailabilityTemplateScreen'),
  AutobookingExceptionalAvailability: more('ExceptionalAvailabilityScreen'),
  AutobookingAvailabilityExceptions: more('AvailabilityExceptionsScreen'),
  AutobookingWizardComplete: more('AutobookingWizardCompleteScreen', { boundary: 'none' }),
  AutobookingSelection: more('AutobookScreen'),
  CarouselScreen: entry('CarouselScreen'),
};

/** Forms, pickers, settings: above the tabs. */
export const modalTable: Table<ModalRoutes> = {
  PJLaunchFlow: entry('PJLaunchFlow'),
  SendOrShareFilesScreen: more('SendOrShareFilesScreen'),
  SendFiles: more('SendFilesScreen'),
  AddNewJob: more('AddNewJobScreen', held),
  EditJob: more('EditJobScreen', held),
  SelectContact: more('SelectContactScreen'),
  NewJob: more('NewJobScreen', held),
  EditPersonalNote: more('EditPersonalNoteScreen', { ...modal, ...held }),
  CreateQuote: more('CreateQuoteScreen', held),
  EditQuote: more('EditQuoteScreen', held),
  AddNewContact: more('AddNewContactScreen', held),
  EditContact: more('EditContactScreen', held),
  CreatePrivateInvoice: more('CreatePrivateInvoiceScreen', held),
  EditPrivateInvoice: more('EditPrivateInvoiceScreen', held),
  DataPrivacy: more('DataPrivacyScreen', modal),
  SkillsTrainer: more('SkillsTrainerScreen', modal),
  Feedback: more('FeedbackScreen', modal),
  BulkSendToAutoBook: more('BulkSendToAutoBookScreen', modal),
  SelectDate: more('SelectDateScreen', modal),
  ImportContacts: more('ImportContactsScreen', modal),
  PJLearnMoreModal: more('PJLearnMoreModal', modal),
  EmailInvoices: more('EmailInvoicesScreen', modal),
  JobSheetSection: more('SectionScreen', { ...modal, ...held }),
  JobBooking: more('JobBookingScreen', { ...modal, ...held }),
  RescheduleBooking: more('JobRescheduleScreen', { ...modal, ...held }),
  EditProfile: more('EditProfileScreen', modal),
  EditMaxJobsPerSlot: more('EditMaxJobsPerSlotScreen', modal),
  AutobookEducationalModal: more('AutobookEducationalModal', { ...modal, boundary: 'none' }),
  AutobookEducationalGenericModal: more('AutobookEducationalGenericModal', {
    ...modal,
    boundary: 'none',
  }),
  EditPaymentDetailsScreen: more('EditPaymentDetailsScreen', { ...modal, ...held }),
  EditPaymentDetailsScreenNew: more('EditPaymentDetailsScreenNew', { ...modal, ...held }),
  BusinessInfo: more('BusinessInfoScreen'),
  AutobookSettings: more('AutobookSettingsScreen', { boundary: 'none' }),
  AutobookingWizardIntro: more('AutobookingWizardIntroScreen', { boundary: 'none' }),
  NotificationsSettings: more('NotificationsSettingsScreen'),
  EditTaxDetailsScreen: more('EditTaxDetailsScreen', { ...modal, ...held }),
  EditTaxDetailsScreenNew: more('EditTaxDetailsScreenNew', { ...modal, ...held }),
  EditCompanyLogo: more('EditCompanyLogo', { ...modal, ...held }),
  Impersonate: tool('ImpersonateTradespersonScreen'),
  EditCompanyLogoNew: more('EditCompanyLogoNew', { ...modal, ...held }),
  EditSignature: more('EditSignatureScreen', { ...modal, ...held }),
  EditSignatureNew: more('EditSignatureScreenNew', { ...modal, ...held }),
  EditJobDurations: more('EditJobDurationsScreen'),
  EditMaxTravelTime: more('EditMaxTravelTimeScreen'),
  EditAvailability: more('EditAvailabilityScreen'),
  SlotAvailability: more('SlotAvailabilityScreen', modal),
  UnavailableDays: more('UnavailableDaysScreen', { ...modal, ...held }),
  CreateRecord: more('CreateRecordScreen', held),
  EditRecord: more('EditRecordScreen', held),
  JobCostsPreApproval: more('CostsPreApprovalScreen', { ...modal, ...held }),
  PartnerJobs: more('PartnerJobsScreen'),
  PrivatePartnerJobs: more('PartnerJobsScreen'),
  BWCPartnerJobs: more('PartnerJobsScreen'),
  ZervioPartnerJobs: more('PartnerJobsScreen'),
  TermsAndConditions: entry('TermsAndConditionsScreen'),
};

/** Only with the flag `devTools`. */
export const developerTable: Table<DeveloperRoutes> = {
  Developer: tool('DeveloperScreen', { header: 'Developer Tools' }),
  FeatureFlags: tool('FeatureFlagsScreen', { header: 'Feature Flags' }),
  AppVersionCheck: tool('AppVersionCheckScreen', { header: 'App Version Checks' }),
  CodePush: tool('CodePushScreen', { header: 'Code Push' }),
  AuthTools: tool('AuthenticationToolsScreen', { header: 'Auth Tools' }),
  TrainTracks: tool('TrainTracksScreen', { header: 'Train Tracks' }),
  FeedbackDevTools: tool('FeedbackDevToolsScreen', { header: 'Feedback' }),
  Storybook: screen(() => import('@/screens/developer/StorybookScreen'), 'default', {
    header: 'Storybook',
  }),
  Playground: tool('Playground', { header: 'Playground' }),
};
