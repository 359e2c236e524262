import type { Store } from './store';

export type Variables = Record<string, unknown>;

export const day = '2026-03-11';
const monthStart = '2026-03-01T00:00:00.000Z';
const monthEnd = '2026-04-01T00:00:00.000Z';
const hours = (start: number, end: number) => ({
  startDateTime: `${day}T${start}:00:00.000Z`,
  endDateTime: `${day}T${end}:00:00.000Z`,
});
const firstPage = { page: 1, pageSize: 200 };

const ids = (records: { id: string }[]) => records.map(({ id }) => ({ id }));
const firstId = (records: { id: string }[]) => ({ id: records[0].id });
const everyJob = ({ jobs }: Store) => ids(jobs);
const booked = ({ jobs }: Store) =>
  jobs.filter(({ appointment, startedAt, completedAt }) => {
    return appointment.windowStart && !startedAt && !completedAt;
  });
const unbooked = ({ jobs }: Store) =>
  jobs.filter(({ appointment, completedAt }) => !appointment.windowStart && !completedAt);
const firstSheet = ({ jobs }: Store) => jobs.find(({ jobSheet }) => jobSheet)!.jobSheet!;

const lineItems = [{ description: 'Boiler service', amount: 90, quantity: 1, taxPercentage: 20 }];
const paper = ({ customers: [{ contact, customerAddresses }] }: Store) => ({
  contactId: contact.id,
  contactAddressId: customerAddresses[0].address.id,
  lineItems,
  discountType: 'percent',
  discountAmount: 10,
});
const invoice = (store: Store) => ({
  ...paper(store),
  invoiceNumber: 'INV-900',
  amount: 81,
  paymentToDate: 0,
  invoicedAt: `${day}T09:00:00.000Z`,
  dueDate: '2026-04-10',
});
const quote = (store: Store) => ({
  ...paper(store),
  quoteNumber: 'QUO-900',
  quotedAt: `${day}T09:00:00.000Z`,
});
const record = ({ certificates: [{ recordType, definitionId, report }], customers }: Store) => ({
  recordType,
  definitionId,
  report,
  dateOfCheck: day,
  contactId: customers[0].contact.id,
});
const attachments = ({ invoices, quotes, certificates }: Store) => [
  { type: 'invoices', attachmentId: invoices[0].id, defaultAttachment: true },
  { type: 'quotes', attachmentId: quotes[0].id },
  { type: 'records', attachmentId: certificates[0].id },
];
const customer = {
  fullName: 'Ada Moss',
  phoneNumbers: [{ label: 'mobile', phoneNumber: '07400 123456' }],
  addresses: [{ line1: '1 Mill Lane', town: 'Stockport', postcode: 'SK5 6UU' }],
};

/** What the app sends with each operation; several entries where records differ. */
export const variables: Record<string, (store: Store) => Variables | Variables[]> = {
  AcceptDispute: ({ invoices }) => firstId(invoices.flatMap(({ disputes }) => disputes)),
  AppointmentDetails: ({ jobs }) => jobs.map((job) => ({ appointmentId: job.appointment.id })),
  Appointments: () => [{ booked: false }, { complete: true }],
  AppointmentSlotRating: (store) => ({
    appointmentId: unbooked(store)[0].appointment.id,
    slot: hours(12, 16),
  }),
  Availabilities: () => ({ days: [day, '2026-03-12', '2026-03-13', '2026-03-14'] }),
  Availability: () => ({ startDateTime: monthStart, endDateTime: monthEnd, isAvailable: true }),
  BookingDay: (store) => ({
    day,
    appointmentId: unbooked(store)[0].appointment.id,
    morningSlot: hours(10, 12),
    afternoonSlot: hours(12, 16),
    eveningSlot: hours(16, 20),
  }),
  Calendar: () => ({ days: [day, '2026-03-12'] }),
  CalendarJobs: () => ({ after: monthStart, before: monthEnd }),
  CalendarWithJob: () => ({ days: [day, '2026-03-12'] }),
  CancelAppointment: (store) => ({ appointmentId: booked(store)[0].appointment.id }),
  CompletedJobIdsForDay: () => ({ startOfDayISOStr: monthStart, endOfDayISOStr: monthEnd }),
  CompletedJobs: () => ({ after: '2026-02-20', before: '2026-03-12' }),
  CompleteJob: (store) => firstId(booked(store)),
  ContactRecentFiles: () => ({ paging: { first: 3 } }),
  CreateCustomer: () => ({ input: customer }),
  CreateCustomers: () => ({ input: [customer] }),
  CreateInvoice: (store) => ({ input: invoice(store) }),
  createNewSkillsTrainerSkill: () => ({
    input: { section: 'getting_started', name: 'explore_the_menu' },
  }),
  CreateQuote: (store) => ({ input: quote(store) }),
  CreateRecord: (store) => ({ input: record(store) }),
  DeclineJob: (store) => firstId(unbooked(store)),
  DeclineJobs: (store) => ({ ids: [unbooked(store)[0].id] }),
  DeleteCustomer: ({ customers }) => ({ customerId: customers[0].id }),
  DeleteInvoice: ({ invoices }) => firstId(invoices),
  DeleteJob: ({ jobs }) => firstId(jobs.filter(({ partner }) => partner.slug === 'private')),
  DeleteJobSheetAssets: (store) => ({ jobSheetId: firstSheet(store).id, keys: ['photo.jpg'] }),
  DeleteQuote: ({ quotes }) => firstId(quotes),
  DeleteRecord: ({ certificates }) => firstId(certificates),
  DismissSuggestion: ({ engineers }) => firstId(engineers[0].suggestions),
  EmailInvoiceReports: ({ invoices }) => ({ ids: [invoices[0].id], subject: 'Invoices' }),
  FutureJobIdsForDay: () => ({ day }),
  GenerateAttachmentsPdf: (store) => ({ input: { attachments: attachments(store) } }),
  GenerateInvoicePdf: ({ invoices }) => ({ ...firstId(invoices), preview: true }),
  GenerateQuotePdf: ({ quotes }) => ({ ...firstId(quotes), preview: true }),
  GenerateRecordPdf: ({ certificates }) => ({ ...firstId(certificates), preview: true }),
  GetInvoice: ({ invoices }) => ids(invoices),
  GetInvoicesV2: () => ({ paging: firstPage }),
  GetJobStats: () => ({
    fulfillmentWindowStartAfter: monthStart,
    fulfillmentWindowEndBefore: monthEnd,
  }),
  GetJobStatsForDay: () => ({
    morningStartISOStr: `${day}T08:00:00.000Z`,
    morningEndISOStr: `${day}T12:00:00.000Z`,
    afternoonStartISOStr: `${day}T12:00:00.000Z`,
    afternoonEndISOStr: `${day}T16:00:00.000Z`,
    eveningStartISOStr: `${day}T16:00:00.000Z`,
    eveningEndISOStr: `${day}T20:00:00.000Z`,
  }),
  GetNotifications: () => ({ paging: { first: 10 }, apolloQueryKey: 'poll' }),
  GetQuote: ({ quotes }) => ids(quotes),
  GetQuotesV2: () => ({ paging: firstPage }),
  GetRecord: ({ certificates }) => ids(certificates),
  GetRecordDefinition: ({ certificates }) => certificates.map(({ recordType }) => ({ recordType })),
  GetRecordsV2: () => ({ paging: firstPage }),
  GiveConsent: ({ terms }) => ({
    consent: [{ id: terms.id, type: 'TERMS', extraData: { device: 'Pixel 9' } }],
  }),
  ImpersonateUser: ({ engineers }) => ({ emailAddress: engineers[0].emailAddress }),
  JobAddress: everyJob,
  JobCardDetails: everyJob,
  JobDetails: everyJob,
  JobExists: everyJob,
  JobHistories: ({ visits }) => visits.map(({ addressReferenceId: id }) => ({ id })),
  JobIdsForDay: () => ({ day, startOfDayISOStr: monthStart, endOfDayISOStr: monthEnd }),
  JobInfo: everyJob,
  JobInfoNew: everyJob,
  JobInvoicingDetails: everyJob,
  JobPollDetails: everyJob,
  JobPollFullDetails: everyJob,
  JobSheetDetails: ({ jobs }) => ids(jobs.flatMap(({ jobSheet }) => jobSheet ?? [])),
  JobSheetReport: ({ jobs }) => ids(jobs.flatMap(({ jobSheet }) => jobSheet ?? [])),
  JobTrackingDetails: everyJob,
  MarkInvoiceAsPaid: ({ invoices }) => firstId(invoices.filter(({ paidAt }) => !paidAt)),
  MarkInvoiceAsSent: ({ invoices }) => firstId(invoices.filter(({ sentAt }) => !sentAt)),
  MarkJobAsIncomplete: ({ jobs }) => firstId(jobs.filter(({ completedAt }) => completedAt)),
  MarkQuoteAsSent: ({ quotes }) => firstId(quotes.filter(({ sentAt }) => !sentAt)),
  MarkRecordAsSent: ({ certificates }) => firstId(certificates.filter(({ sentAt }) => !sentAt)),
  NearbyUnbookedAppointments: (store) => ({ nearTo: [booked(store)[0].appointment.id] }),
  NoAccessJobs: (store) => ({ ids: [booked(store)[0].id] }),
  PaginatedJobs: () => ({ paging: firstPage }),
  RecordFeedbackActivity: () => ({ feedback: [{ key: 'jobs', complete: false }] }),
  RecordTrainTracksActivity: () => ({ keys: ['private-jobs-tourguide-v1'] }),
  registerTradesperson: () => ({
    input: {
      emailAddress: 'ada@moss.example',
      fullName: 'Ada Moss',
      companyName: 'Moss Electrics',
      primaryTrade: 'Electrician',
    },
  }),
  RemoveFeedbackActivity: ({ engineers }) => ({ ids: [engineers[0].feedback.activity[0].id] }),
  RemoveTrainTracksActivity: ({ engineers }) => ({
    ids: [engineers[0].trainTracks.activity[0].id],
  }),
  RenewLoginLink: ({ engineers }) => ({ userId: engineers[0].id }),
  RequestCompanyLogoAssetUploadURL: () => ({ key: 'company-logo.png' }),
  requestLoginLink: ({ engineers }) => ({ emailAddress: engineers[0].emailAddress }),
  RequestSignatureAssetUploadURL: () => ({ key: 'signature.png' }),
  RequestSignedJobSheetAssetUploadURL: () => ({ jobSheetId: '', key: 'photo.jpg' }),
  ScheduleAppointment: (store) => {
    const [{ appointment, contactList }] = unbooked(store);
    return {
      appointmentId: appointment.id,
      contactId: contactList[0].id,
      ...hours(12, 16),
      bookingCommsEnabled: true,
    };
  },
  SendAttachmentsAsEmail: (store) => ({
    input: {
      attachments: attachments(store),
      contactList: [store.customers[0].contact.id],
      emailBody: 'Hello',
    },
  }),
  SetAppointmentsForAutobooking: (store) => ({
    appointmentIds: unbooked(store).map(({ appointment }) => appointment.id),
  }),
  SetAvailabilities: ({ datedSlots }) => ({
    updates: [{ ...firstId(datedSlots), isAvailable: false }],
  }),
  SetDefaultAvailabilities: ({ weeklySlots }) => ({
    updates: [{ ...firstId(weeklySlots), isAvailable: false }],
  }),
  SetJobCostsPreApproval: ({ jobs }) => ({
    ...firstId(jobs.filter(({ costsPreApproval }) => costsPreApproval)),
    data: {
      policyCovered: 'yes',
      boilerRelated: 'yes',
      boilerMake: 'Vaillant',
      validCost: 'yes',
      totalCost: '180',
    },
  }),
  SetJobDetails: () => ({
    data: { jobType: 'boiler_service', fullName: 'Ada Moss', line1: '1 Mill Lane' },
  }),
  SetJobNotes: ({ jobs }) => ({ ...firstId(jobs), notes: 'Dog in the garden' }),
  SetJobSheetReport: (store) => ({ id: firstSheet(store).id, report: { sections: {} } }),
  SetProfile: () => ({ updates: { maxTravelTime: 45 } }),
  StartJob: (store) => firstId(booked(store)),
  StartJobTravel: (store) => firstId(booked(store)),
  SubmitJobSheet: ({ jobs }) =>
    firstId(jobs.flatMap(({ jobSheet }) => (jobSheet?.submittedAt ? jobSheet : []))),
  TradespersonCustomer: ({ customers }) => ids(customers),
  UnavailableDates: ({ partners }) => ({ tpPartnerId: partners[1].id, after: '2026-01-01' }),
  UnbookedAppointment: (store) => unbooked(store).map(({ id }) => ({ jobId: id })),
  UpdateCustomer: ({ customers: [{ id, contact }] }) => ({
    input: { ...customer, customerId: id, contactId: contact.id },
  }),
  updateFeedbackActivity: ({ engineers }) => ({
    feedback: [{ ...firstId(engineers[0].feedback.activity), complete: true, feedbackGiven: true }],
  }),
  UpdateInvoice: (store) => ({ ...firstId(store.invoices), input: invoice(store) }),
  UpdateJobDurationAndStartTime: ({ jobs }) => ({
    ...firstId(jobs),
    input: { duration: 90, startTime: '09:30:00', startLabel: '09:30' },
  }),
  UpdateJobType: ({ jobTypes }) => ({ ...firstId(jobTypes), input: { duration: 75 } }),
  UpdateNotificationSettings: ({ engineers }) => ({
    input: { ...firstId(engineers[0].notificationsSettings), emailEnabled: false },
  }),
  UpdateQuote: (store) => ({ ...firstId(store.quotes), input: quote(store) }),
  UpdateRecord: (store) => ({ ...firstId(store.certificates), input: record(store) }),
  UpdateUnavailableDates: ({ partners }) => ({
    partnerId: partners[1].id,
    updates: { add: [{ startDate: '2026-05-01', endDate: '2026-05-08' }] },
  }),
};
