import { type Resolvers, resolveQuery } from '../mockServer';
import * as documents from './operations';
import type * as T from './types';
export const getAvailabilityMock = (variables?: T.AvailabilityVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.AvailabilityDocument, variables, resolvers);
export const getDefaultAvailabilitiesMock = (
  variables?: T.DefaultAvailabilitiesVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.DefaultAvailabilitiesDocument, variables, resolvers);
export const getAvailabilitiesMock = (
  variables?: T.AvailabilitiesVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.AvailabilitiesDocument, variables, resolvers);
export const getUnavailableDatesMock = (
  variables?: T.UnavailableDatesVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.UnavailableDatesDocument, variables, resolvers);
export const getCalendarMock = (variables?: T.CalendarVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.CalendarDocument, variables, resolvers);
export const getCalendarWithJobMock = (
  variables?: T.CalendarWithJobVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.CalendarWithJobDocument, variables, resolvers);
export const getCalendarJobsMock = (variables?: T.CalendarJobsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.CalendarJobsDocument, variables, resolvers);
export const getJobIdsForDayMock = (variables?: T.JobIdsForDayVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.JobIdsForDayDocument, variables, resolvers);
export const getFutureJobIdsForDayMock = (
  variables?: T.FutureJobIdsForDayVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.FutureJobIdsForDayDocument, variables, resolvers);
export const getCompletedJobIdsForDayMock = (
  variables?: T.CompletedJobIdsForDayVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.CompletedJobIdsForDayDocument, variables, resolvers);
export const getAppointmentsMock = (variables?: T.AppointmentsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.AppointmentsDocument, variables, resolvers);
export const getNearbyUnbookedAppointmentsMock = (
  variables?: T.NearbyUnbookedAppointmentsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.NearbyUnbookedAppointmentsDocument, variables, resolvers);
export const getUnbookedAppointmentMock = (
  variables?: T.UnbookedAppointmentVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.UnbookedAppointmentDocument, variables, resolvers);
export const getAppointmentDetailsMock = (
  variables?: T.AppointmentDetailsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.AppointmentDetailsDocument, variables, resolvers);
export const getAppointmentSlotRatingMock = (
  variables?: T.AppointmentSlotRatingVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.AppointmentSlotRatingDocument, variables, resolvers);
export const getBookingDayMock = (variables?: T.BookingDayVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.BookingDayDocument, variables, resolvers);
export const getTradespersonCustomersMock = (
  variables?: T.TradespersonCustomersVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.TradespersonCustomersDocument, variables, resolvers);
export const getTradespersonCustomerMock = (
  variables?: T.TradespersonCustomerVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.TradespersonCustomerDocument, variables, resolvers);
export const getGetFeedbackMock = (variables?: T.GetFeedbackVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetFeedbackDocument, variables, resolvers);
export const getSkillsTrainerMock = (variables?: T.SkillsTrainerVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.SkillsTrainerDocument, variables, resolvers);
export const getInvoicesMock = (variables?: T.InvoicesVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.InvoicesDocument, variables, resolvers);
export const getGetInvoicesV2Mock = (variables?: T.GetInvoicesV2Variables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetInvoicesV2Document, variables, resolvers);
export const getGetInvoiceMock = (variables?: T.GetInvoiceVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetInvoiceDocument, variables, resolvers);
export const getJobInfoMock = (variables?: T.JobInfoVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.JobInfoDocument, variables, resolvers);
export const getJobInfoNewMock = (variables?: T.JobInfoNewVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.JobInfoNewDocument, variables, resolvers);
export const getJobCardDetailsMock = (
  variables?: T.JobCardDetailsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.JobCardDetailsDocument, variables, resolvers);
export const getJobPollDetailsMock = (
  variables?: T.JobPollDetailsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.JobPollDetailsDocument, variables, resolvers);
export const getJobExistsMock = (variables?: T.JobExistsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.JobExistsDocument, variables, resolvers);
export const getJobAddressMock = (variables?: T.JobAddressVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.JobAddressDocument, variables, resolvers);
export const getJobTrackingDetailsMock = (
  variables?: T.JobTrackingDetailsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.JobTrackingDetailsDocument, variables, resolvers);
export const getJobHistoriesMock = (variables?: T.JobHistoriesVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.JobHistoriesDocument, variables, resolvers);
export const getPaginatedJobsMock = (variables?: T.PaginatedJobsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.PaginatedJobsDocument, variables, resolvers);
export const getTradespersonJobTypesMock = (
  variables?: T.TradespersonJobTypesVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.TradespersonJobTypesDocument, variables, resolvers);
export const getJobDetailsMock = (variables?: T.JobDetailsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.JobDetailsDocument, variables, resolvers);
export const getJobPollFullDetailsMock = (
  variables?: T.JobPollFullDetailsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.JobPollFullDetailsDocument, variables, resolvers);
export const getJobInvoicingDetailsMock = (
  variables?: T.JobInvoicingDetailsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.JobInvoicingDetailsDocument, variables, resolvers);
export const getJobSheetDetailsMock = (
  variables?: T.JobSheetDetailsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.JobSheetDetailsDocument, variables, resolvers);
export const getJobSheetReportMock = (
  variables?: T.JobSheetReportVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.JobSheetReportDocument, variables, resolvers);
export const getGetNotificationsMock = (
  variables?: T.GetNotificationsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetNotificationsDocument, variables, resolvers);
export const getGetNotificationsSettingsMock = (
  variables?: T.GetNotificationsSettingsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetNotificationsSettingsDocument, variables, resolvers);
export const getCompletedTrainTracksMock = (
  variables?: T.CompletedTrainTracksVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.CompletedTrainTracksDocument, variables, resolvers);
export const getGetPrivateJobsInterestMock = (
  variables?: T.GetPrivateJobsInterestVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetPrivateJobsInterestDocument, variables, resolvers);
export const getGetSuggestionsMock = (
  variables?: T.GetSuggestionsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetSuggestionsDocument, variables, resolvers);
export const getAppConfigurationMock = (
  variables?: T.AppConfigurationVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.AppConfigurationDocument, variables, resolvers);
export const getTradespersonDetailsMock = (
  variables?: T.TradespersonDetailsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.TradespersonDetailsDocument, variables, resolvers);
export const getTradespersonCreatedAtMock = (
  variables?: T.TradespersonCreatedAtVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.TradespersonCreatedAtDocument, variables, resolvers);
export const getPartnerSettingsMock = (
  variables?: T.PartnerSettingsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.PartnerSettingsDocument, variables, resolvers);
export const getPartnerStatusMock = (variables?: T.PartnerStatusVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.PartnerStatusDocument, variables, resolvers);
export const getQuickBooksAuthUrlMock = (
  variables?: T.QuickBooksAuthUrlVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.QuickBooksAuthUrlDocument, variables, resolvers);
export const getQuotesMock = (variables?: T.QuotesVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.QuotesDocument, variables, resolvers);
export const getGetQuotesV2Mock = (variables?: T.GetQuotesV2Variables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetQuotesV2Document, variables, resolvers);
export const getGetQuoteMock = (variables?: T.GetQuoteVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetQuoteDocument, variables, resolvers);
export const getGetRecordsMock = (variables?: T.GetRecordsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetRecordsDocument, variables, resolvers);
export const getGetRecordsV2Mock = (variables?: T.GetRecordsV2Variables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetRecordsV2Document, variables, resolvers);
export const getGetRecordMock = (variables?: T.GetRecordVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetRecordDocument, variables, resolvers);
export const getGetRecordDefinitionMock = (
  variables?: T.GetRecordDefinitionVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetRecordDefinitionDocument, variables, resolvers);
export const getContactRecentFilesMock = (
  variables?: T.ContactRecentFilesVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.ContactRecentFilesDocument, variables, resolvers);
export const getGetInvoiceStatsMock = (
  variables?: T.GetInvoiceStatsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetInvoiceStatsDocument, variables, resolvers);
export const getGetInvoiceIncomeMock = (
  variables?: T.GetInvoiceIncomeVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetInvoiceIncomeDocument, variables, resolvers);
export const getGetQuoteStatsMock = (variables?: T.GetQuoteStatsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetQuoteStatsDocument, variables, resolvers);
export const getGetRecordStatsMock = (
  variables?: T.GetRecordStatsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetRecordStatsDocument, variables, resolvers);
export const getGetJobStatsMock = (variables?: T.GetJobStatsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.GetJobStatsDocument, variables, resolvers);
export const getGetJobStatsForDayMock = (
  variables?: T.GetJobStatsForDayVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetJobStatsForDayDocument, variables, resolvers);
export const getGetJobTypeStatsMock = (
  variables?: T.GetJobTypeStatsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.GetJobTypeStatsDocument, variables, resolvers);
export const getTradespersonJobStatsMock = (
  variables?: T.TradespersonJobStatsVariables,
  resolvers?: Resolvers,
) => resolveQuery(documents.TradespersonJobStatsDocument, variables, resolvers);
export const getCompletedJobsMock = (variables?: T.CompletedJobsVariables, resolvers?: Resolvers) =>
  resolveQuery(documents.CompletedJobsDocument, variables, resolvers);
