// Every screen but the first ones, in one bundle. A new screen is named here and gets a row in table.ts.
export { AutobookSettingsScreen } from '@/screens/autobooking/AutobookSettingsScreen';
export { AutobookEducationalGenericModal } from '@/screens/autobooking/explanations/AutobookEducationalGenericModal';
export { AutobookEducationalModal } from '@/screens/autobooking/explanations/AutobookEducationalModal';
export { AutobookScreen } from '@/screens/autobooking/jobs/AutobookScreen';
export { BulkSendToAutoBookScreen } from '@/screens/autobooking/jobs/BulkSendToAutoBookScreen';
export { DeclineJobsScreen } from '@/screens/autobooking/jobs/DeclineJobsScreen';
export { UnavailableDaysScreen } from '@/screens/autobooking/unavailable/UnavailableDaysScreen';
export {
  EditMaxJobsPerSlotScreen,
  EditMaxTravelTimeScreen,
} from '@/screens/autobooking/numbers/NumberEditor';
export {
  AvailabilityExceptionsScreen,
  AvailabilityTemplateScreen,
  ExceptionalAvailabilityScreen,
  RecurringAvailabilityScreen,
} from '@/screens/autobooking/setup/AvailabilityStep';
export { DriveTimeLimitScreen, JobsPerSlotScreen } from '@/screens/autobooking/setup/NumberStep';
export { WelcomeScreen } from '@/screens/autobooking/setup/WelcomeScreen';
export {
  AutobookingWizardCompleteScreen,
  AutobookingWizardIntroScreen,
  WizardDriveTimeScreen,
} from '@/screens/autobooking/setup/wizard';
export { EditAvailabilityScreen } from '@/screens/autobooking/slots/EditAvailabilityScreen';
export { SlotAvailabilityScreen } from '@/screens/autobooking/slots/SlotAvailabilityScreen';
export { JobBookingScreen, JobRescheduleScreen } from '@/screens/calendar/booking/JobBookingScreen';
export { EditJobDurationsScreen } from '@/screens/calendar/EditJobDurationsScreen';
export { SelectDateScreen } from '@/screens/calendar/month/SelectDateScreen';
export { CreateQuoteScreen } from '@/screens/documents/quotes/CreateQuoteScreen';
export { EditQuoteScreen } from '@/screens/documents/quotes/EditQuoteScreen';
export { QuoteCategoryScreen } from '@/screens/documents/quotes/QuoteCategoryScreen';
export { QuoteDetailsScreen } from '@/screens/documents/quotes/QuoteDetailsScreen';
export { QuotesScreen } from '@/screens/documents/quotes/QuotesScreen';
export { SendFilesScreen } from '@/screens/documents/sending/SendFilesScreen';
export { SendOrShareFilesScreen } from '@/screens/documents/sending/SendOrShareFilesScreen';
export { CreatePrivateInvoiceScreen } from '@/screens/documents/invoices/CreatePrivateInvoiceScreen';
export { EditPrivateInvoiceScreen } from '@/screens/documents/invoices/EditPrivateInvoiceScreen';
export { PrivateInvoiceDetailsScreen } from '@/screens/documents/invoices/PrivateInvoiceDetailsScreen';
export { CreateRecordScreen } from '@/screens/documents/certificates/CreateRecordScreen';
export { EditRecordScreen } from '@/screens/documents/certificates/EditRecordScreen';
export { RecordDetailsScreen } from '@/screens/documents/certificates/RecordDetailsScreen';
export { EmailInvoicesScreen } from '@/screens/documents/invoices/list/EmailInvoicesScreen';
export { PartnerInvoiceCategoryScreen } from '@/screens/documents/invoices/list/PartnerInvoiceCategoryScreen';
export { PartnerInvoicesOverviewScreen } from '@/screens/documents/invoices/list/PartnerInvoicesOverviewScreen';
export { PartnerInvoicesScreen } from '@/screens/documents/invoices/list/PartnerInvoicesScreen';
export { SelectInvoicesScreen } from '@/screens/documents/invoices/list/SelectInvoicesScreen';
export { RecordsScreen } from '@/screens/documents/certificates/RecordsScreen';
export { CustomDrawerContent } from '@/screens/drawer/CustomDrawerContent';
export { FeedbackScreen } from '@/screens/engagement/FeedbackScreen';
export { SkillsTrainerScreen } from '@/screens/engagement/SkillsTrainerScreen';
export { JobInfoScreen } from '@/screens/job/JobInfoScreen';
export { JobScreen } from '@/screens/job/JobScreen';
export { AddNewJobScreen } from '@/screens/job/forms/AddNewJobScreen';
export { CostsPreApprovalScreen } from '@/screens/job/forms/CostsPreApprovalScreen';
export { EditJobScreen } from '@/screens/job/forms/EditJobScreen';
export { EditPersonalNoteScreen } from '@/screens/job/forms/EditPersonalNoteScreen';
export { NewJobScreen } from '@/screens/job/forms/NewJobScreen';
export { JobHistoryScreen } from '@/screens/job/history/JobHistoryScreen';
export { ConsolidatedJobSheetScreen } from '@/screens/jobsheet/onePage/ConsolidatedJobSheetScreen';
export { JobSheetScreen } from '@/screens/jobsheet/JobSheetScreen';
export { SectionScreen } from '@/screens/jobsheet/SectionScreen';
export { NotificationsScreen } from '@/screens/notifications/NotificationsScreen';
export { NotificationsSettingsScreen } from '@/screens/notifications/NotificationsSettingsScreen';
export { AddNewContactScreen } from '@/screens/office/contacts/AddNewContactScreen';
export { ContactDetailsScreen } from '@/screens/office/contacts/ContactDetailsScreen';
export { ContactsScreen } from '@/screens/office/contacts/ContactsScreen';
export { DataPrivacyScreen } from '@/screens/office/contacts/DataPrivacyScreen';
export { EditContactScreen } from '@/screens/office/contacts/EditContactScreen';
export { ImportContactsScreen } from '@/screens/office/contacts/import/ImportContactsScreen';
export { SelectContactScreen } from '@/screens/office/contacts/SelectContactScreen';
export { AutobookNoResponseScreen } from '@/screens/office/jobs/AutobookNoResponseScreen';
export { PartnerJobsScreen } from '@/screens/office/jobs/PartnerJobsScreen';
export { BusinessInfoScreen } from '@/screens/settings/BusinessInfoScreen';
export { EditCompanyLogo, EditCompanyLogoNew } from '@/screens/settings/CompanyLogoEditor';
export { EditProfileScreen } from '@/screens/settings/EditProfileScreen';
export {
  EditPaymentDetailsScreen,
  EditPaymentDetailsScreenNew,
} from '@/screens/settings/PaymentDetailsEditor';
export { EditSignatureScreen, EditSignatureScreenNew } from '@/screens/settings/SignatureEditor';
export { EditTaxDetailsScreen, EditTaxDetailsScreenNew } from '@/screens/settings/TaxDetailsEditor';
export { OfficeScreen } from '@/screens/office/OfficeScreen';
export { PJLearnMoreModal } from '@/screens/office/offer/PJLearnMoreModal';

// For `useLookForMade`: what it needs is here anyway.
export { lookForMade } from '@/core/writes/lookForMade';
export { makings } from './makings';

// For the menu, which comes with them.
export { keepMarkingSent } from '@/documents/sending/markSent';
