/**
 * Types the GraphQL API as the client sees it: generic helpers, scalars and enums first, then the
 * schema's objects, arguments and inputs, and last a Variables and a result type for the app's
 * operations and fragments. Schema types hold the fields that exist, while result types hold just
 * the fields that one operation selects, so the two are not interchangeable. Only the enum objects
 * exist at run time; the rest disappears on compilation, so a response that breaks these shapes
 * raises no error here. Changing a shape means keeping it in step with both the server's schema
 * and the operation text.
 */
export type Maybe<T> = T | null;
/**
 * Inputs written as an optional property with this type have three states: left out, null, or a
 * value. GraphQL tells a missing input field from an explicit null, so don't fill unset fields
 * with null without a reason.
 */
export type InputMaybe<T> = Maybe<T>;
/**
 * Copies the keys of T one by one, which turns an operation's variables into a plain mapped type.
 * Applied to an index signature of never, it yields a type that admits no property values, which
 * is how operations without variables are written below.
 */
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/**
 * Drops the keys K from T and adds them back as optional and nullable. For T with id: string and
 * n: number and K of 'n', the result is id: string and n?: number | null.
 */
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
/**
 * Differs from MakeOptional in that the key must still be present: with K of 'n', n has the type
 * number | null, and leaving it out is a compile error.
 */
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
/**
 * Uses T only to restrict K to real keys; the result has just the keys K, each optional with type
 * never, so no value but undefined fits them.
 */
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
/**
 * Either the complete T or an object in which the fields of T are absent. Only __typename and '
 * $fragmentName' may keep their types in the second form, so code has to test that the data has
 * arrived before it reads other fields.
 */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * Both directions are strings, so a numeric id has to be converted before it goes into
   * variables. Ids should also be compared as text: '7' and 7 are not equal under ===.
   */
  ID: { input: string; output: string; }
  /**
   * Many dates and keys in the schema use this scalar too, so the type alone does not say what
   * format a string has to have.
   */
  String: { input: string; output: string; }
  /**
   * A nullable Boolean field has three outcomes, true, false and null, and a plain truth test
   * treats the last two alike.
   */
  Boolean: { input: boolean; output: boolean; }
  /**
   * GraphQL's Int is a signed 32-bit whole number, but TypeScript's number also admits 1.5 or
   * 3000000000. Such values compile and are refused only when the request is validated.
   */
  Int: { input: number; output: number; }
  /**
   * Money and percentages travel as this binary floating-point number, so sums need rounding
   * before display or comparison: 0.1 + 0.2 is not exactly 0.3.
   */
  Float: { input: number; output: number; }
  /** ISO 8601 datetime string */
  DateTime: { input: string; output: string; }
  /** ISO 8601 date string */
  Date: { input: string; output: string; }
  /** string: [HOURS]:[MINUTES]:[SECONDS] */
  Time: { input: string; output: string; }
  /**
   * The type any switches off checking for everything read from such a field, and for what is sent
   * in it. Narrow or parse the value close to where it is received, since a wrong property name
   * will compile.
   */
  JSON: { input: any; output: any; }
  /** Don't return anything */
  Void: { input: null; output: null; }
};

/**
 * The as const keeps each value as a literal type; without it the values would widen to string and
 * the type below would become plain string. The style fields of the tag types are declared as
 * String, so a received style has to be checked before it is used as a TagStyle.
 */
export const TagStyle = {
  Red: 'red',
  Orange: 'orange',
  Teal: 'teal',
  Blue: 'blue',
  Purple: 'purple'
} as const;

/**
 * Looks up the object's value types by its own keys, giving 'red' | 'orange' | 'teal' | 'blue' |
 * 'purple'. The const and the type may share a name because values and types live in separate
 * namespaces, and an entry added to the const extends the type by itself.
 */
export type TagStyle = typeof TagStyle[keyof typeof TagStyle];
/**
 * The wire values are upper case, unlike those of most enums here, so compare with Weekday.Monday
 * and not with a lower-case literal. The order of entries starts the week on Monday, whereas
 * JavaScript's getDay gives 0 for Sunday.
 */
export const Weekday = {
  Monday: 'MONDAY',
  Tuesday: 'TUESDAY',
  Wednesday: 'WEDNESDAY',
  Thursday: 'THURSDAY',
  Friday: 'FRIDAY',
  Saturday: 'SATURDAY',
  Sunday: 'SUNDAY'
} as const;

export type Weekday = typeof Weekday[keyof typeof Weekday];
/**
 * Has three values, while AvailabilityItem has two implementing types. The kind therefore cannot
 * be mapped one to one onto a concrete type; use __typename to decide which fields exist.
 */
export const AvailabilityType = {
  Default: 'default',
  Custom: 'custom',
  Override: 'override'
} as const;

export type AvailabilityType = typeof AvailabilityType[keyof typeof AvailabilityType];
/**
 * These values are for sending a consent. What comes back in TradespersonConsent.consentModelClass
 * uses another vocabulary, so the two cannot be compared directly.
 */
export const ConsentType = {
  Terms: 'TERMS',
  Marketing: 'MARKETING'
} as const;

export type ConsentType = typeof ConsentType[keyof typeof ConsentType];
/**
 * Job contacts carry this value and it may be null, so code that looks for the primary contact
 * needs an answer for a list in which none is marked.
 */
export const ContactType = {
  Primary: 'primary',
  Secondary: 'secondary'
} as const;

export type ContactType = typeof ContactType[keyof typeof ContactType];
/**
 * 'unknown' is a value in its own right, and Job.ownershipType may be null as well, so a missing
 * ownership can show up in two ways.
 */
export const OwnershipType = {
  Unknown: 'unknown',
  ManagedHousing: 'managed_housing',
  Landlord: 'landlord',
  Homeowner: 'homeowner'
} as const;

export type OwnershipType = typeof OwnershipType[keyof typeof OwnershipType];
/**
 * Shares 'landlord' and 'homeowner' with OwnershipType. These are plain string unions, so the
 * compiler accepts those two values in either place and will not notice a mix-up of the enums.
 */
export const RecordReceiverType = {
  Tenant: 'tenant',
  Landlord: 'landlord',
  Agent: 'agent',
  Homeowner: 'homeowner',
  Other: 'other'
} as const;

export type RecordReceiverType = typeof RecordReceiverType[keyof typeof RecordReceiverType];
/**
 * The label that may accompany a numeric score in Rating. It can be null there, so code that
 * switches on it needs a default.
 */
export const SlotRating = {
  Eco: 'eco',
  Busy: 'busy',
  Quiet: 'quiet',
  Ok: 'ok'
} as const;

export type SlotRating = typeof SlotRating[keyof typeof SlotRating];
/**
 * Tells which kind of document an attachment id belongs to. The values are plural, 'invoices' and
 * not 'invoice', and differ from the singular counter names of TradespersonCounter.
 */
export const AttachmentType = {
  Invoices: 'invoices',
  Quotes: 'quotes',
  Records: 'records'
} as const;

export type AttachmentType = typeof AttachmentType[keyof typeof AttachmentType];
/**
 * Accepted only by CreateCustomerInput; UpdateCustomerInput has no such field, so a customer's
 * source has to be given when it is created.
 */
export const ContactOriginalSource = {
  AddressBook: 'address_book',
  Ges: 'ges',
  Manual: 'manual'
} as const;

export type ContactOriginalSource = typeof ContactOriginalSource[keyof typeof ContactOriginalSource];
/**
 * Each value joins a sort field and a direction, so reversing a list means choosing the other
 * member instead of passing a separate direction.
 */
export const AppointmentOrderBy = {
  PostcodeAsc: 'postcode_ASC',
  PostcodeDesc: 'postcode_DESC',
  FulfillmentWindowStartAsc: 'fulfillment_window_start_ASC',
  FulfillmentWindowStartDesc: 'fulfillment_window_start_DESC'
} as const;

export type AppointmentOrderBy = typeof AppointmentOrderBy[keyof typeof AppointmentOrderBy];
/**
 * The members are not symmetrical: Postcode and JobTypeGroup carry no direction and SetForAutobook
 * exists only ascending. A generic ascending and descending toggle cannot be built for all of
 * them.
 */
export const JobOrderBy = {
  AddedAsc: 'added_ASC',
  AddedDesc: 'added_DESC',
  BookingDateAsc: 'booking_date_ASC',
  BookingDateDesc: 'booking_date_DESC',
  Postcode: 'postcode',
  JobTypeGroup: 'job_type_group',
  SetForAutobookAsc: 'set_for_autobook_ASC'
} as const;

export type JobOrderBy = typeof JobOrderBy[keyof typeof JobOrderBy];
/**
 * Belongs to invoicesV2. The older invoices field takes its orderBy as free text, so only the
 * newer one has the compiler check the value.
 */
export const InvoiceOrderBy = {
  AddedAsc: 'added_ASC',
  AddedDesc: 'added_DESC',
  SentAsc: 'sent_ASC',
  SentDesc: 'sent_DESC',
  DisputedAsc: 'disputed_ASC',
  DisputedDesc: 'disputed_DESC',
  Postcode: 'postcode'
} as const;

export type InvoiceOrderBy = typeof InvoiceOrderBy[keyof typeof InvoiceOrderBy];
/**
 * Has a single member, so grouping is either by day or not requested at all.
 */
export const InvoiceGroupBy = {
  Day: 'day'
} as const;

export type InvoiceGroupBy = typeof InvoiceGroupBy[keyof typeof InvoiceGroupBy];
/**
 * Sorting by check date uses 'checked', not the field name dateOfCheck, so the value cannot be
 * derived from the record's property names.
 */
export const RecordOrderBy = {
  CheckedAsc: 'checked_ASC',
  CheckedDesc: 'checked_DESC',
  Postcode: 'postcode'
} as const;

export type RecordOrderBy = typeof RecordOrderBy[keyof typeof RecordOrderBy];
/**
 * Matches InvoiceOrderBy except that it has no disputed members, so sort choices cannot simply be
 * shared between the two lists.
 */
export const QuoteOrderBy = {
  AddedAsc: 'added_ASC',
  AddedDesc: 'added_DESC',
  SentAsc: 'sent_ASC',
  SentDesc: 'sent_DESC',
  Postcode: 'postcode'
} as const;

export type QuoteOrderBy = typeof QuoteOrderBy[keyof typeof QuoteOrderBy];
/** An object with an ID */
export type Node = {
  /** The id of the object. */
  id: Scalars['ID']['output'];
};

/**
 * The wrapper around one entry of a cursor-paged list. The cursor belongs to the entry's place in
 * the list and is not the id of its node.
 */
export type Edge = {
  /**
   * Can be null although the edge exists, so filter out empty nodes before reading their fields.
   */
  node?: Maybe<Node>;
  cursor: Scalars['String']['output'];
};

/**
 * The common shape of cursor-paged lists. The page-number lists do not follow it; they have
 * results and count in place of edges and pageInfo.
 */
export type Connection = {
  /**
   * Null is possible at three levels: the whole list, an entry in it, and the node of an entry. A
   * reader has to guard each one before it reaches a node.
   */
  edges?: Maybe<Array<Maybe<Edge>>>;
  /**
   * Always present in the schema, yet an operation receives it only if it selects it; CalendarJobs
   * and Appointments, for instance, leave it out and so cannot ask for a further page.
   */
  pageInfo: PageInfo;
};

/**
 * Holds what weekly and dated entries have in common. When the entry applies is not part of it:
 * that comes from dateTimeWindow on CustomAvailabilityItem, or from weekday and times on
 * DefaultAvailabilityItem.
 */
export type AvailabilityItem = {
  id: Scalars['ID']['output'];
  isAvailable: Scalars['Boolean']['output'];
  type: AvailabilityType;
  /**
   * May be null, which is distinct from 0. A truth test would treat the two the same.
   */
  maxJobsPerSlot?: Maybe<Scalars['Int']['output']>;
};

/** Information about pagination in a connection. */
export type PageInfo = {
  /**
   * Required here and in the other object types, so an object built by hand for a test or a cache
   * write has to name its type as well.
   */
  __typename: 'PageInfo';
  /** When paginating forwards, are there more items? */
  hasNextPage?: Maybe<Scalars['Boolean']['output']>;
  /** When paginating backwards, are there more items? */
  hasPreviousPage?: Maybe<Scalars['Boolean']['output']>;
  /** When paginating backwards, the last cursor to continue from. */
  startCursor?: Maybe<Scalars['String']['output']>;
  /** When paginating forwards, the last cursor to continue from. */
  endCursor?: Maybe<Scalars['String']['output']>;
  /** When paginating forwards, the first cursor to continue from. */
  nextCursor?: Maybe<Scalars['String']['output']>;
  /** When paginating backwards, the first cursor to continue from. */
  previousCursor?: Maybe<Scalars['String']['output']>;
};

/**
 * The root fields for reading. Jobs, job sheets and appointments are fetched here by id, whereas
 * customers, invoices, quotes and records are looked up through tradesperson.
 */
export type Query = {
  __typename: 'Query';
  /** The signed-in engineer. */
  tradesperson?: Maybe<Tradesperson>;
  /**
   * Nullable, so a request can succeed and still bring no job; JobExists relies on that same field
   * with nothing but the id selected.
   */
  job?: Maybe<Job>;
  /** Earlier visits to an address; id is the address's referenceId, not a job id. */
  jobHistory?: Maybe<Array<JobHistory>>;
  /**
   * Gives the sheet without its job. The same object is reachable as Job.jobSheet, and both carry
   * the same id.
   */
  jobSheet?: Maybe<JobSheet>;
  /**
   * Looked up by the appointment's own id, unlike the two fields below that take a job id. Passing
   * the wrong kind compiles, because both are strings.
   */
  appointment?: Maybe<Appointment>;
  /** How well an appointment fits a slot. */
  appointmentSlotRating?: Maybe<Rating>;
  /** The job's appointment that still awaits booking. */
  unbookedAppointment?: Maybe<Appointment>;
  /**
   * Takes a job id. Unlike unbookedAppointment, its name and type do not promise that the
   * appointment is still without a window.
   */
  latestAppointment?: Maybe<Appointment>;
  /**
   * Found by record type and not by id, so it can be fetched before any record of that type
   * exists.
   */
  recordDefinition?: Maybe<RecordDefinition>;
  /** The server's app configuration. */
  configuration?: Maybe<Configuration>;
  /** Where to link the accounting service. */
  quickBooksAuthUrl: OAuthUrl;
  /**
   * Null for the whole list is possible, and each section may in turn have null in place of its
   * skills.
   */
  skillsTrainer?: Maybe<Array<SkillsTrainerSection>>;
};


/**
 * The Args types describe the arguments of one schema field. Operations name their own variables,
 * so the names in a Variables type need not match these.
 */
export type QueryJobArgs = {
  id: Scalars['ID']['input'];
};


export type QueryJobHistoryArgs = {
  id: Scalars['ID']['input'];
};


/**
 * Separate from the job's id in the schema's terms: a JobSheet is a Node with an id of its own,
 * which Job.jobSheet supplies.
 */
export type QueryJobSheetArgs = {
  id: Scalars['ID']['input'];
};


export type QueryAppointmentArgs = {
  id: Scalars['ID']['input'];
};


/**
 * Only the appointment and the slot are required. AppointmentSlotRating and BookingDay offer no
 * variables for the two optional arguments, so callers of those operations cannot set them.
 */
export type QueryAppointmentSlotRatingArgs = {
  appointmentId: Scalars['ID']['input'];
  /**
   * Both ends of the slot are required, in contrast to TimeWindow, whose ends may be null. A
   * window read from the API therefore has to be checked before it is passed here.
   */
  slot: InputSlotShape;
  maxTravelTime?: InputMaybe<Scalars['Int']['input']>;
  includeRating?: InputMaybe<Scalars['Boolean']['input']>;
};


/**
 * Here the id names the job, and the answer supplies the appointment id that scheduleAppointment
 * needs.
 */
export type QueryUnbookedAppointmentArgs = {
  jobId: Scalars['ID']['input'];
};


export type QueryLatestAppointmentArgs = {
  jobId: Scalars['ID']['input'];
};


/**
 * A free string in the schema, so a misspelt type compiles and is noticed only in the answer.
 */
export type QueryRecordDefinitionArgs = {
  recordType: Scalars['String']['input'];
};

/**
 * The login fields and deleteCustomer have no Maybe, except for registerTradesperson. By GraphQL's
 * rules an error in a non-null root field makes the whole data null, while an error in a nullable
 * one leaves null in that field beside the errors.
 */
export type Mutation = {
  __typename: 'Mutation';
  /**
   * Answers with a flag only. No tokens and no Tradesperson come back, so registering does not by
   * itself supply what a signed-in session needs.
   */
  registerTradesperson?: Maybe<Scalars['Boolean']['output']>;
  /** userId is the subject (sub) of the expired login token. */
  renewLoginLink: UserId;
  /**
   * Returns the address and no token. The token pair is obtained later from authenticateUser,
   * which takes a login token.
   */
  requestLoginLink: EmailAddress;
  /**
   * Exchanges a login token for an access and a refresh token; the argument is not one of the two
   * tokens in the result.
   */
  authenticateUser: Tokens;
  /**
   * Takes the refresh token alone and returns a whole new pair, so the caller should replace both
   * stored tokens together.
   */
  refreshAuthTokens: Tokens;
  /**
   * Selects the other user by email address and returns the same pair as a normal login, so
   * nothing in the result's shape tells the two kinds of session apart.
   */
  impersonateUser: Tokens;
  logoutUser: Scalars['Boolean']['output'];
  /** Books or reschedules; bookingCommsEnabled tells whether the customer is told. */
  scheduleAppointment?: Maybe<ScheduleAppointmentResult>;
  /**
   * Can partly succeed: the result separates appointments that changed from those that failed, so
   * an answer without errors does not mean that every id was accepted.
   */
  setAppointmentsForAutobooking?: Maybe<SetAutobookingMutationResult>;
  cancelAppointment?: Maybe<CancelAppointmentResult>;
  setDefaultAvailability?: Maybe<DefaultAvailabilityMutationResult>;
  /**
   * Answers with whole calendar days and not with single entries, so that a calendar view can be
   * brought up to date from the result.
   */
  setAvailability?: Maybe<AvailabilityMutationResult>;
  createCustomer?: Maybe<Customer>;
  /**
   * The list is nullable as a whole, but its entries are not, so one null check is enough.
   */
  createCustomers?: Maybe<Array<Customer>>;
  updateCustomer?: Maybe<Customer>;
  /**
   * The one delete field without Maybe, and its result names the id customerId where the other
   * delete results say id.
   */
  deleteCustomer: DeleteCustomerMutationResult;
  /**
   * Returns the Job directly, as startJobTravel and declineJob do, while completeJob wraps it in a
   * result object. The access paths differ by one level.
   */
  startJob?: Maybe<Job>;
  startJobTravel?: Maybe<Job>;
  declineJob?: Maybe<Job>;
  /**
   * The answer holds ids and no Job objects, so a normalised cache has nothing to merge from it;
   * lists that show the jobs need their own update.
   */
  declineJobs?: Maybe<DeclineJobsMutationResult>;
  noAccessJobs?: Maybe<NoAccessJobsMutationResult>;
  completeJob?: Maybe<CompleteJobMutationResult>;
  /**
   * Shares its result type with completeJob, so one handler can read the job from either.
   */
  markJobAsIncomplete?: Maybe<CompleteJobMutationResult>;
  deleteJob?: Maybe<DeleteJobMutationResult>;
  /** Replaces the whole text. */
  setJobNotes?: Maybe<SetJobNotesMutationResult>;
  /** Creates a job when no id is given. */
  setJobDetails?: Maybe<SetJobDetailsMutationResult>;
  /**
   * Replaces the whole report; the app saves job sheets with this one.
   * @deprecated Use setJobSheetReportSection instead
   */
  setJobSheetReport?: Maybe<JobSheet>;
  setJobSheetReportSection?: Maybe<SetJobSheetReportSectionMutationResult>;
  setRecordReport?: Maybe<ZervioRecord>;
  /**
   * Returns the sheet, from which SubmitJobSheet selects submittedAt; that is how the client
   * learns that the submission was recorded.
   */
  submitJobSheet?: Maybe<JobSheet>;
  setJobCostsPreApproval?: Maybe<SetJobCostsPreApprovalMutationResult>;
  /**
   * Takes a partial set of profile fields, so a screen can save its own fields without sending the
   * rest.
   */
  setProfile?: Maybe<SetProfileMutationResult>;
  recordTrainTracksActivity?: Maybe<RecordTrainTracksActivityMutationResult>;
  /** ids are those of activity entries, not keys. */
  removeTrainTracksActivity?: Maybe<RemoveTrainTracksActivityMutationResult>;
  recordFeedbackActivity?: Maybe<RecordFeedbackActivityMutationResult>;
  /** ids are those of activity entries, not keys. */
  removeFeedbackActivity?: Maybe<RemoveFeedbackActivityMutationResult>;
  updateFeedbackActivity?: Maybe<UpdateFeedbackActivityMutationResult>;
  /**
   * Sends existing invoices by id to addresses given as text. The newer-looking
   * sendAttachmentsAsEmail differs in that it takes contact ids and mixed kinds of document.
   */
  emailInvoices?: Maybe<EmailInvoicesMutationResult>;
  createInvoice?: Maybe<Invoice>;
  updateInvoice?: Maybe<Invoice>;
  markInvoiceAsPaid?: Maybe<Invoice>;
  deleteInvoice?: Maybe<DeleteInvoiceMutationResult>;
  markInvoiceAsSent?: Maybe<Invoice>;
  /**
   * Produces a URL and not the file itself, so the PDF still has to be downloaded in a further
   * request.
   */
  generateInvoicePdf?: Maybe<GenerateInvoicePdfResult>;
  generateRecordPdf?: Maybe<GenerateRecordPdfResult>;
  createQuote?: Maybe<Quote>;
  deleteQuote?: Maybe<DeleteQuoteMutationResult>;
  updateQuote?: Maybe<Quote>;
  markQuoteAsSent?: Maybe<Quote>;
  markQuoteAsPaid?: Maybe<Quote>;
  generateQuotePdf?: Maybe<GenerateQuotePdfResult>;
  /** partnerId is the id of the TradespersonPartner, not its partnerId. */
  updateUnavailableDates?: Maybe<UpdateUnavailableDatesMutationResult>;
  /**
   * Returns the dispute, not its invoice, so an invoice's status and tags are not refreshed by
   * this answer.
   */
  acceptDispute?: Maybe<AcceptDisputeMutationResult>;
  /** @deprecated Use giveConsent instead */
  agreeToTerms?: Maybe<AgreeToTermsMutationResult>;
  giveConsent?: Maybe<GiveConsentMutationResult>;
  /**
   * The first step of an upload: the answer says where to post the file and with which form
   * fields. The file itself never passes through this GraphQL call.
   */
  requestSignedJobSheetAssetUploadURL?: Maybe<RequestSignedJobSheetAssetUploadUrlMutationResult>;
  deleteJobSheetAssets?: Maybe<DeleteJobSheetAssetsMutationResult>;
  /**
   * The result has no tradesperson in it. ProfileInput.companyLogoUrl is the field through which a
   * logo address is written to the profile.
   */
  requestCompanyLogoAssetUploadURL?: Maybe<RequestCompanyLogoAssetUploadUrlMutationResult>;
  /**
   * Works like the logo upload, but the image may belong to the profile or to a record: signature
   * addresses are accepted by both ProfileInput and RecordInput.
   */
  requestSignatureAssetUploadURL?: Maybe<RequestSignatureAssetUploadUrlMutationResult>;
  createRecord?: Maybe<ZervioRecord>;
  updateRecord?: Maybe<ZervioRecord>;
  /**
   * Returns the record with its tags, so a draft label can change together with sentAt.
   */
  markRecordAsSent?: Maybe<ZervioRecord>;
  deleteRecord?: Maybe<DeleteRecordMutationResult>;
  createJobType?: Maybe<JobTypeMutationResult>;
  updateJobType?: Maybe<JobTypeMutationResult>;
  updateJobDurationAndStartTime?: Maybe<UpdateJobDurationAndStartTimeResult>;
  generateAttachmentsPdf?: Maybe<GenerateAttachmentsPdfResult>;
  /**
   * A nullable flag is all that comes back. Compare it with true, since null is not a
   * confirmation.
   */
  sendAttachmentsAsEmail?: Maybe<Scalars['Boolean']['output']>;
  dismissSuggestion?: Maybe<DismissSuggestionResult>;
  /**
   * Needs no arguments, as the user follows from the session, and returns the same type as the
   * read field, so the cached interest can be replaced by it.
   */
  privateJobsInterestOptIn?: Maybe<PrivateJobsInterest>;
  privateJobsInterestOnWaitList?: Maybe<PrivateJobsInterest>;
  /**
   * The declared result is null even on success, so the data cannot confirm anything; look at the
   * request's errors to tell success from failure.
   */
  revokeQuickBooksAuth?: Maybe<Scalars['Void']['output']>;
  /**
   * Returns a single skill without its section, so the caller has to remember the section it sent
   * in order to place the skill in a list.
   */
  createNewSkillsTrainerSkill?: Maybe<SkillsTrainerSkill>;
  updateNotificationSettings?: Maybe<NotificationSettings>;
};


/**
 * Arguments whose value is an input object have one key, input, so the fields have to be nested: {
 * input: { ... } } and not spread at the top.
 */
export type MutationRegisterTradespersonArgs = {
  input: RegisterTradespersonInput;
};


export type MutationRenewLoginLinkArgs = {
  userId: Scalars['ID']['input'];
};


/**
 * Declared as String in the schema, with no format check in the type, so a malformed address
 * compiles.
 */
export type MutationRequestLoginLinkArgs = {
  emailAddress: Scalars['String']['input'];
};


export type MutationAuthenticateUserArgs = {
  loginToken: Scalars['String']['input'];
};


export type MutationRefreshAuthTokensArgs = {
  refreshToken: Scalars['String']['input'];
};


export type MutationImpersonateUserArgs = {
  emailAddress: Scalars['String']['input'];
};


/**
 * Booking needs a contact as well as a time. The appointment id comes from the job or from
 * unbookedAppointment, and the contact id from the job's contactList.
 */
export type MutationScheduleAppointmentArgs = {
  appointmentId: Scalars['ID']['input'];
  contactId: Scalars['ID']['input'];
  /**
   * String and not DateTime, although the window read back is a DateTime. In GraphQL the variable
   * has to be declared with the same scalar as the argument, so DateTime! in the operation would
   * be refused.
   */
  startDateTime: Scalars['String']['input'];
  endDateTime: Scalars['String']['input'];
  /**
   * Optional in the schema, but the ScheduleAppointment operation requires it, so the app has to
   * decide for each booking.
   */
  bookingCommsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
};


export type MutationSetAppointmentsForAutobookingArgs = {
  appointmentIds: Array<Scalars['ID']['input']>;
};


export type MutationCancelAppointmentArgs = {
  appointmentId: Scalars['ID']['input'];
};


/**
 * Several default entries can be changed in one call. Each update addresses an existing entry by
 * its id.
 */
export type MutationSetDefaultAvailabilityArgs = {
  updates: Array<DefaultAvailabilityUpdateInput>;
};


export type MutationSetAvailabilityArgs = {
  updates: Array<AvailabilityInput>;
};


/**
 * The input is optional here and required in createCustomers, so the compiler does not object to a
 * createCustomer call without any data.
 */
export type MutationCreateCustomerArgs = {
  input?: InputMaybe<CreateCustomerInput>;
};


export type MutationCreateCustomersArgs = {
  input: Array<CreateCustomerInput>;
};


/**
 * The customer's id is inside the input, unlike updateInvoice and updateQuote, which take the id
 * as an argument beside it.
 */
export type MutationUpdateCustomerArgs = {
  input: UpdateCustomerInput;
};


export type MutationDeleteCustomerArgs = {
  customerId: Scalars['ID']['input'];
};


export type MutationStartJobArgs = {
  id: Scalars['ID']['input'];
};


export type MutationStartJobTravelArgs = {
  id: Scalars['ID']['input'];
};


export type MutationDeclineJobArgs = {
  id: Scalars['ID']['input'];
};


/**
 * A single job also goes through here as a list of one. declineJob is the separate field for one
 * id, and its result is a Job where this one gives ids.
 */
export type MutationDeclineJobsArgs = {
  ids: Array<Scalars['ID']['input']>;
};


export type MutationNoAccessJobsArgs = {
  ids: Array<Scalars['ID']['input']>;
};


export type MutationCompleteJobArgs = {
  id: Scalars['ID']['input'];
};


export type MutationMarkJobAsIncompleteArgs = {
  id: Scalars['ID']['input'];
};


export type MutationDeleteJobArgs = {
  id: Scalars['ID']['input'];
};


export type MutationSetJobNotesArgs = {
  id: Scalars['ID']['input'];
  notes: Scalars['String']['input'];
};


export type MutationSetJobDetailsArgs = {
  id?: InputMaybe<Scalars['ID']['input']>;
  data: JobDetailsInput;
};


/**
 * The report is untyped JSON and replaces the old one as a whole, so send the full set of
 * sections; a report with just the changed section would lose the others.
 */
export type MutationSetJobSheetReportArgs = {
  id: Scalars['ID']['input'];
  report: Scalars['JSON']['input'];
};


/**
 * Names one section and sends its data alone. The name is free text and has to be equal to the
 * section's name in the definition for the data to be found under it.
 */
export type MutationSetJobSheetReportSectionArgs = {
  id: Scalars['ID']['input'];
  sectionName: Scalars['String']['input'];
  sectionData: Scalars['JSON']['input'];
};


/**
 * The id is the record's own id and not a job's; a job can have several records.
 */
export type MutationSetRecordReportArgs = {
  id: Scalars['ID']['input'];
  report: Scalars['JSON']['input'];
};


export type MutationSubmitJobSheetArgs = {
  id: Scalars['ID']['input'];
};


/**
 * The data is nested under data and not input, as it also is in setJobDetails.
 */
export type MutationSetJobCostsPreApprovalArgs = {
  id: Scalars['ID']['input'];
  data: JobCostsPreApprovalInput;
};


export type MutationSetProfileArgs = {
  updates: ProfileInput;
};


/**
 * Recording uses keys, whereas removing uses the ids of the entries that were created. To undo a
 * step, look up its entry in trainTracks.activity and take the id from there.
 */
export type MutationRecordTrainTracksActivityArgs = {
  keys: Array<Scalars['String']['input']>;
};


/**
 * Typed as String and not ID, so the operation's variable must be declared as a list of String
 * even though the values are ids.
 */
export type MutationRemoveTrainTracksActivityArgs = {
  ids: Array<Scalars['String']['input']>;
};


/**
 * Takes a list of entries with keys; an entry's id appears first in the answer and is what later
 * updates and removals need.
 */
export type MutationRecordFeedbackActivityArgs = {
  feedback: Array<RecordFeedbackActivityMutationArg>;
};


export type MutationRemoveFeedbackActivityArgs = {
  ids: Array<Scalars['String']['input']>;
};


/**
 * Each entry names an existing activity by id, so record the activity first if there is none.
 */
export type MutationUpdateFeedbackActivityArgs = {
  feedback: Array<UpdateFeedbackActivityMutationArg>;
};


/**
 * A subject is required and the message is optional. The EmailInvoiceReports operation passes its
 * emailAddresses variable for the argument called ccEmailAddresses here.
 */
export type MutationEmailInvoicesArgs = {
  ids: Array<Scalars['ID']['input']>;
  subject: Scalars['String']['input'];
  message?: InputMaybe<Scalars['String']['input']>;
  ccEmailAddresses?: InputMaybe<Array<Scalars['String']['input']>>;
};


export type MutationCreateInvoiceArgs = {
  input: InvoiceInput;
};


/**
 * Uses the same input type as creation, so the required invoice fields have to be sent again even
 * if only one of them changed.
 */
export type MutationUpdateInvoiceArgs = {
  id: Scalars['ID']['input'];
  input: InvoiceInput;
};


export type MutationMarkInvoiceAsPaidArgs = {
  id: Scalars['ID']['input'];
};


export type MutationDeleteInvoiceArgs = {
  id: Scalars['ID']['input'];
};


export type MutationMarkInvoiceAsSentArgs = {
  id: Scalars['ID']['input'];
};


/**
 * The flag is optional, so whoever adds a caller must decide whether to send it; the result has
 * the same shape either way and does not tell which variant it is.
 */
export type MutationGenerateInvoicePdfArgs = {
  id: Scalars['ID']['input'];
  preview?: InputMaybe<Scalars['Boolean']['input']>;
};


export type MutationGenerateRecordPdfArgs = {
  id: Scalars['ID']['input'];
  preview?: InputMaybe<Scalars['Boolean']['input']>;
};


export type MutationCreateQuoteArgs = {
  input: QuoteInput;
};


export type MutationDeleteQuoteArgs = {
  id: Scalars['ID']['input'];
};


export type MutationUpdateQuoteArgs = {
  id: Scalars['ID']['input'];
  input: QuoteInput;
};


export type MutationMarkQuoteAsSentArgs = {
  id: Scalars['ID']['input'];
};


export type MutationMarkQuoteAsPaidArgs = {
  id: Scalars['ID']['input'];
};


export type MutationGenerateQuotePdfArgs = {
  id: Scalars['ID']['input'];
  preview?: InputMaybe<Scalars['Boolean']['input']>;
};


/**
 * Additions and removals travel together in updates, so a range can be moved in a single request.
 */
export type MutationUpdateUnavailableDatesArgs = {
  partnerId: Scalars['ID']['input'];
  updates: UnavailableDatesUpdates;
};


export type MutationAcceptDisputeArgs = {
  id: Scalars['ID']['input'];
};


/**
 * Takes the device as a plain argument, where giveConsent puts it into the extraData of a Consent
 * entry.
 */
export type MutationAgreeToTermsArgs = {
  device: Scalars['String']['input'];
  termsAndConditionsId: Scalars['ID']['input'];
};


/**
 * A list, so agreement to the terms and to marketing can be sent in one request.
 */
export type MutationGiveConsentArgs = {
  consent: Array<Consent>;
};


/**
 * The key names the file under its sheet. deleteJobSheetAssets takes the same pair of sheet id and
 * keys, so the key has to be kept if the file is to be removed later.
 */
export type MutationRequestSignedJobSheetAssetUploadUrlArgs = {
  jobSheetId: Scalars['ID']['input'];
  key: Scalars['String']['input'];
};


export type MutationDeleteJobSheetAssetsArgs = {
  jobSheetId: Scalars['ID']['input'];
  keys: Array<Scalars['String']['input']>;
};


export type MutationRequestCompanyLogoAssetUploadUrlArgs = {
  key: Scalars['String']['input'];
};


/**
 * userId is optional; leaving it out and sending null are different requests in GraphQL.
 */
export type MutationRequestSignatureAssetUploadUrlArgs = {
  key: Scalars['String']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
};


export type MutationCreateRecordArgs = {
  input: RecordInput;
};


export type MutationUpdateRecordArgs = {
  id: Scalars['ID']['input'];
  input: RecordInput;
};


export type MutationMarkRecordAsSentArgs = {
  id: Scalars['ID']['input'];
};


export type MutationDeleteRecordArgs = {
  id: Scalars['ID']['input'];
};


export type MutationCreateJobTypeArgs = {
  input: CreateJobTypeInput;
};


/**
 * Needs the id of the JobType entry, which operations such as JobInfo do not select;
 * TradespersonJobTypes does.
 */
export type MutationUpdateJobTypeArgs = {
  id: Scalars['ID']['input'];
  input: UpdateJobTypeInput;
};


/**
 * The id is the job's. Setting a length for one job here is separate from updateJobType, which
 * changes the length held by the type.
 */
export type MutationUpdateJobDurationAndStartTimeArgs = {
  id: Scalars['ID']['input'];
  input: UpdateJobDurationAndStartTimeInput;
};


/**
 * Takes the same attachment entries as sendAttachmentsAsEmail, so a preview and the later email
 * can be made from one list.
 */
export type MutationGenerateAttachmentsPdfArgs = {
  input: GenerateAttachmentsPdfInput;
};


export type MutationSendAttachmentsAsEmailArgs = {
  input: EmailAttachmentsInput;
};


export type MutationDismissSuggestionArgs = {
  id: Scalars['ID']['input'];
};


export type MutationCreateNewSkillsTrainerSkillArgs = {
  input: SkillsTrainerSkillInput;
};


export type MutationUpdateNotificationSettingsArgs = {
  input: NotificationSettingsInput;
};

/** The signed-in engineer and the root of most reads. */
export type Tradesperson = Node & {
  /**
   * The schema type has fields for many screens. An operation's tradesperson holds just the
   * selected ones, so a function should take the operation's type and not this one.
   */
  __typename: 'Tradesperson';
  id: Scalars['ID']['output'];
  /**
   * Nullable like nearly all profile fields, although registration requires a full name, so
   * screens need a fallback text.
   */
  fullName?: Maybe<Scalars['String']['output']>;
  companyName?: Maybe<Scalars['String']['output']>;
  /**
   * A String in the schema, while most other timestamps are DateTime. In TypeScript both are
   * string, so the difference matters only when a variable is declared.
   */
  createdAt?: Maybe<Scalars['String']['output']>;
  /**
   * Text and not a number, which keeps leading zeros: '00123456' read as a number would become
   * 123456.
   */
  bankAccountNumber?: Maybe<Scalars['String']['output']>;
  bankAccountName?: Maybe<Scalars['String']['output']>;
  bankSortCode?: Maybe<Scalars['String']['output']>;
  bankInstitutionName?: Maybe<Scalars['String']['output']>;
  companyLogoUrl?: Maybe<Scalars['String']['output']>;
  signatureUrl?: Maybe<Scalars['String']['output']>;
  /**
   * Separate from taxPercentage, so a percentage can be stored while tax is switched off; check
   * this flag before applying the rate.
   */
  taxEnabled?: Maybe<Scalars['Boolean']['output']>;
  taxPercentage?: Maybe<Scalars['Float']['output']>;
  taxRegistrationNumber?: Maybe<Scalars['String']['output']>;
  /**
   * A plain list without paging arguments, so the TradespersonCustomers operation receives the
   * customers in one answer.
   */
  customers?: Maybe<Array<Customer>>;
  customer?: Maybe<Customer>;
  /** @deprecated Use paginatedJobs instead */
  jobs?: Maybe<JobConnection>;
  /**
   * Non-null, unlike invoicesV2, quotesV2 and recordsV2, so only tradesperson has to be checked
   * before results is read.
   */
  paginatedJobs: PaginatedJobConnection;
  appointments?: Maybe<AppointmentConnection>;
  /**
   * The weekly pattern alone. Days with their own settings come from calendar or availabilities.
   */
  defaultAvailability?: Maybe<Array<DefaultAvailabilityItem>>;
  /**
   * Entries are of the interface type, so weekly and dated ones can be mixed in one list.
   */
  availabilities?: Maybe<Array<AvailabilityItem>>;
  /**
   * Returns days for the dates that are asked for, each with its appointments and its
   * availability, which spares a screen from joining the two lists by date.
   */
  calendar?: Maybe<Array<CalendarDay>>;
  maxJobsPerSlot?: Maybe<Scalars['Int']['output']>;
  /** Minutes. */
  maxTravelTime?: Maybe<Scalars['Int']['output']>;
  emailAddress?: Maybe<Scalars['String']['output']>;
  /**
   * Reselected by GiveConsent, so that a screen waiting for agreement can move on from the cached
   * value.
   */
  hasAcceptedLatestTerms?: Maybe<Scalars['Boolean']['output']>;
  calendarUrl?: Maybe<Scalars['String']['output']>;
  /**
   * Takes the ids of appointments that are already known and returns others near them, so there is
   * nothing to look up without at least one id.
   */
  nearbyUnbookedAppointments?: Maybe<Array<Appointment>>;
  trainTracks?: Maybe<TrainTracks>;
  feedback?: Maybe<Feedback>;
  invoiceStats?: Maybe<InvoiceStats>;
  /** @deprecated Use invoicesV2 instead */
  invoices?: Maybe<InvoiceConnection>;
  invoicesV2?: Maybe<InvoicesV2Connection>;
  invoice?: Maybe<Invoice>;
  quoteStats?: Maybe<QuoteStats>;
  /** @deprecated Use quotesV2 instead */
  quotes?: Maybe<QuoteConnection>;
  quotesV2?: Maybe<V2QuoteConnection>;
  quote?: Maybe<Quote>;
  /**
   * One counter per kind of document, so find the right one by counterName and not by its place in
   * the list.
   */
  counters?: Maybe<Array<TradespersonCounter>>;
  partners?: Maybe<Array<TradespersonPartner>>;
  /** id is the id of the TradespersonPartner, not its partnerId. */
  partner?: Maybe<TradespersonPartner>;
  /**
   * Also requested under aliases: GetJobStats and GetJobStatsForDay ask for it more than once with
   * different filters, which GraphQL allows only under separate names.
   */
  jobStats?: Maybe<JobStats>;
  /**
   * Gives one count per day. JobIdsForDay and CompletedJobIdsForDay use the same name as an alias
   * for a jobs list, and GetJobStats as an alias for jobStats, so check the operation's type
   * before reading completedJobs.
   */
  completedJobs?: Maybe<Array<JobsCompletedDay>>;
  /** @deprecated Use recordsV2 instead */
  records?: Maybe<RecordConnection>;
  recordsV2?: Maybe<V2RecordConnection>;
  record?: Maybe<ZervioRecord>;
  recordStats?: Maybe<RecordStats>;
  /** apolloQueryKey has no effect on the result; it keeps lists apart in the client's cache. */
  notifications?: Maybe<NotificationConnection>;
  /**
   * The plural 'notificationsSettings' is the field's name, whereas the type and the update
   * mutation say NotificationSettings without the extra s.
   */
  notificationsSettings?: Maybe<Array<NotificationSettings>>;
  /**
   * The list can have null entries, unlike the lists of customers or partners, so filter them out
   * before mapping. The same holds for suggestions below.
   */
  jobTypes?: Maybe<Array<Maybe<JobType>>>;
  consent?: Maybe<Array<TradespersonConsent>>;
  suggestions?: Maybe<Array<Maybe<Suggestion>>>;
  privateJobsInterest?: Maybe<PrivateJobsInterest>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonCustomerArgs = {
  id: Scalars['ID']['input'];
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonJobsArgs = {
  /**
   * The same filter type serves jobs, paginatedJobs and jobStats, so a count and its list can be
   * asked for with one filter object.
   */
  filter?: InputMaybe<JobFilter>;
  /**
   * Optional, cursor-based paging; what the server returns without it is not fixed by the type.
   */
  paging?: InputMaybe<Paging>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonPaginatedJobsArgs = {
  filter?: InputMaybe<JobFilter>;
  orderBy?: InputMaybe<JobOrderBy>;
  /**
   * Required, while filter and order may be left out, so a caller has to choose a page and a page
   * size for each request.
   */
  paging: PageNumberPaging;
  /**
   * A switch of its own beside orderBy, so the chosen order and the placing of repairs first are
   * set independently.
   */
  repairsFirst?: InputMaybe<Scalars['Boolean']['input']>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonAppointmentsArgs = {
  filter?: InputMaybe<AppointmentFilter>;
  paging?: InputMaybe<Paging>;
  orderBy?: InputMaybe<AppointmentOrderBy>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonAvailabilitiesArgs = {
  filter?: InputMaybe<AvailabilityFilter>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonCalendarArgs = {
  /**
   * Dates without a time of day. Build them in the user's own time zone, since cutting the date
   * from a UTC timestamp can give the neighbouring day.
   */
  days: Array<Scalars['Date']['input']>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonNearbyUnbookedAppointmentsArgs = {
  /**
   * An input object holding the ids; the NearbyUnbookedAppointments operation flattens it into a
   * single variable, nearTo.
   */
  input: NearbyUnbookedAppointmentsInput;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonInvoiceStatsArgs = {
  filter?: InputMaybe<InvoiceStatsFilter>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonInvoicesArgs = {
  filter?: InputMaybe<InvoiceFilter>;
  paging?: InputMaybe<Paging>;
  /**
   * Free text here and in orderBy. The compiler accepts any string, whereas invoicesV2 takes
   * members of InvoiceOrderBy and InvoiceGroupBy.
   */
  groupBy?: InputMaybe<Scalars['String']['input']>;
  orderBy?: InputMaybe<Scalars['String']['input']>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonInvoicesV2Args = {
  filter?: InputMaybe<InvoiceFilter>;
  /**
   * Replaces the cursor paging of the older field, so a nextCursor held from invoices is of no use
   * here.
   */
  paging: PageNumberPaging;
  orderBy?: InputMaybe<InvoiceOrderBy>;
  groupBy?: InputMaybe<InvoiceGroupBy>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonInvoiceArgs = {
  id: Scalars['ID']['input'];
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonQuoteStatsArgs = {
  filter?: InputMaybe<QuoteStatsFilter>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonQuotesArgs = {
  filter?: InputMaybe<QuoteFilter>;
  paging?: InputMaybe<Paging>;
  groupBy?: InputMaybe<Scalars['String']['input']>;
  orderBy?: InputMaybe<Scalars['String']['input']>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonQuotesV2Args = {
  filter?: InputMaybe<QuoteFilter>;
  paging: PageNumberPaging;
  /**
   * Still free text, although orderBy next to it is an enum, so only the order is checked by the
   * compiler.
   */
  groupBy?: InputMaybe<Scalars['String']['input']>;
  orderBy?: InputMaybe<QuoteOrderBy>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonQuoteArgs = {
  id: Scalars['ID']['input'];
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonPartnerArgs = {
  id: Scalars['ID']['input'];
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonJobStatsArgs = {
  filter?: InputMaybe<JobFilter>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonCompletedJobsArgs = {
  /**
   * Required, and so are both of its dates, so there is no request for all days without bounds.
   */
  filter: CompletedJobsFilter;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonRecordsArgs = {
  filter?: InputMaybe<RecordFilter>;
  /**
   * The records fields have no groupBy, and the older one has no orderBy either, so sorting
   * records on the server needs recordsV2.
   */
  paging?: InputMaybe<Paging>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonRecordsV2Args = {
  filter?: InputMaybe<RecordFilter>;
  orderBy?: InputMaybe<RecordOrderBy>;
  paging: PageNumberPaging;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonRecordArgs = {
  id: Scalars['ID']['input'];
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonRecordStatsArgs = {
  /**
   * Has its own filter type. RecordFilter's draft, contact and search fields are not part of it,
   * so a filtered list and these counts cannot share one filter object.
   */
  filter?: InputMaybe<RecordStatsFilter>;
};


/** The signed-in engineer and the root of most reads. */
export type TradespersonNotificationsArgs = {
  filter?: InputMaybe<NotificationsFilter>;
  paging?: InputMaybe<Paging>;
  apolloQueryKey?: InputMaybe<Scalars['String']['input']>;
};

/** One source of jobs of the engineer. */
export type TradespersonPartner = Node & {
  __typename: 'TradespersonPartner';
  id: Scalars['ID']['output'];
  /** The kind of partner. */
  slug: Scalars['String']['output'];
  /**
   * For display, while slug is the field to test in code, because a name can be worded freely.
   */
  name: Scalars['String']['output'];
  /** `live` while the relation works. */
  status?: Maybe<Scalars['String']['output']>;
  /** The partner's own id, which filters take. */
  partnerId?: Maybe<Scalars['ID']['output']>;
  /** What the engineer can do while the relation isn't live. */
  availableAction?: Maybe<Scalars['String']['output']>;
  /** What to tell the engineer while the relation isn't live. */
  messageForResolution?: Maybe<Scalars['String']['output']>;
  /**
   * Null differs from an empty list here; treat both as no ranges only where that distinction does
   * not matter.
   */
  unavailableDates?: Maybe<Array<UnavailableDateRange>>;
};


/** One source of jobs of the engineer. */
export type TradespersonPartnerUnavailableDatesArgs = {
  /**
   * Optional in the schema, but the UnavailableDates operation requires its after date, so the app
   * asks only for ranges from a given day on.
   */
  filter?: InputMaybe<UnavailableDatesFilter>;
};

/** A range of dates on which the engineer takes no work from that partner. */
export type UnavailableDateRange = Node & {
  __typename: 'UnavailableDateRange';
  id: Scalars['ID']['output'];
  /**
   * Declared as free text and not as an enum, so a switch over it is not checked for completeness
   * and needs a default.
   */
  status: Scalars['String']['output'];
  createdAt: Scalars['DateTime']['output'];
  /** First unavailable day, yyyy-MM-dd. */
  startDate: Scalars['String']['output'];
  /** First available day again, yyyy-MM-dd. */
  endDate: Scalars['String']['output'];
  /** Whether the range also blocks autobooking. */
  updateAutobookAvailability: Scalars['Boolean']['output'];
};

/** Numbering of the engineer's documents. */
export type TradespersonCounter = Node & {
  __typename: 'TradespersonCounter';
  id: Scalars['ID']['output'];
  /** Text put before the number. */
  prefix: Scalars['String']['output'];
  /**
   * An Int, so leading zeros cannot be part of it. The complete document number is kept as text in
   * fields such as invoiceNumber.
   */
  nextNumber: Scalars['Int']['output'];
  /** The kind of document, such as `invoice`. */
  counterName: Scalars['String']['output'];
};

/** A consent that the engineer gave. */
export type TradespersonConsent = {
  __typename: 'TradespersonConsent';
  id: Scalars['ID']['output'];
  /**
   * A different id from the entry's own id above: the entry has an identity of its own, and this
   * one names what was agreed to.
   */
  consentId: Scalars['ID']['output'];
  createdAt: Scalars['DateTime']['output'];
  /** `TradespersonAcceptedTerms` or `TradespersonMarketingConsent`. */
  consentModelClass: Scalars['String']['output'];
};

/** The engineer's interest in private jobs. */
export type PrivateJobsInterest = {
  __typename: 'PrivateJobsInterest';
  id: Scalars['ID']['output'];
  /**
   * A calendar date without a time of day, unlike the DateTime stamps elsewhere. In JavaScript,
   * new Date on such a string gives midnight UTC, which can show as the day before in zones west
   * of it.
   */
  optedInAt?: Maybe<Scalars['Date']['output']>;
  onWaitListAt?: Maybe<Scalars['Date']['output']>;
  /**
   * Nullable, and 0 is a valid number of days, so test for null and not for truth.
   */
  numberOfDaysRemaining?: Maybe<Scalars['Int']['output']>;
};

export type Organisation = Node & {
  __typename: 'Organisation';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  logo?: Maybe<Scalars['String']['output']>;
  /**
   * A connection, so the members are reached through edges and nodes and not as a plain array.
   */
  tradespersons: TradespersonConnection;
};

/**
 * Narrows edges from the general Edge to TradespersonEdge. The intersection with Connection keeps
 * the type usable wherever any connection is expected.
 */
export type TradespersonConnection = Connection & {
  __typename: 'TradespersonConnection';
  edges?: Maybe<Array<Maybe<TradespersonEdge>>>;
  pageInfo: PageInfo;
};

export type TradespersonEdge = Edge & {
  __typename: 'TradespersonEdge';
  node?: Maybe<Tradesperson>;
  cursor: Scalars['String']['output'];
};

/** The server's app configuration. */
export type Configuration = {
  __typename: 'Configuration';
  id: Scalars['ID']['output'];
  /**
   * A list and not an object per time of day, so look up a slot by its name and not by position.
   */
  DAILY_SLOT_SHAPE: Array<TimeSlotDefinition>;
  /**
   * Wraps a single threshold, which is to be compared with the score of a Rating.
   */
  SLOT_RATING: SlotRatingConfig;
  GQL_CONFIG: GqlConfig;
  TERMS_AND_CONDITIONS: TermsAndConditions;
  SAVE_TIME_AUTOBOOKING_JOB_THRESHOLD: Scalars['Int']['output'];
  /**
   * Its id is what a marketing Consent has to send, so the configuration must be loaded before
   * consent can be given.
   */
  MARKETING: Marketing;
  INTEGRATIONS: IntegrationStatusConfig;
};

/** One daily window of the configuration. */
export type TimeSlotDefinition = {
  __typename: 'TimeSlotDefinition';
  /**
   * A clock time without a date or zone. To build a slot's DateTime, it has to be combined with a
   * chosen day in the proper time zone.
   */
  startTime: Scalars['Time']['output'];
  endTime: Scalars['Time']['output'];
  /**
   * Separate from startTime: a slot has one pair of times for itself and another pair for queries,
   * and the pairs need not be equal.
   */
  queryStartTime: Scalars['Time']['output'];
  /**
   * Declared as String where the other three times are Time, so the format described at that
   * scalar is not promised for this field.
   */
  queryEndTime: Scalars['String']['output'];
  /** `Morning`, `Afternoon` or `Evening`. */
  name: Scalars['String']['output'];
};

export type SlotRatingConfig = {
  __typename: 'SlotRatingConfig';
  /** A day with at least this score is recommended. */
  recommendedThreshold: Scalars['Float']['output'];
};

export type GqlConfig = {
  __typename: 'GqlConfig';
  /** Milliseconds. */
  pollInterval: Scalars['Int']['output'];
};

/** The current terms. */
export type TermsAndConditions = {
  __typename: 'TermsAndConditions';
  id: Scalars['ID']['output'];
  url: Scalars['String']['output'];
};

/** The current marketing consent text. */
export type Marketing = {
  __typename: 'Marketing';
  id: Scalars['ID']['output'];
  text: Scalars['String']['output'];
};

/**
 * An object with one flag and not a bare Boolean, so each service has the same small shape inside
 * INTEGRATIONS.
 */
export type IntegrationStatus = {
  __typename: 'IntegrationStatus';
  connected: Scalars['Boolean']['output'];
};

export type IntegrationStatusConfig = {
  __typename: 'IntegrationStatusConfig';
  /**
   * Non-null at both levels, so once the configuration is there, connected can be read without
   * further checks.
   */
  quickbooks: IntegrationStatus;
};

/** The address at which the accounting link starts. */
export type OAuthUrl = {
  __typename: 'OAuthUrl';
  authUrl: Scalars['String']['output'];
};

/** Result of authenticateUser, refreshAuthTokens and impersonateUser. */
export type Tokens = {
  __typename: 'Tokens';
  /**
   * Both tokens are bearer text without an expiry field in this result. When they expire has to be
   * learned in another way, for example from the token's own content or from a refused request.
   */
  accessToken: Scalars['String']['output'];
  refreshToken: Scalars['String']['output'];
};

/** Result of requestLoginLink. */
export type EmailAddress = {
  __typename: 'EmailAddress';
  emailAddress: Scalars['String']['output'];
};

/** Result of renewLoginLink. */
export type UserId = {
  __typename: 'UserId';
  userId: Scalars['ID']['output'];
};

/**
 * Wraps the tradesperson, so the path is setProfile.tradesperson with null possible at both steps.
 */
export type SetProfileMutationResult = {
  __typename: 'SetProfileMutationResult';
  tradesperson?: Maybe<Tradesperson>;
};

/**
 * Brings back the tradesperson, from which the operation can reselect the acceptance flag.
 */
export type GiveConsentMutationResult = {
  __typename: 'GiveConsentMutationResult';
  tradesperson?: Maybe<Tradesperson>;
};

/** Result of the deprecated agreeToTerms. */
export type AgreeToTermsMutationResult = {
  __typename: 'AgreeToTermsMutationResult';
  tradesperson?: Maybe<Tradesperson>;
};

/**
 * Returns the partner with its ranges, so the cached list is replaced as a whole, including
 * removals, which single ranges could not express.
 */
export type UpdateUnavailableDatesMutationResult = {
  __typename: 'UpdateUnavailableDatesMutationResult';
  tradespersonPartner?: Maybe<TradespersonPartner>;
};

/** One job. */
export type Job = Node & {
  __typename: 'Job';
  id: Scalars['ID']['output'];
  /**
   * The name inside tells private jobs apart, but isPrivateJob states it directly and is never
   * null.
   */
  brand?: Maybe<Brand>;
  type?: Maybe<JobType>;
  tradesperson?: Maybe<Tradesperson>;
  /**
   * Nullable, so a job may come without a sheet. Screens that open the sheet need that case.
   */
  jobSheet?: Maybe<JobSheet>;
  address?: Maybe<Address>;
  /**
   * Never null but possibly empty, so taking the first element still needs a check.
   */
  contactList: Array<Contact>;
  /**
   * The time window as seen from the job. The appointment holds windowStart and windowEnd of its
   * own, and ScheduleAppointment reselects both so that cached copies stay in step.
   */
  fulfillmentWindow?: Maybe<TimeWindow>;
  appointment?: Maybe<Appointment>;
  /**
   * Lets an operation learn the id without loading the appointment itself; PaginatedJobs selects
   * it for that purpose next to the job's id.
   */
  appointmentId?: Maybe<Scalars['ID']['output']>;
  /**
   * A moment that may be null. StartJob, CompleteJob and StartJobTravel each reselect their own
   * stamp, so progress can be read from which of them are set.
   */
  startedAt?: Maybe<Scalars['DateTime']['output']>;
  completedAt?: Maybe<Scalars['DateTime']['output']>;
  completedBy?: Maybe<Scalars['String']['output']>;
  startedTravelAt?: Maybe<Scalars['DateTime']['output']>;
  tags: Array<JobTag>;
  /**
   * Not the same as address.referenceId, although both have the same name; jobHistory needs the
   * one from the address.
   */
  referenceId?: Maybe<Scalars['String']['output']>;
  additionalInformation?: Maybe<Array<JobAdditionalInformation>>;
  invoicingDetails?: Maybe<InvoicingDetails>;
  /** The rate of invoicingDetails that applies. */
  invoicingRateId?: Maybe<Scalars['String']['output']>;
  quotes?: Maybe<Array<Quote>>;
  /** @deprecated Use invoices instead */
  invoice?: Maybe<Invoice>;
  /**
   * Replaces the single invoice field: a job can have several invoices, so code that still reads
   * invoice may show only one of them.
   */
  invoices?: Maybe<Array<Invoice>>;
  /** Certificates. */
  records?: Maybe<Array<ZervioRecord>>;
  bookedBy?: Maybe<Scalars['String']['output']>;
  bookedAt?: Maybe<Scalars['DateTime']['output']>;
  partner?: Maybe<Partner>;
  ownershipType?: Maybe<OwnershipType>;
  /**
   * Present on jobs in the schema but nullable, so sorting by it needs a rule for missing values.
   */
  createdAt?: Maybe<Scalars['DateTime']['output']>;
  updatedAt?: Maybe<Scalars['DateTime']['output']>;
  /** The engineer's own notes. */
  notes?: Maybe<Scalars['String']['output']>;
  /**
   * Never null, unlike brand, which makes it the simpler test for a private job.
   */
  isPrivateJob: Scalars['Boolean']['output'];
  metadata?: Maybe<Metadata>;
  /** Minutes. */
  duration?: Maybe<Scalars['Int']['output']>;
  /** Planned start. */
  startTime?: Maybe<Scalars['Time']['output']>;
  /** Label of the planned start. */
  startLabel?: Maybe<Scalars['String']['output']>;
  /** Whether the job asks for the consolidated job sheet. */
  useConsolidatedJobsheet: Scalars['Boolean']['output'];
};

/** The source of a job. */
export type Brand = {
  __typename: 'Brand';
  /** `PRIVATE` for private jobs. */
  name: Scalars['String']['output'];
};

/** A job type of the engineer. */
export type JobType = {
  __typename: 'JobType';
  /**
   * Nullable, and operations such as JobInfo select only name and group. With Apollo's default
   * keys an object without an id is stored inside its parent job and not as a shared JobType.
   */
  id?: Maybe<Scalars['ID']['output']>;
  /** Key, such as `boiler_service`. */
  name?: Maybe<Scalars['String']['output']>;
  /** Such as `service`. */
  group?: Maybe<Scalars['String']['output']>;
  /** Minutes. */
  duration?: Maybe<Scalars['Int']['output']>;
};

/** A tag shown on a job. */
export type JobTag = {
  __typename: 'JobTag';
  /** What the tag shows, such as `id`, `brand` or `type`. */
  name: Scalars['String']['output'];
  /**
   * The text to show, while name is the field to test in code.
   */
  label: Scalars['String']['output'];
  /** Colour. */
  style: Scalars['String']['output'];
};

/** An extra labelled value of a job. */
export type JobAdditionalInformation = {
  __typename: 'JobAdditionalInformation';
  /**
   * There is no id, so this key is what distinguishes one entry from another within a job, for
   * instance as a list key.
   */
  key: Scalars['String']['output'];
  label: Scalars['String']['output'];
  value: Scalars['String']['output'];
  /**
   * Independent of displayOnJobSheet: an entry may be meant for the card, the sheet, both or
   * neither, so filter by the flag of the place being drawn.
   */
  displayOnJobCard: Scalars['Boolean']['output'];
  displayOnJobSheet: Scalars['Boolean']['output'];
};

/** An earlier visit to the job's property. */
export type JobHistory = {
  __typename: 'JobHistory';
  /**
   * Text without a stated format, unlike the DateTime stamps on Job, so check its form before
   * parsing it.
   */
  appointmentDate?: Maybe<Scalars['String']['output']>;
  faultFound?: Maybe<Scalars['String']['output']>;
  actionTaken?: Maybe<Scalars['String']['output']>;
  partsReplaced?: Maybe<Scalars['String']['output']>;
  jobTypeGroup?: Maybe<Scalars['String']['output']>;
  tags: Array<JobTag>;
};

/**
 * A thin wrapper, so reading a cost answer means passing two nullable steps, metadata and
 * costsPreApproval.
 */
export type Metadata = {
  __typename: 'Metadata';
  costsPreApproval?: Maybe<CostsPreApproval>;
};

/** The stored answers of the cost pre-approval. */
export type CostsPreApproval = {
  __typename: 'CostsPreApproval';
  /**
   * Costs are kept as text, so convert them before doing arithmetic: '90' is greater than '100'
   * when strings are compared.
   */
  totalCost?: Maybe<Scalars['String']['output']>;
  validCost?: Maybe<Scalars['String']['output']>;
  boilerMake?: Maybe<Scalars['String']['output']>;
};

/** The rate card of a partner job. */
export type InvoicingDetails = {
  __typename: 'InvoicingDetails';
  /**
   * The array is there but its entries may be null, so skip those when searching for the rate
   * whose id equals the job's invoicingRateId.
   */
  rates: Array<Maybe<Rate>>;
  partMarkup: PartMarkup;
  vat: Vat;
};

/**
 * One rate is identified by its id. Its type and unit are free text, so the amount has no meaning
 * without reading the unit beside it.
 */
export type Rate = {
  __typename: 'Rate';
  id: Scalars['ID']['output'];
  type: Scalars['String']['output'];
  unit: Scalars['String']['output'];
  amount: Scalars['Float']['output'];
  /**
   * Carried by each rate and not by the rate card as a whole, so amounts should not be added
   * without comparing currencies.
   */
  currency: Scalars['String']['output'];
};

export type PartMarkup = {
  __typename: 'PartMarkup';
  id: Scalars['ID']['output'];
  rate: Scalars['Float']['output'];
};

export type Vat = {
  /**
   * Spelled 'VAT' while the TypeScript type is Vat. Compare __typename with the schema's spelling,
   * as the type's name would never match.
   */
  __typename: 'VAT';
  id: Scalars['ID']['output'];
  rate: Scalars['Float']['output'];
  /**
   * Kept beside the rate, so a rate can be present although the flag is false.
   */
  registered: Scalars['Boolean']['output'];
};

export type Status = {
  __typename: 'Status';
  name?: Maybe<Scalars['String']['output']>;
};

/** Result of the deprecated jobs list. */
export type JobConnection = Connection & {
  __typename: 'JobConnection';
  /**
   * Available on this connection and on AppointmentConnection; the invoice, quote, record and
   * notification connections have no such field.
   */
  totalCount: Scalars['Int']['output'];
  edges?: Maybe<Array<Maybe<JobEdge>>>;
  pageInfo: PageInfo;
};

export type JobEdge = Edge & {
  __typename: 'JobEdge';
  node?: Maybe<Job>;
  cursor: Scalars['String']['output'];
};

/** One page of paginatedJobs. */
export type PaginatedJobConnection = {
  __typename: 'PaginatedJobConnection';
  /**
   * Nullable. There is no pageInfo in the page-number results, so whether more pages exist must be
   * worked out from this number, when present, and from the length of results.
   */
  count?: Maybe<Scalars['Int']['output']>;
  results: Array<Job>;
};

export type DeclineJobsMutationResult = {
  __typename: 'DeclineJobsMutationResult';
  /**
   * Null and an empty list differ: the first says nothing about the jobs, the second says that
   * none is named. Compare the ids with those sent to see which were handled.
   */
  ids?: Maybe<Array<Scalars['ID']['output']>>;
};

export type NoAccessJobsMutationResult = {
  __typename: 'NoAccessJobsMutationResult';
  ids?: Maybe<Array<Scalars['ID']['output']>>;
};

/** Result of completeJob and of markJobAsIncomplete. */
export type CompleteJobMutationResult = {
  __typename: 'CompleteJobMutationResult';
  /**
   * Non-null inside the wrapper, so only the mutation field itself needs a null check.
   */
  job: Job;
};

/** Returned by no field. */
export type MarkJobAsIncompleteMutationResult = {
  __typename: 'MarkJobAsIncompleteMutationResult';
  job: Job;
};

export type DeleteJobMutationResult = {
  __typename: 'DeleteJobMutationResult';
  /**
   * Just the id of what was removed, which is enough to drop the object from a cache or list.
   */
  id: Scalars['ID']['output'];
};

export type SetJobNotesMutationResult = {
  __typename: 'SetJobNotesMutationResult';
  /**
   * The job comes back so that its notes can be merged into the cached Job with the same id.
   */
  job: Job;
};

export type SetJobDetailsMutationResult = {
  __typename: 'SetJobDetailsMutationResult';
  job: Job;
};

export type SetJobCostsPreApprovalMutationResult = {
  __typename: 'SetJobCostsPreApprovalMutationResult';
  job: Job;
};

/** Result of createJobType and updateJobType. */
export type JobTypeMutationResult = {
  __typename: 'JobTypeMutationResult';
  /**
   * Nullable inside the result, unlike the job in the job mutations, so there are two steps to
   * check.
   */
  jobType?: Maybe<JobType>;
};

export type UpdateJobDurationAndStartTimeResult = {
  __typename: 'UpdateJobDurationAndStartTimeResult';
  /**
   * The whole Job type is offered, but the operation selects only the id and the three values
   * concerned.
   */
  job: Job;
};

/** The booking of a job into a time window. */
export type Appointment = Node & {
  __typename: 'Appointment';
  id: Scalars['ID']['output'];
  /**
   * Nullable while jobId below is not, so link to the job by jobId and use this object only for
   * its details.
   */
  job?: Maybe<Job>;
  jobId: Scalars['ID']['output'];
  /** Null while unbooked. */
  windowStart?: Maybe<Scalars['DateTime']['output']>;
  /** Null while unbooked. */
  windowEnd?: Maybe<Scalars['DateTime']['output']>;
  /**
   * Needs a filter with both start and end, so slots can be asked for only within a given period.
   */
  bookingSlots?: Maybe<BookingSlotConnection>;
  /**
   * States whether autobooking is possible, while setForAutobooking states whether it was chosen.
   * An appointment can have either without the other as far as the types go.
   */
  canBeAutobooked?: Maybe<Scalars['Boolean']['output']>;
  setForAutobooking?: Maybe<Scalars['Boolean']['output']>;
  /**
   * The moment of the choice, separate from the window in which the job is to take place.
   */
  setForAutobookingAt?: Maybe<Scalars['DateTime']['output']>;
  /** Key of the job's type. */
  jobType?: Maybe<Scalars['String']['output']>;
  /**
   * The broader kind above jobType. Filters take the job type and not the group, so grouping has
   * to be requested by sort order or done by the client.
   */
  jobTypeGroup?: Maybe<Scalars['String']['output']>;
  partner?: Maybe<Partner>;
  /**
   * Nullable, so the wish to inform the customer can be unknown and not just on or off.
   */
  bookingCommsEnabled?: Maybe<Scalars['Boolean']['output']>;
  /** Whether to offer to notify the customer on booking. */
  showNotifyCustomerPromptOnManualBooking?: Maybe<Scalars['Boolean']['output']>;
};


/** The booking of a job into a time window. */
export type AppointmentBookingSlotsArgs = {
  /**
   * Optional, in contrast to the filter, so a period can be requested without choosing a page
   * size.
   */
  paging?: InputMaybe<Paging>;
  filter: InputFilterBookingSlots;
};

/** Reference to the partner of a job or appointment. */
export type Partner = {
  __typename: 'Partner';
  /**
   * May itself be null, so a partner object that is present does not guarantee an id. For a name
   * or status, use TradespersonPartner.
   */
  id?: Maybe<Scalars['ID']['output']>;
};

export type TimeWindow = {
  __typename: 'TimeWindow';
  /**
   * Each end may be null on its own, so check both before computing a length or drawing the
   * window.
   */
  startDateTime?: Maybe<Scalars['DateTime']['output']>;
  endDateTime?: Maybe<Scalars['DateTime']['output']>;
};

/** Rating of an appointment in a slot. */
export type Rating = {
  __typename: 'Rating';
  /**
   * Present on each rating, while the label below may be null, so code that only compares slots
   * can rely on the number.
   */
  score: Scalars['Float']['output'];
  rating?: Maybe<SlotRating>;
};

/**
 * Does not extend Connection, although its shape is alike, and it is missing from the Connection
 * list of the possible types. A fragment on Connection would therefore not match it.
 */
export type BookingSlotConnection = {
  __typename: 'BookingSlotConnection';
  edges?: Maybe<Array<Maybe<BookingSlotEdge>>>;
  pageInfo: PageInfo;
};

/**
 * Likewise not part of the Edge interface, so helpers that select fields through Edge do not cover
 * booking slots.
 */
export type BookingSlotEdge = {
  __typename: 'BookingSlotEdge';
  node?: Maybe<BookingSlot>;
  cursor: Scalars['String']['output'];
};

/** A slot into which an appointment can be booked. */
export type BookingSlot = Node & {
  __typename: 'BookingSlot';
  id: Scalars['ID']['output'];
  startDateTime: Scalars['DateTime']['output'];
  endDateTime: Scalars['DateTime']['output'];
  /**
   * A pair of times for rating, separate from the slot's own start and end. Keep the two pairs
   * apart when passing times on.
   */
  ratingQueryStartDateTime: Scalars['DateTime']['output'];
  ratingQueryEndDateTime: Scalars['DateTime']['output'];
  /**
   * Has a neighbour in isFullyBooked: being unavailable and being full are two separate answers,
   * so a screen can explain why a slot cannot be chosen.
   */
  isAvailable: Scalars['Boolean']['output'];
  isFullyBooked: Scalars['Boolean']['output'];
};

export type AppointmentConnection = Connection & {
  __typename: 'AppointmentConnection';
  totalCount: Scalars['Int']['output'];
  /**
   * Narrowed to AppointmentEdge, whose node is an Appointment, so the node's fields can be read
   * without a cast.
   */
  edges?: Maybe<Array<Maybe<AppointmentEdge>>>;
  pageInfo: PageInfo;
};

export type AppointmentEdge = Edge & {
  __typename: 'AppointmentEdge';
  node?: Maybe<Appointment>;
  cursor: Scalars['String']['output'];
};

/** One day of the engineer's calendar. */
export type CalendarDay = {
  __typename: 'CalendarDay';
  id: Scalars['ID']['output'];
  /**
   * A date without time. Match it as text with the requested days and avoid a detour through a
   * Date object, which brings in a time zone.
   */
  date: Scalars['Date']['output'];
  /**
   * May mix dated entries with weekly ones that apply to this day. Tell them apart by __typename
   * before reading their times.
   */
  availability?: Maybe<Array<AvailabilityItem>>;
  /**
   * Nullable and possibly empty; a day can be returned without any appointment.
   */
  appointments?: Maybe<Array<Appointment>>;
};

/** An availability entry for a dated window. */
export type CustomAvailabilityItem = AvailabilityItem & {
  __typename: 'CustomAvailabilityItem';
  id: Scalars['ID']['output'];
  isAvailable: Scalars['Boolean']['output'];
  type: AvailabilityType;
  /**
   * The object is always there, but its two ends may be null, so the times still need a check.
   */
  dateTimeWindow: TimeWindow;
  maxJobsPerSlot?: Maybe<Scalars['Int']['output']>;
};

/** A weekly default availability entry. */
export type DefaultAvailabilityItem = AvailabilityItem & {
  __typename: 'DefaultAvailabilityItem';
  id: Scalars['ID']['output'];
  isAvailable: Scalars['Boolean']['output'];
  type: AvailabilityType;
  /**
   * Clock times on a weekday and not dated moments. To compare them with a dated entry, they have
   * to be placed on a concrete day first.
   */
  startTime: Scalars['Time']['output'];
  endTime: Scalars['Time']['output'];
  /**
   * The API's upper-case name of the day. It says nothing about a particular date.
   */
  weekday: Weekday;
  maxJobsPerSlot?: Maybe<Scalars['Int']['output']>;
};

/**
 * Resembles DefaultAvailabilityItem but is a Node and not an AvailabilityItem: it has time stamps
 * and lacks isAvailable and type. The two cannot replace each other.
 */
export type DefaultAvailability = Node & {
  __typename: 'DefaultAvailability';
  id: Scalars['ID']['output'];
  weekday: Weekday;
  startTime: Scalars['Time']['output'];
  endTime: Scalars['Time']['output'];
  maxJobsPerSlot?: Maybe<Scalars['Int']['output']>;
  updatedAt?: Maybe<Scalars['DateTime']['output']>;
  createdAt?: Maybe<Scalars['DateTime']['output']>;
};

/**
 * Like the booking-slot connection, it has the usual shape without extending the Connection
 * interface.
 */
export type DefaultAvailabilitiesConnection = {
  __typename: 'DefaultAvailabilitiesConnection';
  edges?: Maybe<Array<Maybe<DefaultAvailabilityEdge>>>;
  pageInfo: PageInfo;
};

/**
 * Has the usual edge shape but does not extend Edge, and the possible types do not list it there.
 */
export type DefaultAvailabilityEdge = {
  __typename: 'DefaultAvailabilityEdge';
  node?: Maybe<DefaultAvailability>;
  cursor: Scalars['String']['output'];
};

export type ScheduleAppointmentResult = {
  __typename: 'ScheduleAppointmentResult';
  appointment: Appointment;
  /**
   * A list, as moving an appointment can concern more than one day. Each day has an id, so cached
   * days can be updated from it.
   */
  changedDays: Array<CalendarDay>;
};

export type CancelAppointmentResult = {
  __typename: 'CancelAppointmentResult';
  /**
   * Holds the appointment alone. Unlike ScheduleAppointmentResult there are no changed days, so a
   * cached calendar day keeps its list of appointments until it is updated or fetched again.
   */
  appointment: Appointment;
};

/** Result of setAppointmentsForAutobooking. */
export type SetAutobookingMutationResult = {
  __typename: 'SetAutobookingMutationResult';
  /**
   * Both lists are non-null, so success can be judged by checking that the failed one is empty.
   */
  changedAppointments: Array<Appointment>;
  failedAppointments: Array<Appointment>;
};

/** Result of setDefaultAvailability. */
export type DefaultAvailabilityMutationResult = {
  __typename: 'DefaultAvailabilityMutationResult';
  /** The same as changedSlots. */
  changed: Array<DefaultAvailabilityItem>;
  /**
   * The field that SetDefaultAvailabilities selects; the shorter name beside it is not requested
   * by that operation.
   */
  changedSlots: Array<DefaultAvailabilityItem>;
};

/** Result of setAvailability. */
export type AvailabilityMutationResult = {
  __typename: 'AvailabilityMutationResult';
  /** The same as changedDays. */
  changed: Array<CalendarDay>;
  /**
   * The field that SetAvailabilities selects. Its days carry ids, so they replace the cached days
   * of the same id.
   */
  changedDays: Array<CalendarDay>;
};

/** The data-capture sheet of a job. */
export type JobSheet = Node & {
  __typename: 'JobSheet';
  id: Scalars['ID']['output'];
  /**
   * Nullable although the report is not, so a sheet may have data without the definition needed to
   * lay it out.
   */
  definition?: Maybe<JobSheetDefinition>;
  certificate?: Maybe<Certificate>;
  /** The whole filled sheet: sections by name. */
  report: Scalars['JSON']['output'];
  /**
   * Its being set is the sign of a submitted sheet; it is reselected by SubmitJobSheet.
   */
  submittedAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * A judgement delivered by the server and possibly null. The sheet operations in this document
   * do not select it.
   */
  isReadyForSubmission?: Maybe<Scalars['Boolean']['output']>;
};

/** The definition that a job sheet follows. */
export type JobSheetDefinition = Node & {
  __typename: 'JobSheetDefinition';
  id: Scalars['ID']['output'];
  /**
   * Text that names the job type, as opposed to Job.type, which is an object.
   */
  jobType: Scalars['String']['output'];
  /**
   * The name repeats itself one level down: the sections are found at
   * jobSheet.definition.definition.sections.
   */
  definition: ReportDefinitionJson;
  /** Lowest app version that can fill the sheet. */
  minAppVersion?: Maybe<Scalars['String']['output']>;
};

/** A report definition, shared by job sheets and certificates. */
export type ReportDefinitionJson = {
  /**
   * The schema writes JSON in capitals where the TypeScript name has Json, so comparisons of
   * __typename must use the capitals. The same goes for the section and validator types.
   */
  __typename: 'ReportDefinitionJSON';
  /**
   * An ordered array, whereas the filled report holds sections by name. Go through this list to
   * draw them in order and look up the data by name.
   */
  sections: Array<ReportDefinitionSectionJson>;
  /** Rules for the whole report. */
  validationRules?: Maybe<Array<Scalars['String']['output']>>;
};

/** One section of a definition. */
export type ReportDefinitionSectionJson = {
  __typename: 'ReportDefinitionSectionJSON';
  /** Key of the section's data in the report. */
  name: Scalars['String']['output'];
  /**
   * Free text, so a section kind that the client does not know is possible and needs a fallback.
   */
  type: Scalars['String']['output'];
  /**
   * Rules written as strings, at three levels: report, section and field. Code that checks a
   * report has to gather them from all three.
   */
  validationRules?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * Non-null but possibly empty, unlike the optional lists around it, so it can be looped over
   * directly.
   */
  validators: Array<ReportSectionValidatorJson>;
  title?: Maybe<Scalars['String']['output']>;
  /**
   * Conditions given as named rules with arguments; null and an empty list both contain no
   * condition to test.
   */
  requires?: Maybe<Array<RuleDef>>;
  /**
   * Can be null, so a section may exist without fields and depend on its type and config alone.
   */
  fields?: Maybe<Array<FieldDef>>;
  effects?: Maybe<Array<RuleDef>>;
  /**
   * Free-form settings with no declared keys; what is in them depends on the section, so check
   * each key before use.
   */
  config?: Maybe<Scalars['JSON']['output']>;
};

/** An entry of a section. */
export type FieldDef = Field | Group;

/** A named validator of a section. */
export type ReportSectionValidatorJson = {
  __typename: 'ReportSectionValidatorJSON';
  /**
   * Only a name is sent and no code, so the client has to have an implementation registered under
   * it.
   */
  name: Scalars['String']['output'];
  options?: Maybe<Scalars['JSON']['output']>;
};

/** A field of a section. */
export type Field = {
  __typename: 'Field';
  /** Key of the field's data in its section. */
  name: Scalars['String']['output'];
  /** The kind of input. */
  type: Scalars['String']['output'];
  title: Scalars['String']['output'];
  subtitle?: Maybe<Scalars['String']['output']>;
  unit?: Maybe<Scalars['String']['output']>;
  /**
   * Always present, so a field says how it is summarised, even if its title there is null.
   */
  summary: SummaryDef;
  /**
   * A second, measured value with its own name, unit and rules beside the field's own.
   */
  reading?: Maybe<ReadingDef>;
  requires?: Maybe<Array<RuleDef>>;
  /**
   * Text whatever the field's kind, so a number or a flag has to be converted first: the string
   * 'false' counts as true in a truth test.
   */
  defaultValue?: Maybe<Scalars['String']['output']>;
  validationRules?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * Works together with requires: it matters only when the field's conditions are not met. It is
   * nullable, so treat null as a separate case from true.
   */
  omitIfNotRequired?: Maybe<Scalars['Boolean']['output']>;
  /**
   * The job-sheet and the record fragments select this for fields, but the job-sheet fragment
   * leaves it out for groups.
   */
  config?: Maybe<Scalars['JSON']['output']>;
};

/** A group of fields of a section. */
export type Group = {
  __typename: 'Group';
  /**
   * Has the same name-type-title triple as Field, but no reading or default value. Check
   * __typename before reading what only one of the two has.
   */
  name: Scalars['String']['output'];
  type: Scalars['String']['output'];
  title: Scalars['String']['output'];
  /** Names of the member fields. */
  children: Array<Scalars['String']['output']>;
  /**
   * Of the same type as a field's summary, so one routine can handle groups and fields.
   */
  summary: SummaryDef;
  config?: Maybe<Scalars['JSON']['output']>;
  /**
   * Conditions for the group itself. The member fields can have conditions of their own, so both
   * need checking.
   */
  requires?: Maybe<Array<RuleDef>>;
  omitIfNotRequired?: Maybe<Scalars['Boolean']['output']>;
  validationRules?: Maybe<Array<Scalars['String']['output']>>;
};

/** How a field or group is summarised. */
export type SummaryDef = {
  __typename: 'SummaryDef';
  /**
   * Free text choosing the form of the summary; the title beside it may be null, in which case the
   * field's own title is available.
   */
  type: Scalars['String']['output'];
  title?: Maybe<Scalars['String']['output']>;
};

/** A measured reading of a field. */
export type ReadingDef = {
  __typename: 'ReadingDef';
  /**
   * The key under which the reading belongs, distinct from the name of the field that owns it.
   */
  name: Scalars['String']['output'];
  unit: Scalars['String']['output'];
  validationRules?: Maybe<Array<Scalars['String']['output']>>;
};

/** A rule named by requires and effects. */
export type RuleDef = {
  __typename: 'RuleDef';
  /**
   * Names a rule that the client has to know. The arguments below have no fixed shape and depend
   * on this name.
   */
  rule: Scalars['String']['output'];
  args: Scalars['JSON']['output'];
};

export type Certificate = Node & {
  __typename: 'Certificate';
  id: Scalars['ID']['output'];
  /**
   * The whole document as text inside the response. Base64 turns 3 bytes into 4 characters, so a
   * file of 300 kB adds about 400 kB; select this field only where it is needed.
   */
  base64data: Scalars['String']['output'];
};

export type SetJobSheetReportSectionMutationResult = {
  __typename: 'SetJobSheetReportSectionMutationResult';
  /**
   * The complete sheet is offered, so the merged report can be read back after one section was
   * saved.
   */
  jobSheet: JobSheet;
};

/** Signed upload target of a job-sheet photo or file. */
export type RequestSignedJobSheetAssetUploadUrlMutationResult = {
  /**
   * Ends in URL with capitals, unlike the TypeScript name. The logo and signature results follow
   * the same pattern.
   */
  __typename: 'RequestSignedJobSheetAssetUploadURLMutationResult';
  /** Where the stored file can be read. */
  destinationUrl: Scalars['String']['output'];
  /** Where to post the file. */
  uploadUrl: Scalars['String']['output'];
  /** Form fields to post with the file. */
  signedFields: Scalars['JSON']['output'];
};

/** Signed upload target of a signature image. */
export type RequestSignatureAssetUploadUrlMutationResult = {
  __typename: 'RequestSignatureAssetUploadURLMutationResult';
  /**
   * The three upload results have the same three fields in different order, so one upload helper
   * can accept any of them if it ignores __typename.
   */
  destinationUrl: Scalars['String']['output'];
  signedFields: Scalars['JSON']['output'];
  uploadUrl: Scalars['String']['output'];
};

/** Signed upload target of the company logo. */
export type RequestCompanyLogoAssetUploadUrlMutationResult = {
  __typename: 'RequestCompanyLogoAssetUploadURLMutationResult';
  destinationUrl: Scalars['String']['output'];
  uploadUrl: Scalars['String']['output'];
  signedFields: Scalars['JSON']['output'];
};

export type DeleteJobSheetAssetsMutationResult = {
  __typename: 'DeleteJobSheetAssetsMutationResult';
  /**
   * Compare this list with the keys that were sent; a key missing from it was not reported as
   * deleted.
   */
  deletedKeys: Array<Scalars['String']['output']>;
};

/** A partner or private invoice. */
export type Invoice = Node & {
  __typename: 'Invoice';
  id: Scalars['ID']['output'];
  /**
   * Different from total below: InvoiceInput sends an amount but has no total, so total is
   * something that can only be read.
   */
  amount?: Maybe<Scalars['Float']['output']>;
  /** Pounds already paid. */
  paymentToDate?: Maybe<Scalars['Float']['output']>;
  /**
   * Nullable, so an invoice can exist without a job. Don't build a link to the job without
   * checking it.
   */
  jobId?: Maybe<Scalars['ID']['output']>;
  contact?: Maybe<Contact>;
  contactAddress?: Maybe<Address>;
  jobAddress?: Maybe<Address>;
  /**
   * The partner's id as such; there is no partner object on an invoice, so a name has to be looked
   * up among the engineer's partners.
   */
  partnerId?: Maybe<Scalars['ID']['output']>;
  jobReferenceId?: Maybe<Scalars['ID']['output']>;
  invoicedAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * These stamps exist side by side, and an invoice may have several of them. Use status or tags
   * for display and don't infer one state from a single stamp.
   */
  disputedAt?: Maybe<Scalars['DateTime']['output']>;
  paidAt?: Maybe<Scalars['DateTime']['output']>;
  sentAt?: Maybe<Scalars['DateTime']['output']>;
  /** yyyy-MM-dd. */
  dueDate?: Maybe<Scalars['String']['output']>;
  /**
   * GetInvoice selects only the ids of these, while JobDetails selects the message and the dates,
   * so the available fields depend on the operation.
   */
  disputes?: Maybe<Array<Dispute>>;
  tags?: Maybe<Array<InvoiceTag>>;
  invoiceNumber?: Maybe<Scalars['String']['output']>;
  /** Text for the user, such as `Unsent`. */
  status?: Maybe<Scalars['String']['output']>;
  /**
   * Delivered ready-made, so the client does not have to compare dueDate with its own clock. A
   * cached value can be out of date after the due day passes.
   */
  isOverdue?: Maybe<Scalars['Boolean']['output']>;
  isPrivateInvoice?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Not selected by CreateInvoice, so a freshly created invoice has to be fetched before its total
   * can be shown from the API.
   */
  total?: Maybe<Scalars['Float']['output']>;
  lineItems?: Maybe<Array<LineItem>>;
  /**
   * Not part of InvoiceInput; a discount is sent through its type and amount only.
   */
  hasDiscount?: Maybe<Scalars['Boolean']['output']>;
  /** `fixed` or `percent`. */
  discountType?: Maybe<Scalars['String']['output']>;
  /**
   * Read it together with discountType: 10 stands for ten per cent with 'percent' and for a sum of
   * ten with 'fixed'.
   */
  discountAmount?: Maybe<Scalars['Float']['output']>;
  additionalComment?: Maybe<Scalars['String']['output']>;
  /** The quote that the invoice was made from. */
  quoteId?: Maybe<Scalars['ID']['output']>;
};

export type InvoiceTag = {
  __typename: 'InvoiceTag';
  /**
   * The tag types of invoices, quotes, records and jobs have the same name, label and style, so a
   * component can take that common part and ignore __typename.
   */
  name: Scalars['String']['output'];
  label: Scalars['String']['output'];
  style: Scalars['String']['output'];
};

/** A line of an invoice or quote. */
export type LineItem = Node & {
  __typename: 'LineItem';
  id: Scalars['ID']['output'];
  description: Scalars['String']['output'];
  /** Price of one unit. */
  amount: Scalars['Float']['output'];
  /**
   * An Int, so one and a half hours cannot be sent as a quantity of 1.5; put the fraction into the
   * unit price instead.
   */
  quantity: Scalars['Int']['output'];
  /**
   * Set per line and nullable, so lines of one document can differ in tax and the profile's rate
   * cannot simply be applied to the sum.
   */
  taxPercentage?: Maybe<Scalars['Float']['output']>;
};

/** A partner's dispute of an invoice. */
export type Dispute = Node & {
  __typename: 'Dispute';
  id: Scalars['ID']['output'];
  type?: Maybe<Scalars['String']['output']>;
  jobId?: Maybe<Scalars['ID']['output']>;
  jobReferenceId?: Maybe<Scalars['ID']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  /**
   * Acceptance and resolution have separate stamps, so a dispute may be closed without acceptedAt
   * being set.
   */
  resolvedAt?: Maybe<Scalars['DateTime']['output']>;
  acceptedAt?: Maybe<Scalars['DateTime']['output']>;
  /** Whether the engineer may accept it. */
  isAcceptable?: Maybe<Scalars['Boolean']['output']>;
};

export type Quote = Node & {
  /**
   * Compared with an invoice, a quote has no due date, no paid date and no amount, so shared code
   * for both must not depend on those.
   */
  __typename: 'Quote';
  id: Scalars['ID']['output'];
  jobId?: Maybe<Scalars['ID']['output']>;
  contact?: Maybe<Contact>;
  /**
   * A String on the way out, while QuoteInput takes a DateTime for the same value.
   */
  quotedAt?: Maybe<Scalars['String']['output']>;
  sentAt?: Maybe<Scalars['String']['output']>;
  tags?: Maybe<Array<QuoteTag>>;
  quoteNumber?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  lineItems?: Maybe<Array<LineItem>>;
  /**
   * The only sum on a quote. QuoteInput has no such field, so it cannot be sent along with the
   * line items.
   */
  total?: Maybe<Scalars['Float']['output']>;
  hasDiscount?: Maybe<Scalars['Boolean']['output']>;
  /** `fixed` or `percent`. */
  discountType?: Maybe<Scalars['String']['output']>;
  /**
   * Has meaning only with discountType beside it, in the same way as on an invoice.
   */
  discountAmount?: Maybe<Scalars['Float']['output']>;
  additionalComment?: Maybe<Scalars['String']['output']>;
  contactAddress?: Maybe<Address>;
  jobAddress?: Maybe<Address>;
};

/**
 * Repeats InvoiceTag under its own __typename, as the schema has no common tag type.
 */
export type QuoteTag = {
  __typename: 'QuoteTag';
  name: Scalars['String']['output'];
  label: Scalars['String']['output'];
  style: Scalars['String']['output'];
};

/** A certificate, such as a gas safety record. */
export type ZervioRecord = Node & {
  __typename: 'ZervioRecord';
  id: Scalars['ID']['output'];
  /**
   * The one date that is never null; the next check and the reminder may both be missing.
   */
  dateOfCheck: Scalars['String']['output'];
  dateOfNextCheck?: Maybe<Scalars['String']['output']>;
  dateOfReminder?: Maybe<Scalars['String']['output']>;
  detailsOfWorkDone?: Maybe<Scalars['String']['output']>;
  detailsOfWorkRequired?: Maybe<Scalars['String']['output']>;
  contact?: Maybe<Contact>;
  contactAddress?: Maybe<Address>;
  jobAddress?: Maybe<Address>;
  receiverName?: Maybe<Scalars['String']['output']>;
  receiverType?: Maybe<RecordReceiverType>;
  /**
   * An address of the stored image and not the image itself. RecordInput takes this address, so
   * upload the signature before saving the record.
   */
  receiverSignatureUrl?: Maybe<Scalars['String']['output']>;
  receiverSignatureDate?: Maybe<Scalars['String']['output']>;
  /**
   * Nullable, so a list needs something else to show for a record without a number.
   */
  recordNumber?: Maybe<Scalars['String']['output']>;
  /** Such as `landlord_gas_safety` or `boiler_service`. */
  recordType: Scalars['String']['output'];
  jobId?: Maybe<Scalars['ID']['output']>;
  jobReferenceId?: Maybe<Scalars['ID']['output']>;
  sentAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * Nullable here but required in RecordInput, so a record read with null needs an object before
   * it can be saved again.
   */
  report?: Maybe<Scalars['JSON']['output']>;
  /**
   * GetRecord selects this; the list operations leave it out, as a definition is large and can be
   * shared by many records.
   */
  definition?: Maybe<RecordDefinition>;
  /**
   * Never null, unlike the tags of invoices and quotes, so shared list code still needs the null
   * check for those two.
   */
  tags: Array<ZervioRecordTag>;
};

export type ZervioRecordTag = {
  /**
   * A concrete type name of its own, so records cannot be told from other documents by looking at
   * their tags' labels alone.
   */
  __typename: 'ZervioRecordTag';
  name: Scalars['String']['output'];
  label: Scalars['String']['output'];
  style: Scalars['String']['output'];
};

/** The definition of one certificate type. */
export type RecordDefinition = Node & {
  __typename: 'RecordDefinition';
  id: Scalars['ID']['output'];
  recordType: Scalars['String']['output'];
  /**
   * Uses the same definition type as job sheets, so one form engine can serve both; here too the
   * sections sit at definition.definition.sections.
   */
  definition: ReportDefinitionJson;
  /** Lowest app version that can fill the certificate. */
  minAppVersion?: Maybe<Scalars['String']['output']>;
};

/** Result of the deprecated invoices list. */
export type InvoiceConnection = Connection & {
  __typename: 'InvoiceConnection';
  /**
   * No total count accompanies these edges, so a screen that needs a number has to use invoicesV2
   * or invoiceStats.
   */
  edges?: Maybe<Array<Maybe<InvoiceEdge>>>;
  pageInfo: PageInfo;
};

export type InvoiceEdge = Edge & {
  __typename: 'InvoiceEdge';
  node?: Maybe<Invoice>;
  cursor: Scalars['String']['output'];
};

/** One page of invoicesV2. */
export type InvoicesV2Connection = {
  __typename: 'InvoicesV2Connection';
  /**
   * The same null rule as in the other page results applies: a missing count is not the same as a
   * count of 0.
   */
  count?: Maybe<Scalars['Int']['output']>;
  results: Array<Invoice>;
};

/** Result of the deprecated quotes list. */
export type QuoteConnection = Connection & {
  __typename: 'QuoteConnection';
  edges?: Maybe<Array<Maybe<QuoteEdge>>>;
  pageInfo: PageInfo;
};

export type QuoteEdge = Edge & {
  __typename: 'QuoteEdge';
  node?: Maybe<Quote>;
  cursor: Scalars['String']['output'];
};

/** One page of quotesV2. */
export type V2QuoteConnection = {
  __typename: 'V2QuoteConnection';
  count?: Maybe<Scalars['Int']['output']>;
  results: Array<Quote>;
};

/** Result of the deprecated records list. */
export type RecordConnection = Connection & {
  __typename: 'RecordConnection';
  edges?: Maybe<Array<Maybe<RecordEdge>>>;
  pageInfo: PageInfo;
};

export type RecordEdge = Edge & {
  __typename: 'RecordEdge';
  node?: Maybe<ZervioRecord>;
  cursor: Scalars['String']['output'];
};

/** One page of recordsV2. */
export type V2RecordConnection = {
  __typename: 'V2RecordConnection';
  count?: Maybe<Scalars['Int']['output']>;
  results: Array<ZervioRecord>;
};

/**
 * Quotes and records have delete results of the same form, so one routine can remove any of the
 * three by its id and type.
 */
export type DeleteInvoiceMutationResult = {
  __typename: 'DeleteInvoiceMutationResult';
  id: Scalars['ID']['output'];
};

export type DeleteQuoteMutationResult = {
  __typename: 'DeleteQuoteMutationResult';
  id: Scalars['ID']['output'];
};

export type DeleteRecordMutationResult = {
  __typename: 'DeleteRecordMutationResult';
  id: Scalars['ID']['output'];
};

/** Result of emailInvoices. */
export type EmailInvoicesMutationResult = {
  __typename: 'EmailInvoicesMutationResult';
  /**
   * Names the invoices concerned and not the addresses reached, so it does not prove that a mail
   * arrived.
   */
  ids?: Maybe<Array<Scalars['ID']['output']>>;
};

export type AcceptDisputeMutationResult = {
  __typename: 'AcceptDisputeMutationResult';
  /**
   * Non-null inside the result, so the path needs a check only at acceptDispute.
   */
  dispute: Dispute;
};

export type GenerateInvoicePdfResult = {
  __typename: 'GenerateInvoicePdfResult';
  /**
   * Each single-document result names its address differently, invoiceUrl, quoteUrl or recordUrl,
   * so shared code must choose the property by kind.
   */
  invoiceUrl: Scalars['String']['output'];
};

export type GenerateQuotePdfResult = {
  __typename: 'GenerateQuotePdfResult';
  quoteUrl: Scalars['String']['output'];
};

export type GenerateRecordPdfResult = {
  __typename: 'GenerateRecordPdfResult';
  recordUrl: Scalars['String']['output'];
};

/** One rendered document. */
export type AttachmentsPdfResult = {
  __typename: 'AttachmentsPdfResult';
  /**
   * One property name for every kind of document, which is simpler to handle than the three
   * separate PDF results.
   */
  url: Scalars['String']['output'];
  type: AttachmentType;
  /**
   * Corresponds to attachmentId in the input. Match results by type and id together, since an id
   * alone does not say which kind of document it belongs to.
   */
  id: Scalars['String']['output'];
};

export type GenerateAttachmentsPdfResult = {
  __typename: 'GenerateAttachmentsPdfResult';
  /**
   * A list of rendered documents. Match it with the request by id and type, as no type here
   * promises the same order.
   */
  attachments: Array<AttachmentsPdfResult>;
};

/** A customer of the engineer. */
export type Customer = Node & {
  __typename: 'Customer';
  id: Scalars['ID']['output'];
  /**
   * Non-null, so an absent note has to show up as some string and not as null.
   */
  notes: Scalars['String']['output'];
  /**
   * Each customer has exactly one contact object, with an id different from the customer's.
   * Updates need both ids.
   */
  contact: Contact;
  /**
   * Entries wrap an address, so the postcode is at customerAddresses[0].address.postcode and the
   * list may be empty.
   */
  customerAddresses: Array<CustomerAddress>;
};

/** A person to contact, of a customer or a job. */
export type Contact = Node & {
  __typename: 'Contact';
  id: Scalars['ID']['output'];
  /** The customer that a job's contact came from. */
  customerId?: Maybe<Scalars['ID']['output']>;
  fullName: Scalars['String']['output'];
  /**
   * Can be empty. Choose a number by its label, as the list has no field that marks a preferred
   * one.
   */
  phoneNumberList: Array<PhoneNumber>;
  emailAddress?: Maybe<Scalars['String']['output']>;
  companyName?: Maybe<Scalars['String']['output']>;
  /**
   * Filled in for the contacts of jobs that operations such as JobInfo select; the customer
   * fragments don't ask for it.
   */
  contactType?: Maybe<ContactType>;
  /**
   * Plain strings, in contrast to JobTag objects, so there is no label or colour to go with them.
   */
  tags?: Maybe<Array<Scalars['String']['output']>>;
};

export type PhoneNumber = {
  __typename: 'PhoneNumber';
  id: Scalars['ID']['output'];
  /** The number as typed. */
  originallyEnteredAs?: Maybe<Scalars['String']['output']>;
  /**
   * The number to use for dialling, as opposed to the text as first typed, which may be null.
   */
  phoneNumber: Scalars['String']['output'];
  /** `mobile` or `landline`. */
  label: Scalars['String']['output'];
};

/** An address of a customer. */
export type CustomerAddress = Node & {
  __typename: 'CustomerAddress';
  id: Scalars['ID']['output'];
  /**
   * The inner address has its own id, separate from that of the wrapper. Fields such as
   * jobAddressId concern an address, so take care which of the two ids is passed.
   */
  address: Address;
};

/** A postal address. */
export type Address = Node & {
  __typename: 'Address';
  id: Scalars['ID']['output'];
  /**
   * Any part of an address may be null, so drop the empty parts before joining them, otherwise the
   * text gets stray commas or the word null.
   */
  line1?: Maybe<Scalars['String']['output']>;
  line2?: Maybe<Scalars['String']['output']>;
  town?: Maybe<Scalars['String']['output']>;
  postcode?: Maybe<Scalars['String']['output']>;
  country?: Maybe<Scalars['String']['output']>;
  /** The partner's reference of the address. */
  referenceId?: Maybe<Scalars['String']['output']>;
};

export type DeleteCustomerMutationResult = {
  __typename: 'DeleteCustomerMutationResult';
  /**
   * Named differently from the id of the other delete results, so a generic delete handler has to
   * allow for it.
   */
  customerId: Scalars['ID']['output'];
};

/** An in-app notification. */
export type Notification = Node & {
  __typename: 'Notification';
  id: Scalars['ID']['output'];
  /** The kind of notification and its data. */
  context: Scalars['JSON']['output'];
  /**
   * A String rather than a DateTime, though the filter for notifications takes DateTime bounds.
   */
  createdAt: Scalars['String']['output'];
};

export type NotificationConnection = Connection & {
  __typename: 'NotificationConnection';
  edges?: Maybe<Array<Maybe<NotificationEdge>>>;
  /**
   * Provides the nextCursor that GetNotifications selects for loading older or further entries.
   */
  pageInfo: PageInfo;
};

export type NotificationEdge = Edge & {
  __typename: 'NotificationEdge';
  node?: Maybe<Notification>;
  cursor: Scalars['String']['output'];
};

/** The switches of one notification topic. */
export type NotificationSettings = Node & {
  __typename: 'NotificationSettings';
  id: Scalars['ID']['output'];
  /**
   * The stable name of the topic; use displayName for the text on the screen.
   */
  topic: Scalars['String']['output'];
  displayName: Scalars['String']['output'];
  /**
   * Nullable, so a channel can be neither on nor off, for instance where a topic does not offer
   * it. Don't turn null into false when saving.
   */
  pushEnabled?: Maybe<Scalars['Boolean']['output']>;
  emailEnabled?: Maybe<Scalars['Boolean']['output']>;
};

/** A suggestion card of the home screen. */
export type Suggestion = {
  __typename: 'Suggestion';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  text: Scalars['String']['output'];
  icon: Scalars['String']['output'];
  colour: Scalars['String']['output'];
  isDismissable?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Versions are text, and text comparison is wrong for them: '10.0' sorts before '9.0'. Compare
   * the numbers between the dots one by one.
   */
  minAppVersion: Scalars['String']['output'];
  /**
   * Unlike the minimum it may be null, which leaves the range without an upper end.
   */
  maxAppVersion?: Maybe<Scalars['String']['output']>;
  url: Scalars['String']['output'];
};

export type DismissSuggestionResult = {
  __typename: 'DismissSuggestionResult';
  id: Scalars['ID']['output'];
};

export type SkillsTrainerSection = {
  __typename: 'SkillsTrainerSection';
  /**
   * There is no id, so this text identifies the section, and Apollo's default keys do not store it
   * as an object of its own.
   */
  section: Scalars['String']['output'];
  skills?: Maybe<Array<SkillsTrainerSkill>>;
};

export type SkillsTrainerSkill = {
  __typename: 'SkillsTrainerSkill';
  /**
   * Unique only as far as the section makes it so; keep the section's name at hand when using it
   * as a key.
   */
  name: Scalars['String']['output'];
  /** Whether the skill is done. */
  value: Scalars['Boolean']['output'];
};

/** The state of the in-app feedback requests. */
export type Feedback = {
  __typename: 'Feedback';
  id: Scalars['ID']['output'];
  /** Whether no feedback is asked for at all. */
  blocked: Scalars['Boolean']['output'];
  /** Keys that are not asked about for now. */
  pausedList: Array<Scalars['String']['output']>;
  /**
   * Null or empty means that no request has been recorded, which differs from a request that was
   * recorded and refused.
   */
  activity?: Maybe<Array<FeedbackActivity>>;
};

/** The state of one feedback request. */
export type FeedbackActivity = {
  __typename: 'FeedbackActivity';
  id: Scalars['ID']['output'];
  /**
   * Names the question and stays the same between users, while id belongs to this entry and is
   * what updates and removals take.
   */
  key: Scalars['String']['output'];
  /** Whether to ask. */
  requestFeedback: Scalars['Boolean']['output'];
  /**
   * Answers a different question from feedbackGiven: a request can be finished without any
   * feedback having been given.
   */
  completedAt?: Maybe<Scalars['DateTime']['output']>;
  feedbackGiven?: Maybe<Scalars['Boolean']['output']>;
  delay?: Maybe<Scalars['Boolean']['output']>;
};

/** The onboarding steps done. */
export type TrainTracks = {
  __typename: 'TrainTracks';
  id: Scalars['ID']['output'];
  /**
   * A step counts as done by being in this list; there is no flag for steps not done, so look for
   * the key and treat its absence as not done.
   */
  activity?: Maybe<Array<TrainTracksActivity>>;
};

/** One onboarding step done. */
export type TrainTracksActivity = {
  __typename: 'TrainTracksActivity';
  /**
   * Compare steps by this key. The id changes from entry to entry and is needed for removal.
   */
  key: Scalars['String']['output'];
  id: Scalars['ID']['output'];
};

export type RecordTrainTracksActivityMutationResult = {
  __typename: 'RecordTrainTracksActivityMutationResult';
  /**
   * The complete parent object comes back, so the cached activity list is replaced and a removal
   * shows as well as an addition.
   */
  trainTracks: TrainTracks;
};

export type RemoveTrainTracksActivityMutationResult = {
  __typename: 'RemoveTrainTracksActivityMutationResult';
  trainTracks: TrainTracks;
};

export type RecordFeedbackActivityMutationResult = {
  __typename: 'RecordFeedbackActivityMutationResult';
  /**
   * The same parent object as in the read operation, which lets the three feedback mutations
   * refresh one cached Feedback by id.
   */
  feedback: Feedback;
};

export type RemoveFeedbackActivityMutationResult = {
  __typename: 'RemoveFeedbackActivityMutationResult';
  feedback: Feedback;
};

export type UpdateFeedbackActivityMutationResult = {
  __typename: 'UpdateFeedbackActivityMutationResult';
  feedback: Feedback;
};

/** Job statistics for a filter. */
export type JobStats = {
  __typename: 'JobStats';
  total: Scalars['Int']['output'];
  /**
   * Untyped, like all the fields below it; only total can be used as a number without looking
   * inside.
   */
  types: Scalars['JSON']['output'];
  /**
   * An array of untyped entries, so check each one's properties before use. GetJobTypeStats reads
   * this field.
   */
  jobTypes: Array<Scalars['JSON']['output']>;
  /**
   * JSON and not a count, in contrast to the fields of InvoiceStats, so don't add it to or
   * subtract it from total.
   */
  unbooked: Scalars['JSON']['output'];
  booked: Scalars['JSON']['output'];
  completed: Scalars['JSON']['output'];
};

/** Completed jobs of one day. */
export type JobsCompletedDay = {
  __typename: 'JobsCompletedDay';
  /**
   * Text without a declared format here; days without an entry may have to be added by the client
   * if a chart needs a gapless row.
   */
  day: Scalars['String']['output'];
  count: Scalars['Int']['output'];
};

/** Invoice counts by state. */
export type InvoiceStats = {
  __typename: 'InvoiceStats';
  /**
   * A number of invoices. The sum of money for the same state is found under totalAmounts.
   */
  unsent: Scalars['Int']['output'];
  sent: Scalars['Int']['output'];
  paid: Scalars['Int']['output'];
  pending: Scalars['Int']['output'];
  disputed: Scalars['Int']['output'];
  overdue: Scalars['Int']['output'];
  unpaid: Scalars['Int']['output'];
  active: Scalars['Int']['output'];
  /**
   * Covers fewer states than the counts: there are no sums for sent and active, so those two
   * counts have no matching amount.
   */
  totalAmounts: InvoiceStatsTotalAmounts;
};

/** Invoice sums by state. */
export type InvoiceStatsTotalAmounts = {
  __typename: 'InvoiceStatsTotalAmounts';
  /**
   * Float sums next to Int counts of the same name, so totalAmounts.unsent and unsent are easy to
   * confuse; the compiler sees both as number.
   */
  unsent: Scalars['Float']['output'];
  unpaid: Scalars['Float']['output'];
  paid: Scalars['Float']['output'];
  overdue: Scalars['Float']['output'];
  disputed: Scalars['Float']['output'];
  pending: Scalars['Float']['output'];
};

export type QuoteStats = {
  __typename: 'QuoteStats';
  unsent: Scalars['Int']['output'];
  sent: Scalars['Int']['output'];
  /**
   * Has sums for the same two states as the counts, unlike the invoice statistics.
   */
  totalAmounts: QuoteStatsTotalAmounts;
};

export type QuoteStatsTotalAmounts = {
  __typename: 'QuoteStatsTotalAmounts';
  /**
   * A quote has only sent and unsent sums; there is no paid state to report here.
   */
  unsent: Scalars['Float']['output'];
  sent: Scalars['Float']['output'];
};

export type RecordStats = {
  __typename: 'RecordStats';
  total: Scalars['Int']['output'];
  /**
   * A part named separately from total; the number of sent records is not delivered as a field.
   */
  drafts: Scalars['Int']['output'];
  recordTypes: Array<RecordTypeStats>;
};

export type RecordTypeStats = {
  __typename: 'RecordTypeStats';
  /**
   * The key of the certificate type. Types without any record may be missing from the list, so
   * treat absence as no count.
   */
  recordType: Scalars['String']['output'];
  count: Scalars['Int']['output'];
};

/**
 * Cursor paging: first goes with after to move forwards, and last with before to move backwards.
 * To load the next 20, send first: 20 and after with the nextCursor of the previous page, as long
 * as hasNextPage is true.
 */
export type Paging = {
  first?: InputMaybe<Scalars['Int']['input']>;
  last?: InputMaybe<Scalars['Int']['input']>;
  before?: InputMaybe<Scalars['String']['input']>;
  after?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Both values are required, and the compiler accepts any number for them, including 0, negative or
 * fractional ones, so check them before sending.
 */
export type PageNumberPaging = {
  pageSize: Scalars['Int']['input'];
  page: Scalars['Int']['input'];
};

/**
 * Has the same two fields as TimeWindowInput and InputFilterBookingSlots. TypeScript treats the
 * three as interchangeable, but in GraphQL a variable must be declared with the exact input type
 * that the argument names.
 */
export type InputSlotShape = {
  startDateTime: Scalars['DateTime']['input'];
  endDateTime: Scalars['DateTime']['input'];
};

/**
 * Both ends are required, so a TimeWindow read from the API fits only after its null ends have
 * been ruled out.
 */
export type TimeWindowInput = {
  startDateTime: Scalars['DateTime']['input'];
  endDateTime: Scalars['DateTime']['input'];
};

/**
 * Bounds the slots that are asked for. The period is given in full moments, so include the zone or
 * offset when building them.
 */
export type InputFilterBookingSlots = {
  startDateTime: Scalars['DateTime']['input'];
  endDateTime: Scalars['DateTime']['input'];
};

/**
 * Uses dates as text, where JobFilter uses DateTime for similar bounds, so the same value cannot
 * serve both.
 */
export type CompletedJobsFilter = {
  /** yyyy-MM-dd. */
  before: Scalars['String']['input'];
  /** yyyy-MM-dd. */
  after: Scalars['String']['input'];
};

export type CalendarFilter = {
  dates: Array<Scalars['Date']['input']>;
};

/**
 * All parts are optional, so an empty filter compiles and restricts nothing by itself. The
 * Appointments operation exposes only four of them as variables.
 */
export type AppointmentFilter = {
  windowStartAfter?: InputMaybe<Scalars['DateTime']['input']>;
  windowStartBefore?: InputMaybe<Scalars['DateTime']['input']>;
  windowEndAfter?: InputMaybe<Scalars['DateTime']['input']>;
  windowEndBefore?: InputMaybe<Scalars['DateTime']['input']>;
  /**
   * False is a value to filter by and not the same as leaving the field out, so don't default an
   * unset switch to false.
   */
  complete?: InputMaybe<Scalars['Boolean']['input']>;
  booked?: InputMaybe<Scalars['Boolean']['input']>;
  jobType?: InputMaybe<Scalars['String']['input']>;
  partnerId?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * The start and the end of the window are bounded separately. Setting fulfillmentWindowStartAfter
 * and fulfillmentWindowEndBefore, as GetJobStats does, selects windows that lie within the period
 * and leaves out those that cross its edge.
 */
export type JobFilter = {
  fulfillmentWindowStartBefore?: InputMaybe<Scalars['DateTime']['input']>;
  fulfillmentWindowStartAfter?: InputMaybe<Scalars['DateTime']['input']>;
  fulfillmentWindowEndBefore?: InputMaybe<Scalars['DateTime']['input']>;
  fulfillmentWindowEndAfter?: InputMaybe<Scalars['DateTime']['input']>;
  /**
   * Filters by moments, while started below asks only whether there is such a moment. The same
   * pairing exists for completion.
   */
  startedBefore?: InputMaybe<Scalars['DateTime']['input']>;
  startedAfter?: InputMaybe<Scalars['DateTime']['input']>;
  completedBefore?: InputMaybe<Scalars['DateTime']['input']>;
  completedAfter?: InputMaybe<Scalars['DateTime']['input']>;
  /**
   * Only a lower bound exists for creation; there is no field for jobs created before a moment.
   */
  createdAtAfter?: InputMaybe<Scalars['DateTime']['input']>;
  booked?: InputMaybe<Scalars['Boolean']['input']>;
  started?: InputMaybe<Scalars['Boolean']['input']>;
  completed?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * A different question from booked, so a filter for any booked job should not set this one too.
   */
  autobooked?: InputMaybe<Scalars['Boolean']['input']>;
  autobookStale?: InputMaybe<Scalars['Boolean']['input']>;
  partnerId?: InputMaybe<Scalars['ID']['input']>;
  contactId?: InputMaybe<Scalars['ID']['input']>;
  addressId?: InputMaybe<Scalars['ID']['input']>;
  /**
   * For a single type; jobTypeIn takes several. Use one of them, as nothing here defines how both
   * together are combined.
   */
  jobType?: InputMaybe<Scalars['String']['input']>;
  jobTypeIn?: InputMaybe<Array<Scalars['String']['input']>>;
  /** Free search text. */
  q?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The period and the availability flag are all optional, and each can be set without the others.
 */
export type AvailabilityFilter = {
  startDateTime?: InputMaybe<Scalars['DateTime']['input']>;
  endDateTime?: InputMaybe<Scalars['DateTime']['input']>;
  isAvailable?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * The states are separate flags and not one enum, so nothing stops a caller from setting
 * contradictory ones such as paid and unpaid together.
 */
export type InvoiceFilter = {
  paid?: InputMaybe<Scalars['Boolean']['input']>;
  disputed?: InputMaybe<Scalars['Boolean']['input']>;
  unpaid?: InputMaybe<Scalars['Boolean']['input']>;
  overdue?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Invoices ask for unsent, quotes for sent and records for draft, so the sense of the flag is
   * reversed between quotes and the other two.
   */
  unsent?: InputMaybe<Scalars['Boolean']['input']>;
  partnerId?: InputMaybe<Scalars['ID']['input']>;
  contactId?: InputMaybe<Scalars['ID']['input']>;
  jobId?: InputMaybe<Scalars['ID']['input']>;
  /** Free search text. */
  q?: InputMaybe<Scalars['String']['input']>;
};

export type QuoteFilter = {
  /**
   * True selects sent quotes, false unsent ones, and leaving it out sets no condition on sending.
   */
  sent?: InputMaybe<Scalars['Boolean']['input']>;
  contactId?: InputMaybe<Scalars['ID']['input']>;
  jobId?: InputMaybe<Scalars['ID']['input']>;
  /** Free search text. */
  q?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Holds partner, job and dates, but no state flags, because the statistics already break the
 * result down by state.
 */
export type InvoiceStatsFilter = {
  partnerId?: InputMaybe<Scalars['ID']['input']>;
  jobId?: InputMaybe<Scalars['ID']['input']>;
  /**
   * Bounds on sending and on creation exist side by side, so choose the pair that fits the
   * question: an invoice can be created in one month and sent in the next.
   */
  sentAtBefore?: InputMaybe<Scalars['DateTime']['input']>;
  sentAtAfter?: InputMaybe<Scalars['DateTime']['input']>;
  createdAtBefore?: InputMaybe<Scalars['DateTime']['input']>;
  createdAtAfter?: InputMaybe<Scalars['DateTime']['input']>;
};

export type QuoteStatsFilter = {
  /**
   * The only restriction available; there are no date bounds for quote statistics.
   */
  jobId?: InputMaybe<Scalars['ID']['input']>;
};

export type NotificationsFilter = {
  /**
   * Both ends are optional DateTime values, so new notifications can be asked for by a lower bound
   * alone.
   */
  createdAtBefore?: InputMaybe<Scalars['DateTime']['input']>;
  createdAtAfter?: InputMaybe<Scalars['DateTime']['input']>;
};

export type RecordFilter = {
  /**
   * Selects by whether a record is still a draft; null and a missing value are not the same as
   * false.
   */
  draft?: InputMaybe<Scalars['Boolean']['input']>;
  recordType?: InputMaybe<Scalars['String']['input']>;
  contactId?: InputMaybe<Scalars['ID']['input']>;
  jobId?: InputMaybe<Scalars['ID']['input']>;
  /** Free search text. */
  q?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Date bounds apply to sending, so drafts, which have no sentAt, have nothing to be compared with.
 */
export type RecordStatsFilter = {
  sentAtBefore?: InputMaybe<Scalars['DateTime']['input']>;
  sentAtAfter?: InputMaybe<Scalars['DateTime']['input']>;
  recordType?: InputMaybe<Scalars['String']['input']>;
  jobId?: InputMaybe<Scalars['ID']['input']>;
};

export type UnavailableDatesFilter = {
  /** Filters all records that end before and including the given date */
  before?: InputMaybe<Scalars['String']['input']>;
  /** Filters all records that end after and including the given date */
  after?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Addresses a weekly entry by id and changes only its availability and its limit. The weekday and
 * the times cannot be altered with this input.
 */
export type DefaultAvailabilityUpdateInput = {
  id: Scalars['ID']['input'];
  isAvailable: Scalars['Boolean']['input'];
  maxJobsPerSlot?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Serves weekly and dated entries alike, which is why the window is optional. isAvailable is
 * required even if only the limit changes, so send the current value back.
 */
export type AvailabilityInput = {
  id: Scalars['ID']['input'];
  dateTimeWindow?: InputMaybe<TimeWindowInput>;
  isAvailable: Scalars['Boolean']['input'];
  maxJobsPerSlot?: InputMaybe<Scalars['Int']['input']>;
};

export type NearbyUnbookedAppointmentsInput = {
  /**
   * Ids typed as String in the schema, so the operation's variable has to be declared as a list of
   * String and not of ID.
   */
  appointmentIds: Array<Scalars['String']['input']>;
};

/**
 * The end is exclusive: from the 1st to the 4th blocks three days, the 1st, 2nd and 3rd. To block
 * a single day, endDate must be one day after startDate.
 */
export type NewUnavailableDateRange = {
  /** First unavailable day, yyyy-MM-dd. */
  startDate: Scalars['String']['input'];
  /** First available day again, yyyy-MM-dd. */
  endDate: Scalars['String']['input'];
  /**
   * Optional when sending, but never null when read back, so the server settles the value if it is
   * left out.
   */
  updateAutobookAvailability?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * There is no way to edit a range. To change one, remove its id and add a new range, which this
 * type lets you do in the same request.
 */
export type UnavailableDatesUpdates = {
  add?: InputMaybe<Array<NewUnavailableDateRange>>;
  /** Ids of ranges. */
  remove?: InputMaybe<Array<Scalars['ID']['input']>>;
};

/**
 * All four fields are required, so the form has to collect them before the request can be made.
 */
export type RegisterTradespersonInput = {
  emailAddress: Scalars['String']['input'];
  fullName: Scalars['String']['input'];
  companyName: Scalars['String']['input'];
  primaryTrade: Scalars['String']['input'];
};

/**
 * Each field is optional, so send only what changed. The person's name, company name and email
 * address are not part of it and cannot be changed this way.
 */
export type ProfileInput = {
  maxJobsPerSlot?: InputMaybe<Scalars['Int']['input']>;
  /**
   * In the same unit as maxTravelTime on Tradesperson, so a value in hours has to be converted:
   * one and a half hours is 90.
   */
  maxTravelTime?: InputMaybe<Scalars['Int']['input']>;
  bankAccountNumber?: InputMaybe<Scalars['String']['input']>;
  bankAccountName?: InputMaybe<Scalars['String']['input']>;
  bankSortCode?: InputMaybe<Scalars['String']['input']>;
  bankInstitutionName?: InputMaybe<Scalars['String']['input']>;
  companyLogoUrl?: InputMaybe<Scalars['String']['input']>;
  signatureUrl?: InputMaybe<Scalars['String']['input']>;
  taxEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Sent as a Float percentage beside the separate taxEnabled flag; changing one does not set the
   * other in this input.
   */
  taxPercentage?: InputMaybe<Scalars['Float']['input']>;
  taxRegistrationNumber?: InputMaybe<Scalars['String']['input']>;
};

export type Consent = {
  /** The id of the configuration's TERMS_AND_CONDITIONS or MARKETING. */
  id: Scalars['ID']['input'];
  /**
   * Has to agree with the id above it: the id picks the text, the type says which kind of consent
   * it is.
   */
  type: ConsentType;
  /** For the terms: device, the phone's model name. */
  extraData?: InputMaybe<Scalars['JSON']['input']>;
};

export type NotificationSettingsInput = {
  /**
   * The id of the settings entry and not its topic, so load the settings before changing one.
   */
  id: Scalars['ID']['input'];
  pushEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  emailEnabled?: InputMaybe<Scalars['Boolean']['input']>;
};

export type SkillsTrainerSkillInput = {
  name: Scalars['String']['input'];
  section: Scalars['String']['input'];
  /**
   * Optional, so a skill can be added without stating whether it is done, while the skill read
   * back always has a Boolean.
   */
  value?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Only the full name is required. Phone numbers and addresses are lists, so a customer can be
 * created with several of each at once.
 */
export type CreateCustomerInput = {
  fullName: Scalars['String']['input'];
  companyName?: InputMaybe<Scalars['String']['input']>;
  emailAddress?: InputMaybe<Scalars['String']['input']>;
  notes?: InputMaybe<Scalars['String']['input']>;
  phoneNumbers?: InputMaybe<Array<PhoneNumberInput>>;
  addresses?: InputMaybe<Array<AddressInput>>;
  originalSource?: InputMaybe<ContactOriginalSource>;
};

/**
 * Needs two ids, the customer's and that of its contact, because names and phone numbers belong to
 * the contact while notes belong to the customer. The full name has to be sent even if it is
 * unchanged.
 */
export type UpdateCustomerInput = {
  customerId: Scalars['ID']['input'];
  contactId: Scalars['ID']['input'];
  fullName: Scalars['String']['input'];
  emailAddress?: InputMaybe<Scalars['String']['input']>;
  companyName?: InputMaybe<Scalars['String']['input']>;
  notes?: InputMaybe<Scalars['String']['input']>;
  /**
   * Give existing entries back with their ids. An entry without an id reads as a new one, so
   * dropping the id on edit risks a duplicate.
   */
  phoneNumbers?: InputMaybe<Array<PhoneNumberInput>>;
  addresses?: InputMaybe<Array<AddressInput>>;
};

export type PhoneNumberInput = {
  /** Only for an existing entry. */
  id?: InputMaybe<Scalars['ID']['input']>;
  /** `mobile` or `landline`. */
  label: Scalars['String']['input'];
  /**
   * Text, so that a leading zero or plus sign is kept.
   */
  phoneNumber: Scalars['String']['input'];
};

/**
 * Has no country, although Address does, so a country shown for an address cannot be edited
 * through this input.
 */
export type AddressInput = {
  /** Only for an existing entry. */
  id?: InputMaybe<Scalars['ID']['input']>;
  line1?: InputMaybe<Scalars['String']['input']>;
  line2?: InputMaybe<Scalars['String']['input']>;
  town?: InputMaybe<Scalars['String']['input']>;
  postcode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * A flat form: person and address fields stand side by side and not in nested objects, so a
 * Contact or an Address cannot be passed in as it is.
 */
export type JobDetailsInput = {
  jobType?: InputMaybe<Scalars['String']['input']>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  town?: InputMaybe<Scalars['String']['input']>;
  line1?: InputMaybe<Scalars['String']['input']>;
  line2?: InputMaybe<Scalars['String']['input']>;
  postcode?: InputMaybe<Scalars['String']['input']>;
  emailAddress?: InputMaybe<Scalars['String']['input']>;
  /**
   * Mobile and landline are two fixed fields here, while customers take a list of labelled
   * numbers. Converting between the two forms means choosing by label.
   */
  mobileNumber?: InputMaybe<Scalars['String']['input']>;
  landlineNumber?: InputMaybe<Scalars['String']['input']>;
  /**
   * The id of a known contact, typed as String in this input but as ID in the record input.
   */
  contactId?: InputMaybe<Scalars['String']['input']>;
  addressId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * All answers are text, including the costs. Only totalCost, validCost and boilerMake can be read
 * back through CostsPreApproval, so the other answers cannot be restored from there.
 */
export type JobCostsPreApprovalInput = {
  policyCovered: Scalars['String']['input'];
  boilerRelated: Scalars['String']['input'];
  boilerMake: Scalars['String']['input'];
  validCost: Scalars['String']['input'];
  /**
   * Optional, unlike validCost, so a form may send it only where its question was asked.
   */
  validCost200?: InputMaybe<Scalars['String']['input']>;
  validCost300?: InputMaybe<Scalars['String']['input']>;
  totalCost: Scalars['String']['input'];
};

/**
 * The name can be given only at creation, because UpdateJobTypeInput has the duration alone.
 */
export type CreateJobTypeInput = {
  name: Scalars['String']['input'];
  duration: Scalars['Int']['input'];
};

export type UpdateJobTypeInput = {
  /**
   * In minutes, like the duration of the type; an hour and a quarter is 75.
   */
  duration: Scalars['Int']['input'];
};

export type UpdateJobDurationAndStartTimeInput = {
  /**
   * Required even when only the start changes, so send the current duration along with a new start
   * time.
   */
  duration: Scalars['Int']['input'];
  startLabel?: InputMaybe<Scalars['String']['input']>;
  /**
   * Independent of the label above it as far as the type goes; send both together so that the text
   * and the time keep agreeing.
   */
  startTime?: InputMaybe<Scalars['Time']['input']>;
};

/**
 * An id marks a line that exists already; without one the line is new. The price is per unit, so
 * amount 12.5 with quantity 4 makes 50 before tax and discount are considered.
 */
export type LineItemInput = {
  id?: InputMaybe<Scalars['ID']['input']>;
  description: Scalars['String']['input'];
  amount: Scalars['Float']['input'];
  quantity: Scalars['Int']['input'];
  taxPercentage?: InputMaybe<Scalars['Float']['input']>;
};

/**
 * Used for creating and for updating, so an edit screen must first load the required values or it
 * would overwrite them with blanks.
 */
export type InvoiceInput = {
  invoiceNumber: Scalars['String']['input'];
  amount: Scalars['Float']['input'];
  /**
   * Required, so send 0 for an invoice without any payment, as leaving it out does not compile.
   */
  paymentToDate: Scalars['Float']['input'];
  /**
   * Declared as String while the address ids below are ID. A variable used inside the operation
   * text would have to follow that difference.
   */
  contactId: Scalars['String']['input'];
  contactAddressId?: InputMaybe<Scalars['ID']['input']>;
  jobAddressId?: InputMaybe<Scalars['ID']['input']>;
  invoicedAt: Scalars['DateTime']['input'];
  paidAt?: InputMaybe<Scalars['DateTime']['input']>;
  /**
   * Can be set through the input as well as by markInvoiceAsSent, so take care to carry over an
   * existing value when editing.
   */
  sentAt?: InputMaybe<Scalars['DateTime']['input']>;
  /** yyyy-MM-dd. */
  dueDate: Scalars['String']['input'];
  /**
   * The full list of lines. It is required on update too, so include the unchanged lines with
   * their ids.
   */
  lineItems: Array<LineItemInput>;
  jobId?: InputMaybe<Scalars['String']['input']>;
  /** `fixed` or `percent`. */
  discountType?: InputMaybe<Scalars['String']['input']>;
  discountAmount?: InputMaybe<Scalars['Float']['input']>;
  additionalComment?: InputMaybe<Scalars['String']['input']>;
  /**
   * Links the invoice to a quote. The quote's own type has no field pointing back to an invoice.
   */
  quoteId?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * Compared with InvoiceInput it lacks the amount, the payment and the due date, so the sum of a
 * quote rests on its line items and discount.
 */
export type QuoteInput = {
  quoteNumber: Scalars['String']['input'];
  contactId: Scalars['String']['input'];
  contactAddressId?: InputMaybe<Scalars['ID']['input']>;
  jobAddressId?: InputMaybe<Scalars['ID']['input']>;
  /**
   * Must be a DateTime when sent, although it is read back as a String.
   */
  quotedAt: Scalars['DateTime']['input'];
  sentAt?: InputMaybe<Scalars['DateTime']['input']>;
  lineItems: Array<LineItemInput>;
  jobId?: InputMaybe<Scalars['String']['input']>;
  /** `fixed` or `percent`. */
  discountType?: InputMaybe<Scalars['String']['input']>;
  discountAmount?: InputMaybe<Scalars['Float']['input']>;
  additionalComment?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Only the type, the check date and the report are required, so a draft can be saved before the
 * contact or the receiver is known.
 */
export type RecordInput = {
  recordType: Scalars['String']['input'];
  dateOfCheck: Scalars['String']['input'];
  dateOfNextCheck?: InputMaybe<Scalars['String']['input']>;
  dateOfReminder?: InputMaybe<Scalars['String']['input']>;
  detailsOfWorkDone?: InputMaybe<Scalars['String']['input']>;
  detailsOfWorkRequired?: InputMaybe<Scalars['String']['input']>;
  contactId?: InputMaybe<Scalars['ID']['input']>;
  contactAddressId?: InputMaybe<Scalars['ID']['input']>;
  jobAddressId?: InputMaybe<Scalars['ID']['input']>;
  receiverName?: InputMaybe<Scalars['String']['input']>;
  receiverType?: InputMaybe<RecordReceiverType>;
  /**
   * The address obtained from a signature upload and not image data, so the upload has to finish
   * before this input is sent.
   */
  receiverSignatureUrl?: InputMaybe<Scalars['String']['input']>;
  receiverSignatureDate?: InputMaybe<Scalars['String']['input']>;
  /**
   * Sent as a whole with each save. Unlike job sheets, records have no operation here that stores
   * a single section.
   */
  report: Scalars['JSON']['input'];
  /**
   * Ties the report to the definition it was filled in with; keep it with the report, since field
   * names are only meaningful against that definition.
   */
  definitionId?: InputMaybe<Scalars['ID']['input']>;
  jobId?: InputMaybe<Scalars['ID']['input']>;
  jobReferenceId?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * The id is meaningful only with the type beside it, because invoices, quotes and records are all
 * addressed by the same field.
 */
export type AttachmentsPdfInput = {
  type: AttachmentType;
  attachmentId: Scalars['String']['input'];
  /** True for the document that the sending started from. */
  defaultAttachment?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Takes the entries in a wrapper object, so the array has to be nested under attachments.
 */
export type GenerateAttachmentsPdfInput = {
  attachments: Array<AttachmentsPdfInput>;
};

/**
 * Recipients are contacts and not addresses, so a contact needs an email address on file for this
 * to be of use. The body is required while the subject may be left out.
 */
export type EmailAttachmentsInput = {
  attachments: Array<AttachmentsPdfInput>;
  /** Ids of the contacts to send to. */
  contactList: Array<Scalars['String']['input']>;
  emailSubject?: InputMaybe<Scalars['String']['input']>;
  emailBody: Scalars['String']['input'];
};

/**
 * Uses the key, since no entry exists yet. Both flags are optional, so an activity can be recorded
 * as merely asked.
 */
export type RecordFeedbackActivityMutationArg = {
  key: Scalars['String']['input'];
  complete?: InputMaybe<Scalars['Boolean']['input']>;
  feedbackGiven?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * The id selects the entry and is required, whereas the key is optional here, which is the reverse
 * of recording.
 */
export type UpdateFeedbackActivityMutationArg = {
  id: Scalars['ID']['input'];
  key?: InputMaybe<Scalars['String']['input']>;
  complete?: InputMaybe<Scalars['Boolean']['input']>;
  feedbackGiven?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Flattens the fields of AvailabilityFilter into variables, so a caller passes them directly and
 * not inside a filter object.
 */
export type AvailabilityVariables = Exact<{
  startDateTime?: InputMaybe<Scalars['DateTime']['input']>;
  endDateTime?: InputMaybe<Scalars['DateTime']['input']>;
  isAvailable?: InputMaybe<Scalars['Boolean']['input']>;
}>;


/**
 * Both tradesperson and the fields below it are optional and nullable, so read them with optional
 * chaining. Only the ids and limits are selected here; whether an entry is available is not part
 * of this result.
 */
export type Availability = { tradesperson?: { __typename: 'Tradesperson', id: string, availabilities?: Array<
      | { __typename: 'CustomAvailabilityItem', id: string, maxJobsPerSlot?: number | null }
      | { __typename: 'DefaultAvailabilityItem', id: string, maxJobsPerSlot?: number | null }
    > | null } | null };

/**
 * Admits only an empty object, so passing a filter by mistake is a compile error and not a
 * silently ignored variable.
 */
export type DefaultAvailabilitiesVariables = Exact<{ [key: string]: never; }>;


/**
 * Selects all that a weekly editor needs except the type field. Each id is what
 * DefaultAvailabilityUpdateInput expects.
 */
export type DefaultAvailabilities = { tradesperson?: { __typename: 'Tradesperson', id: string, defaultAvailability?: Array<{ __typename: 'DefaultAvailabilityItem', id: string, startTime: string, endTime: string, isAvailable: boolean, maxJobsPerSlot?: number | null, weekday: Weekday }> | null } | null };

/**
 * A list variable also accepts a single item, because GraphQL turns one value into a list of one.
 * Code that reads the variable back has to handle both forms.
 */
export type SetDefaultAvailabilitiesVariables = Exact<{
  updates: Array<DefaultAvailabilityUpdateInput> | DefaultAvailabilityUpdateInput;
}>;


/**
 * Selects the same fields of each entry as DefaultAvailabilities, so a changed entry is complete
 * for that screen when merged by id.
 */
export type SetDefaultAvailabilities = { setDefaultAvailability?: { __typename: 'DefaultAvailabilityMutationResult', changedSlots: Array<{ __typename: 'DefaultAvailabilityItem', id: string, startTime: string, endTime: string, isAvailable: boolean, weekday: Weekday, maxJobsPerSlot?: number | null }> } | null };

/**
 * One date or several can be passed. The result has one entry per returned day, so match days by
 * date and not by position.
 */
export type AvailabilitiesVariables = Exact<{
  days: Array<Scalars['Date']['input']> | Scalars['Date']['input'];
}>;


/**
 * Each member of the availability union has its own fields: dateTimeWindow on dated entries,
 * weekday and times on weekly ones. Comparing __typename narrows the union so that the compiler
 * allows them.
 */
export type Availabilities = { tradesperson?: { __typename: 'Tradesperson', id: string, calendar?: Array<{ __typename: 'CalendarDay', id: string, date: string, appointments?: Array<{ __typename: 'Appointment', id: string, windowStart?: string | null, windowEnd?: string | null }> | null, availability?: Array<
        | { __typename: 'CustomAvailabilityItem', id: string, isAvailable: boolean, maxJobsPerSlot?: number | null, dateTimeWindow: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } }
        | { __typename: 'DefaultAvailabilityItem', startTime: string, endTime: string, weekday: Weekday, id: string, isAvailable: boolean, maxJobsPerSlot?: number | null }
      > | null }> | null } | null };

/**
 * The plural name belongs to the operation; the field it calls is setAvailability.
 */
export type SetAvailabilitiesVariables = Exact<{
  updates: Array<AvailabilityInput> | AvailabilityInput;
}>;


/**
 * Selects type, which Availabilities does not, and omits weekday from weekly entries, which
 * Availabilities does select. Values written here are thus not a complete replacement for that
 * query's result.
 */
export type SetAvailabilities = { setAvailability?: { __typename: 'AvailabilityMutationResult', changedDays: Array<{ __typename: 'CalendarDay', id: string, date: string, availability?: Array<
        | { __typename: 'CustomAvailabilityItem', id: string, type: AvailabilityType, maxJobsPerSlot?: number | null, isAvailable: boolean, dateTimeWindow: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } }
        | { __typename: 'DefaultAvailabilityItem', startTime: string, endTime: string, id: string, type: AvailabilityType, maxJobsPerSlot?: number | null, isAvailable: boolean }
      > | null }> } | null };

/**
 * Needs the id of the engineer's link to the partner, not the partner's own id; the two sit side
 * by side as id and partnerId in PartnerFragment.
 */
export type UnavailableDatesVariables = Exact<{
  tpPartnerId: Scalars['ID']['input'];
  after: Scalars['String']['input'];
}>;


/**
 * Passes three nullable steps before the ranges: tradesperson, partner and unavailableDates. Null
 * at the partner step is not the same as a partner without ranges.
 */
export type UnavailableDates = { tradesperson?: { __typename: 'Tradesperson', id: string, partner?: { __typename: 'TradespersonPartner', id: string, unavailableDates?: Array<{ __typename: 'UnavailableDateRange', id: string, status: string, createdAt: string, startDate: string, endDate: string, updateAutobookAvailability: boolean }> | null } | null } | null };

/**
 * Takes both lists in updates. Either may be left out, so a request that only removes ranges is
 * possible.
 */
export type UpdateUnavailableDatesVariables = Exact<{
  partnerId: Scalars['ID']['input'];
  updates: UnavailableDatesUpdates;
}>;


/**
 * Leaves out the status and createdAt that UnavailableDates selects, so a range first seen in this
 * answer is not complete for that query's shape.
 */
export type UpdateUnavailableDates = { updateUnavailableDates?: { __typename: 'UpdateUnavailableDatesMutationResult', tradespersonPartner?: { __typename: 'TradespersonPartner', id: string, unavailableDates?: Array<{ __typename: 'UnavailableDateRange', id: string, startDate: string, endDate: string, updateAutobookAvailability: boolean }> | null } | null } | null };

/**
 * Takes the days as dates; the operation is the lighter of two, as it does not load the jobs.
 */
export type CalendarVariables = Exact<{
  days: Array<Scalars['Date']['input']> | Scalars['Date']['input'];
}>;


/**
 * Gives each appointment's jobId without the job, which is enough to link to it. CalendarWithJob
 * is the variant that adds the planned start.
 */
export type Calendar = { tradesperson?: { __typename: 'Tradesperson', id: string, calendar?: Array<{ __typename: 'CalendarDay', id: string, date: string, appointments?: Array<{ __typename: 'Appointment', id: string, jobId: string, windowStart?: string | null, windowEnd?: string | null }> | null }> | null } | null };

export type CalendarWithJobVariables = Exact<{
  days: Array<Scalars['Date']['input']> | Scalars['Date']['input'];
}>;


/**
 * Adds the job's start time and label to what Calendar selects. The job is nullable, so fall back
 * to the appointment's window when it is missing.
 */
export type CalendarWithJob = { tradesperson?: { __typename: 'Tradesperson', id: string, calendar?: Array<{ __typename: 'CalendarDay', id: string, date: string, appointments?: Array<{ __typename: 'Appointment', id: string, jobId: string, windowStart?: string | null, windowEnd?: string | null, job?: { __typename: 'Job', id: string, startTime?: string | null, startLabel?: string | null } | null }> | null }> | null } | null };

/**
 * Both bounds are optional variables, so a call without them compiles and asks for no particular
 * period.
 */
export type CalendarJobsVariables = Exact<{
  after?: InputMaybe<Scalars['DateTime']['input']>;
  before?: InputMaybe<Scalars['DateTime']['input']>;
}>;


/**
 * Reads the older jobs connection without pageInfo, so further pages cannot be requested from this
 * result. Null edges and null nodes both have to be skipped.
 */
export type CalendarJobs = { tradesperson?: { __typename: 'Tradesperson', id: string, jobs?: { __typename: 'JobConnection', edges?: Array<{ __typename: 'JobEdge', node?: { __typename: 'Job', id: string, startedAt?: string | null, completedAt?: string | null, fulfillmentWindow?: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } | null } | null } | null> | null } | null } | null };

/**
 * Holds the day in two forms, as a date for the calendar and as moments for its start and end. All
 * three must describe the same day in the same time zone, or the lists in the result will
 * disagree.
 */
export type JobIdsForDayVariables = Exact<{
  day: Scalars['Date']['input'];
  startOfDayISOStr: Scalars['DateTime']['input'];
  endOfDayISOStr: Scalars['DateTime']['input'];
}>;


/**
 * Joins three lists: uncompletedPastJobs and completedJobs are aliases for the jobs field, and
 * calendar supplies the day's appointments. The shape does not keep a job from being in more than
 * one, so compare a job's id with an appointment's jobId when merging.
 */
export type JobIdsForDay = { tradesperson?: { __typename: 'Tradesperson', id: string, uncompletedPastJobs?: { __typename: 'JobConnection', totalCount: number, edges?: Array<{ __typename: 'JobEdge', node?: { __typename: 'Job', id: string, completedAt?: string | null, fulfillmentWindow?: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } | null } | null } | null> | null } | null, completedJobs?: { __typename: 'JobConnection', totalCount: number, edges?: Array<{ __typename: 'JobEdge', node?: { __typename: 'Job', id: string, completedAt?: string | null, fulfillmentWindow?: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } | null } | null } | null> | null } | null, calendar?: Array<{ __typename: 'CalendarDay', id: string, appointments?: Array<{ __typename: 'Appointment', id: string, windowStart?: string | null, windowEnd?: string | null, jobId: string }> | null }> | null } | null };

/**
 * Only the date is needed, because this variant reads the calendar and no job lists.
 */
export type FutureJobIdsForDayVariables = Exact<{
  day: Scalars['Date']['input'];
}>;


/**
 * The calendar part of JobIdsForDay on its own. Appointment ids and job ids stand side by side, so
 * take care to collect jobId when job ids are wanted.
 */
export type FutureJobIdsForDay = { tradesperson?: { __typename: 'Tradesperson', id: string, calendar?: Array<{ __typename: 'CalendarDay', id: string, appointments?: Array<{ __typename: 'Appointment', id: string, windowStart?: string | null, windowEnd?: string | null, jobId: string }> | null }> | null } | null };

/**
 * Full moments and not a date. The end should lie at the end of the same local day, otherwise late
 * completions are left out or those of the next day get in.
 */
export type CompletedJobIdsForDayVariables = Exact<{
  startOfDayISOStr: Scalars['DateTime']['input'];
  endOfDayISOStr: Scalars['DateTime']['input'];
}>;


/**
 * completedJobs is an alias here and holds a JobConnection. The CompletedJobs operation has the
 * same property name with an array of daily counts.
 */
export type CompletedJobIdsForDay = { tradesperson?: { __typename: 'Tradesperson', id: string, completedJobs?: { __typename: 'JobConnection', totalCount: number, edges?: Array<{ __typename: 'JobEdge', node?: { __typename: 'Job', id: string, completedAt?: string | null, fulfillmentWindow?: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } | null } | null } | null> | null } | null } | null };

/**
 * Offers four filters and the order as separate variables; paging is not among them.
 */
export type AppointmentsVariables = Exact<{
  booked?: InputMaybe<Scalars['Boolean']['input']>;
  complete?: InputMaybe<Scalars['Boolean']['input']>;
  jobType?: InputMaybe<Scalars['String']['input']>;
  partnerId?: InputMaybe<Scalars['ID']['input']>;
  orderBy?: InputMaybe<AppointmentOrderBy>;
}>;


/**
 * Brings both autobooking flags for each appointment, so a selection screen can tell what may be
 * chosen from what has been chosen already. The job itself is given only by id.
 */
export type Appointments = { tradesperson?: { __typename: 'Tradesperson', id: string, appointments?: { __typename: 'AppointmentConnection', edges?: Array<{ __typename: 'AppointmentEdge', node?: { __typename: 'Appointment', id: string, canBeAutobooked?: boolean | null, setForAutobooking?: boolean | null, setForAutobookingAt?: string | null, windowStart?: string | null, windowEnd?: string | null, jobType?: string | null, jobTypeGroup?: string | null, jobId: string, partner?: { __typename: 'Partner', id?: string | null } | null } | null } | null> | null } | null } | null };

/**
 * The variable is called nearTo, while the input field it fills is appointmentIds.
 */
export type NearbyUnbookedAppointmentsVariables = Exact<{
  nearTo: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


/**
 * Returns a plain array, so there are no edges to unwrap. The details of each job need a further
 * request by jobId.
 */
export type NearbyUnbookedAppointments = { tradesperson?: { __typename: 'Tradesperson', id: string, nearbyUnbookedAppointments?: Array<{ __typename: 'Appointment', id: string, windowStart?: string | null, windowEnd?: string | null, jobId: string }> | null } | null };

/**
 * A job id goes in and an appointment id comes out, which ScheduleAppointment then takes.
 */
export type UnbookedAppointmentVariables = Exact<{
  jobId: Scalars['ID']['input'];
}>;


/**
 * Null can mean that nothing is waiting to be booked, so a booking screen needs another path, such
 * as the job's existing appointment.
 */
export type UnbookedAppointment = { unbookedAppointment?: { __typename: 'Appointment', id: string, jobId: string, showNotifyCustomerPromptOnManualBooking?: boolean | null } | null };

/**
 * For cases where the appointment's id is known already, such as a change of an existing booking.
 */
export type AppointmentDetailsVariables = Exact<{
  appointmentId: Scalars['ID']['input'];
}>;


/**
 * Selects the same fields as UnbookedAppointment under the key appointment, so one screen can
 * treat either answer alike.
 */
export type AppointmentDetails = { appointment?: { __typename: 'Appointment', id: string, jobId: string, showNotifyCustomerPromptOnManualBooking?: boolean | null } | null };

/**
 * The slot is an object with both ends and must be built from a concrete day, not from the clock
 * times of the configuration alone.
 */
export type AppointmentSlotRatingVariables = Exact<{
  appointmentId: Scalars['ID']['input'];
  slot: InputSlotShape;
}>;


/**
 * Only the number is selected. A caller that needs the label 'eco' or 'busy' has to use
 * BookingDay, which asks for both.
 */
export type AppointmentSlotRating = { appointmentSlotRating?: { __typename: 'Rating', score: number } | null };

/**
 * Combines one date with three slots of that date. The compiler cannot check that the slots belong
 * to the day, so build all four from the same value.
 */
export type BookingDayVariables = Exact<{
  day: Scalars['Date']['input'];
  appointmentId: Scalars['ID']['input'];
  morningSlot: InputSlotShape;
  afternoonSlot: InputSlotShape;
  eveningSlot: InputSlotShape;
}>;


/**
 * MorningSlot, AfternoonSlot and EveningSlot are aliases for three calls of appointmentSlotRating
 * and start with capitals. They stand beside tradesperson and not inside it, and each can be null
 * by itself.
 */
export type BookingDay = { tradesperson?: { __typename: 'Tradesperson', id: string, calendar?: Array<{ __typename: 'CalendarDay', id: string, date: string, appointments?: Array<{ __typename: 'Appointment', id: string, jobId: string, windowStart?: string | null, windowEnd?: string | null }> | null }> | null } | null, MorningSlot?: { __typename: 'Rating', score: number, rating?: SlotRating | null } | null, AfternoonSlot?: { __typename: 'Rating', score: number, rating?: SlotRating | null } | null, EveningSlot?: { __typename: 'Rating', score: number, rating?: SlotRating | null } | null };

/**
 * Requires bookingCommsEnabled although the schema leaves it optional, so no caller can forget to
 * decide whether the customer is told. The two times are String, in contrast to the DateTime slots
 * of the rating operations.
 */
export type ScheduleAppointmentVariables = Exact<{
  appointmentId: Scalars['ID']['input'];
  contactId: Scalars['ID']['input'];
  startDateTime: Scalars['String']['input'];
  endDateTime: Scalars['String']['input'];
  bookingCommsEnabled: Scalars['Boolean']['input'];
}>;


/**
 * Brings back the new window in three places: on the appointment, on its job and on the changed
 * days. Together they let a normalised cache update the job screen and the calendar without
 * another query.
 */
export type ScheduleAppointment = { scheduleAppointment?: { __typename: 'ScheduleAppointmentResult', appointment: { __typename: 'Appointment', id: string, windowStart?: string | null, windowEnd?: string | null, job?: { __typename: 'Job', id: string, completedAt?: string | null, bookedBy?: string | null, fulfillmentWindow?: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } | null } | null }, changedDays: Array<{ __typename: 'CalendarDay', id: string, appointments?: Array<{ __typename: 'Appointment', id: string, windowStart?: string | null, windowEnd?: string | null }> | null }> } | null };

export type CancelAppointmentVariables = Exact<{
  appointmentId: Scalars['ID']['input'];
}>;


/**
 * Also resets bookedBy and bookedAt on the cached job by selecting them, but gives no calendar
 * days. Lists held per day have to be updated separately.
 */
export type CancelAppointment = { cancelAppointment?: { __typename: 'CancelAppointmentResult', appointment: { __typename: 'Appointment', id: string, windowStart?: string | null, windowEnd?: string | null, job?: { __typename: 'Job', id: string, bookedBy?: string | null, bookedAt?: string | null, fulfillmentWindow?: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } | null } | null } } | null };

/**
 * Accepts one id or several; read the answer's two lists to see what became of each.
 */
export type SetAppointmentsForAutobookingVariables = Exact<{
  appointmentIds: Array<Scalars['ID']['input']> | Scalars['ID']['input'];
}>;


/**
 * Selects the same fields in both lists, so the cached flags are refreshed for failed appointments
 * too and show their real state.
 */
export type SetAppointmentsForAutobooking = { setAppointmentsForAutobooking?: { __typename: 'SetAutobookingMutationResult', changedAppointments: Array<{ __typename: 'Appointment', id: string, setForAutobooking?: boolean | null, setForAutobookingAt?: string | null, canBeAutobooked?: boolean | null }>, failedAppointments: Array<{ __typename: 'Appointment', id: string, setForAutobooking?: boolean | null, setForAutobookingAt?: string | null, canBeAutobooked?: boolean | null }> } | null };

/**
 * The contact part shared by the customer, invoice and quote shapes. Phone numbers come without
 * the originally typed text, which the job shapes select.
 */
export type ContactFragment = { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> };

/**
 * Contains everything an edit form needs, including the ids of the customer, the contact, the
 * phone numbers and the addresses, which the update has to send back.
 */
export type CustomerQueryFragment = { __typename: 'Customer', id: string, notes: string, customerAddresses: Array<{ __typename: 'CustomerAddress', id: string, address: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, country?: string | null } }>, contact: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } };

/**
 * Selects the same fields as CustomerQueryFragment, so the result of a mutation is complete for
 * the queries. Extend both together, or a saved customer will lack the new field.
 */
export type CustomerMutationFragment = { __typename: 'Customer', id: string, notes: string, customerAddresses: Array<{ __typename: 'CustomerAddress', id: string, address: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, country?: string | null } }>, contact: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } };

/**
 * Without variables there is no paging or search on the server for this list; narrowing it down is
 * left to the client.
 */
export type TradespersonCustomersVariables = Exact<{ [key: string]: never; }>;


/**
 * Loads customers with all their addresses and phone numbers in one answer, so the size grows with
 * the number of customers.
 */
export type TradespersonCustomers = { tradesperson?: { __typename: 'Tradesperson', id: string, customers?: Array<{ __typename: 'Customer', id: string, notes: string, customerAddresses: Array<{ __typename: 'CustomerAddress', id: string, address: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, country?: string | null } }>, contact: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } }> | null } | null };

/**
 * The customer's id and not that of its contact; both are at hand in CustomerQueryFragment and
 * both are strings.
 */
export type TradespersonCustomerVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Two nullable steps lead to the customer, so an unknown id and a missing session can look alike
 * in the data.
 */
export type TradespersonCustomer = { tradesperson?: { __typename: 'Tradesperson', id: string, customer?: { __typename: 'Customer', id: string, notes: string, customerAddresses: Array<{ __typename: 'CustomerAddress', id: string, address: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, country?: string | null } }>, contact: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } } | null } | null };

/**
 * Leaves the input optional as the schema does, so check on the calling side that it is filled.
 */
export type CreateCustomerVariables = Exact<{
  input?: InputMaybe<CreateCustomerInput>;
}>;


/**
 * Uses the same customer shape as the list, but a new customer is not added to a cached list by
 * itself, since the answer holds only the customer.
 */
export type CreateCustomer = { createCustomer?: { __typename: 'Customer', id: string, notes: string, customerAddresses: Array<{ __typename: 'CustomerAddress', id: string, address: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, country?: string | null } }>, contact: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } } | null };

/**
 * Meant for several customers at once; one input object is also accepted and becomes a list of
 * one.
 */
export type CreateCustomersVariables = Exact<{
  input: Array<CreateCustomerInput> | CreateCustomerInput;
}>;


/**
 * Selects the contact without customerId, unlike CreateCustomer. Use the id of the outer customer
 * if that link is needed.
 */
export type CreateCustomers = { createCustomers?: Array<{ __typename: 'Customer', id: string, notes: string, contact: { __typename: 'Contact', id: string, fullName: string, emailAddress?: string | null, companyName?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> }, customerAddresses: Array<{ __typename: 'CustomerAddress', id: string, address: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, country?: string | null } }> }> | null };

/**
 * One input carries both ids and all values, so it can be built from a loaded
 * CustomerQueryFragment.
 */
export type UpdateCustomerVariables = Exact<{
  input: UpdateCustomerInput;
}>;


/**
 * Returns the ids that new phone numbers and addresses were given, which the next edit must send
 * back.
 */
export type UpdateCustomer = { updateCustomer?: { __typename: 'Customer', id: string, notes: string, customerAddresses: Array<{ __typename: 'CustomerAddress', id: string, address: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, country?: string | null } }>, contact: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } } | null };

export type DeleteCustomerVariables = Exact<{
  customerId: Scalars['ID']['input'];
}>;


/**
 * Neither the field nor the id can be null, so the id can be read directly once the request has
 * succeeded.
 */
export type DeleteCustomer = { deleteCustomer: { __typename: 'DeleteCustomerMutationResult', customerId: string } };

export type GetFeedbackVariables = Exact<{ [key: string]: never; }>;


/**
 * Includes pausedList, which the three feedback mutations below do not select. That list is
 * refreshed only by this query.
 */
export type GetFeedback = { tradesperson?: { __typename: 'Tradesperson', id: string, feedback?: { __typename: 'Feedback', id: string, blocked: boolean, pausedList: Array<string>, activity?: Array<{ __typename: 'FeedbackActivity', id: string, key: string, requestFeedback: boolean, delay?: boolean | null, completedAt?: string | null, feedbackGiven?: boolean | null }> | null } | null } | null };

/**
 * Each entry needs just a key. One entry or a list is accepted.
 */
export type RecordFeedbackActivityVariables = Exact<{
  feedback: Array<RecordFeedbackActivityMutationArg> | RecordFeedbackActivityMutationArg;
}>;


/**
 * Returns the activity list as a whole with the new entry's id in it, so later updates can find
 * the entry by its key.
 */
export type RecordFeedbackActivity = { recordFeedbackActivity?: { __typename: 'RecordFeedbackActivityMutationResult', feedback: { __typename: 'Feedback', id: string, blocked: boolean, activity?: Array<{ __typename: 'FeedbackActivity', id: string, key: string, requestFeedback: boolean, delay?: boolean | null, completedAt?: string | null, feedbackGiven?: boolean | null }> | null } } | null };

/**
 * Entries without an id don't compile, so an activity has to be in the loaded list before it can
 * be changed.
 */
export type UpdateFeedbackActivityVariables = Exact<{
  feedback: Array<UpdateFeedbackActivityMutationArg> | UpdateFeedbackActivityMutationArg;
}>;


/**
 * Differs from RecordFeedbackActivity only in the outer key and the result's __typename, so the
 * inner feedback can go through one handler.
 */
export type UpdateFeedbackActivity = { updateFeedbackActivity?: { __typename: 'UpdateFeedbackActivityMutationResult', feedback: { __typename: 'Feedback', id: string, blocked: boolean, activity?: Array<{ __typename: 'FeedbackActivity', id: string, key: string, requestFeedback: boolean, delay?: boolean | null, completedAt?: string | null, feedbackGiven?: boolean | null }> | null } } | null };

/**
 * Takes entry ids as String. Sending keys would compile as well, so take care which of the two is
 * passed.
 */
export type RemoveFeedbackActivityVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


/**
 * The returned list no longer needs patching by hand: it replaces the cached activity of the
 * Feedback with the same id.
 */
export type RemoveFeedbackActivity = { removeFeedbackActivity?: { __typename: 'RemoveFeedbackActivityMutationResult', feedback: { __typename: 'Feedback', id: string, blocked: boolean, activity?: Array<{ __typename: 'FeedbackActivity', id: string, key: string, requestFeedback: boolean, delay?: boolean | null, completedAt?: string | null, feedbackGiven?: boolean | null }> | null } } | null };

export type SkillsTrainerVariables = Exact<{ [key: string]: never; }>;


/**
 * Neither sections nor skills have an id, so use their names as keys. With Apollo's default keys
 * they are stored as part of the query's own result.
 */
export type SkillsTrainer = { skillsTrainer?: Array<{ __typename: 'SkillsTrainerSection', section: string, skills?: Array<{ __typename: 'SkillsTrainerSkill', name: string, value: boolean }> | null }> | null };

/**
 * The section is sent as text and must be spelled as in the loaded list for the skill to appear
 * under it.
 */
export type CreateNewSkillsTrainerSkillVariables = Exact<{
  input: SkillsTrainerSkillInput;
}>;


/**
 * Without id or section in the answer, a cached SkillsTrainer list is not changed by it and has to
 * be updated or fetched again.
 */
export type CreateNewSkillsTrainerSkill = { createNewSkillsTrainerSkill?: { __typename: 'SkillsTrainerSkill', name: string, value: boolean } | null };

/**
 * What a list entry shows. It leaves out paymentToDate, quoteId and the disputes, and has only
 * town and postcode of the addresses, so it cannot fill an edit form.
 */
export type InvoiceCardInvoiceFragment = { __typename: 'Invoice', id: string, invoiceNumber?: string | null, amount?: number | null, status?: string | null, jobId?: string | null, paidAt?: string | null, sentAt?: string | null, dueDate?: string | null, jobReferenceId?: string | null, invoicedAt?: string | null, disputedAt?: string | null, isOverdue?: boolean | null, isPrivateInvoice?: boolean | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null };

/**
 * What a form needs to save again: the values of InvoiceInput, with contact and addresses reduced
 * mostly to ids. It has no total, status or tags.
 */
export type InvoiceFragment = { __typename: 'Invoice', id: string, invoiceNumber?: string | null, amount?: number | null, paymentToDate?: number | null, invoicedAt?: string | null, dueDate?: string | null, jobId?: string | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, quoteId?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string } | null, contactAddress?: { __typename: 'Address', id: string } | null, jobAddress?: { __typename: 'Address', id: string } | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null };

/**
 * orderBy and groupBy are free text here, and the filter variable is called filters, in the
 * plural, although the schema's argument is filter.
 */
export type InvoicesVariables = Exact<{
  orderBy?: InputMaybe<Scalars['String']['input']>;
  groupBy?: InputMaybe<Scalars['String']['input']>;
  filters?: InputMaybe<InvoiceFilter>;
  paging?: InputMaybe<Paging>;
}>;


/**
 * Pages by cursor: pass the nextCursor from this result as after to get the following page. Each
 * entry has the fields of InvoiceCardInvoiceFragment.
 */
export type Invoices = { tradesperson?: { __typename: 'Tradesperson', id: string, invoices?: { __typename: 'InvoiceConnection', edges?: Array<{ __typename: 'InvoiceEdge', node?: { __typename: 'Invoice', id: string, invoiceNumber?: string | null, amount?: number | null, status?: string | null, jobId?: string | null, paidAt?: string | null, sentAt?: string | null, dueDate?: string | null, jobReferenceId?: string | null, invoicedAt?: string | null, disputedAt?: string | null, isOverdue?: boolean | null, isPrivateInvoice?: boolean | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null } | null } | null> | null, pageInfo: { __typename: 'PageInfo', hasNextPage?: boolean | null, nextCursor?: string | null } } | null } | null };

/**
 * Only paging is required. The order and the grouping take enum members, so values kept from the
 * older query need converting.
 */
export type GetInvoicesV2Variables = Exact<{
  orderBy?: InputMaybe<InvoiceOrderBy>;
  groupBy?: InputMaybe<InvoiceGroupBy>;
  filters?: InputMaybe<InvoiceFilter>;
  paging: PageNumberPaging;
}>;


/**
 * Has the same invoice fields as the older list but in a flat results array, so entries can be
 * mapped without null checks on each one.
 */
export type GetInvoicesV2 = { tradesperson?: { __typename: 'Tradesperson', id: string, invoicesV2?: { __typename: 'InvoicesV2Connection', count?: number | null, results: Array<{ __typename: 'Invoice', id: string, invoiceNumber?: string | null, amount?: number | null, status?: string | null, jobId?: string | null, paidAt?: string | null, sentAt?: string | null, dueDate?: string | null, jobReferenceId?: string | null, invoicedAt?: string | null, disputedAt?: string | null, isOverdue?: boolean | null, isPrivateInvoice?: boolean | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null }> } | null } | null };

/**
 * The invoice's own id and not its number; the number is a separate text that users see.
 */
export type GetInvoiceVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * The most complete invoice shape: beyond the card fields it has the amount paid, the quote and
 * partner ids and the ids of the disputes. Addresses are reduced to ids, so their text comes from
 * elsewhere.
 */
export type GetInvoice = { tradesperson?: { __typename: 'Tradesperson', id: string, invoice?: { __typename: 'Invoice', dueDate?: string | null, id: string, status?: string | null, amount?: number | null, paymentToDate?: number | null, jobId?: string | null, partnerId?: string | null, jobReferenceId?: string | null, invoicedAt?: string | null, disputedAt?: string | null, paidAt?: string | null, sentAt?: string | null, invoiceNumber?: string | null, isOverdue?: boolean | null, isPrivateInvoice?: boolean | null, total?: number | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, quoteId?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string } | null, jobAddress?: { __typename: 'Address', id: string } | null, disputes?: Array<{ __typename: 'Dispute', id: string }> | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null } | null } | null };

/**
 * Needs the complete InvoiceInput, including an invoice number, so the number has to be known
 * before the request is sent.
 */
export type CreateInvoiceVariables = Exact<{
  input: InvoiceInput;
}>;


/**
 * Selects no total, status or tags, in contrast to UpdateInvoice. A screen that shows those for a
 * new invoice has to load it first.
 */
export type CreateInvoice = { createInvoice?: { __typename: 'Invoice', id: string, invoiceNumber?: string | null, amount?: number | null, paymentToDate?: number | null, invoicedAt?: string | null, dueDate?: string | null, jobId?: string | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, quoteId?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string } | null, contactAddress?: { __typename: 'Address', id: string } | null, jobAddress?: { __typename: 'Address', id: string } | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null } | null };

/**
 * The id stands beside the input and is not part of it, so the same input builder can serve
 * creation and update.
 */
export type UpdateInvoiceVariables = Exact<{
  id: Scalars['ID']['input'];
  input: InvoiceInput;
}>;


/**
 * Adds total, status, isOverdue and tags to InvoiceFragment, because an edit can change values
 * that the server derives.
 */
export type UpdateInvoice = { updateInvoice?: { __typename: 'Invoice', total?: number | null, status?: string | null, isOverdue?: boolean | null, id: string, invoiceNumber?: string | null, amount?: number | null, paymentToDate?: number | null, invoicedAt?: string | null, dueDate?: string | null, jobId?: string | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, quoteId?: string | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null, contact?: { __typename: 'Contact', id: string, fullName: string } | null, contactAddress?: { __typename: 'Address', id: string } | null, jobAddress?: { __typename: 'Address', id: string } | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null } | null };

export type DeleteInvoiceVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * The id allows the cached invoice to be removed; lists and statistics that counted it are not
 * part of the answer.
 */
export type DeleteInvoice = { deleteInvoice?: { __typename: 'DeleteInvoiceMutationResult', id: string } | null };

export type MarkInvoiceAsPaidVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Reselects the payment values, status and tags together, so a card does not show a paid date
 * beside an outdated label.
 */
export type MarkInvoiceAsPaid = { markInvoiceAsPaid?: { __typename: 'Invoice', id: string, paidAt?: string | null, isOverdue?: boolean | null, total?: number | null, paymentToDate?: number | null, status?: string | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null } | null };

export type MarkInvoiceAsSentVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Like MarkInvoiceAsPaid but with sentAt and without the payment values, as sending does not
 * concern them.
 */
export type MarkInvoiceAsSent = { markInvoiceAsSent?: { __typename: 'Invoice', id: string, sentAt?: string | null, isOverdue?: boolean | null, status?: string | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null } | null };

export type GenerateInvoicePdfVariables = Exact<{
  id: Scalars['ID']['input'];
  /**
   * May be left out or null, and then the argument's treatment is up to the server; pass true or
   * false if the difference matters.
   */
  preview?: InputMaybe<Scalars['Boolean']['input']>;
}>;


/**
 * The address is non-null within the result, but the result itself may be null, which means that
 * there is nothing to open.
 */
export type GenerateInvoicePdf = { generateInvoicePdf?: { __typename: 'GenerateInvoicePdfResult', invoiceUrl: string } | null };

/**
 * The variable emailAddresses fills the argument for copies. Each list variable accepts a single
 * value as well.
 */
export type EmailInvoiceReportsVariables = Exact<{
  ids: Array<Scalars['ID']['input']> | Scalars['ID']['input'];
  subject: Scalars['String']['input'];
  message?: InputMaybe<Scalars['String']['input']>;
  emailAddresses?: InputMaybe<Array<Scalars['String']['input']> | Scalars['String']['input']>;
}>;


/**
 * The property is called emailInvoices after the schema field and not after the operation's name.
 */
export type EmailInvoiceReports = { emailInvoices?: { __typename: 'EmailInvoicesMutationResult', ids?: Array<string> | null } | null };

/**
 * Holds the parts of a job that are worth asking for repeatedly. It has no id, so an operation
 * using it must select the id itself, as JobPollDetails does, or the values cannot be merged into
 * the cached job.
 */
export type JobDetailsThatCanChangeFragment = { __typename: 'Job', tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null };

/**
 * The common core of JobInfo, JobInfoNew and JobDetails. A field added here reaches all three,
 * while the card and tracking shapes make their own selection.
 */
export type JobDetailsFragment = { __typename: 'Job', id: string, notes?: string | null, createdAt?: string | null, updatedAt?: string | null, ownershipType?: OwnershipType | null, startedAt?: string | null, startedTravelAt?: string | null, completedAt?: string | null, completedBy?: string | null, isPrivateJob: boolean, duration?: number | null, startTime?: string | null, startLabel?: string | null, useConsolidatedJobsheet: boolean, brand?: { __typename: 'Brand', name: string } | null, address?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, referenceId?: string | null } | null, contactList: Array<{ __typename: 'Contact', id: string, customerId?: string | null, tags?: Array<string> | null, fullName: string, contactType?: ContactType | null, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, originallyEnteredAs?: string | null, label: string }> }>, type?: { __typename: 'JobType', name?: string | null, group?: string | null } | null, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null };

/**
 * One id feeds both the job and the appointment in the result, so the caller does not need to know
 * the appointment's id.
 */
export type JobInfoVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * The appointment stands beside job at the top level and not inside it, so each can be null
 * independently. Quotes, invoices and records are complete card shapes, so their cards can be
 * drawn without another request.
 */
export type JobInfo = { job?: { __typename: 'Job', appointmentId?: string | null, bookedBy?: string | null, id: string, notes?: string | null, createdAt?: string | null, updatedAt?: string | null, ownershipType?: OwnershipType | null, startedAt?: string | null, startedTravelAt?: string | null, completedAt?: string | null, completedBy?: string | null, isPrivateJob: boolean, duration?: number | null, startTime?: string | null, startLabel?: string | null, useConsolidatedJobsheet: boolean, quotes?: Array<{ __typename: 'Quote', quoteNumber?: string | null, id: string, status?: string | null, jobId?: string | null, sentAt?: string | null, quotedAt?: string | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null }> | null, invoice?: { __typename: 'Invoice', id: string, invoiceNumber?: string | null } | null, invoices?: Array<{ __typename: 'Invoice', id: string, invoiceNumber?: string | null, amount?: number | null, status?: string | null, jobId?: string | null, paidAt?: string | null, sentAt?: string | null, dueDate?: string | null, jobReferenceId?: string | null, invoicedAt?: string | null, disputedAt?: string | null, isOverdue?: boolean | null, isPrivateInvoice?: boolean | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null }> | null, records?: Array<{ __typename: 'ZervioRecord', id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, contact?: { __typename: 'Contact', id: string, fullName: string, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> }> | null, metadata?: { __typename: 'Metadata', costsPreApproval?: { __typename: 'CostsPreApproval', totalCost?: string | null, validCost?: string | null, boilerMake?: string | null } | null } | null, brand?: { __typename: 'Brand', name: string } | null, address?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, referenceId?: string | null } | null, contactList: Array<{ __typename: 'Contact', id: string, customerId?: string | null, tags?: Array<string> | null, fullName: string, contactType?: ContactType | null, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, originallyEnteredAs?: string | null, label: string }> }>, type?: { __typename: 'JobType', name?: string | null, group?: string | null } | null, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null } | null, appointment?: { __typename: 'Appointment', id: string, jobId: string, windowStart?: string | null, windowEnd?: string | null, canBeAutobooked?: boolean | null, setForAutobooking?: boolean | null, setForAutobookingAt?: string | null } | null };

/**
 * Takes the same single job id as JobInfo, so a caller can switch between the two without changing
 * its variables.
 */
export type JobInfoNewVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Adds bookedAt and the fulfilment window to what JobInfo selects. The window is thus available
 * twice, on the job and on the appointment, so read one of them consistently.
 */
export type JobInfoNew = { job?: { __typename: 'Job', appointmentId?: string | null, bookedBy?: string | null, bookedAt?: string | null, useConsolidatedJobsheet: boolean, startTime?: string | null, startLabel?: string | null, id: string, notes?: string | null, createdAt?: string | null, updatedAt?: string | null, ownershipType?: OwnershipType | null, startedAt?: string | null, startedTravelAt?: string | null, completedAt?: string | null, completedBy?: string | null, isPrivateJob: boolean, duration?: number | null, fulfillmentWindow?: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } | null, quotes?: Array<{ __typename: 'Quote', quoteNumber?: string | null, id: string, status?: string | null, jobId?: string | null, sentAt?: string | null, quotedAt?: string | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null }> | null, invoice?: { __typename: 'Invoice', id: string, invoiceNumber?: string | null } | null, invoices?: Array<{ __typename: 'Invoice', id: string, invoiceNumber?: string | null, amount?: number | null, status?: string | null, jobId?: string | null, paidAt?: string | null, sentAt?: string | null, dueDate?: string | null, jobReferenceId?: string | null, invoicedAt?: string | null, disputedAt?: string | null, isOverdue?: boolean | null, isPrivateInvoice?: boolean | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null }> | null, records?: Array<{ __typename: 'ZervioRecord', id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, contact?: { __typename: 'Contact', id: string, fullName: string, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> }> | null, metadata?: { __typename: 'Metadata', costsPreApproval?: { __typename: 'CostsPreApproval', totalCost?: string | null, validCost?: string | null, boilerMake?: string | null } | null } | null, brand?: { __typename: 'Brand', name: string } | null, address?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, referenceId?: string | null } | null, contactList: Array<{ __typename: 'Contact', id: string, customerId?: string | null, tags?: Array<string> | null, fullName: string, contactType?: ContactType | null, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, originallyEnteredAs?: string | null, label: string }> }>, type?: { __typename: 'JobType', name?: string | null, group?: string | null } | null, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null } | null, appointment?: { __typename: 'Appointment', id: string, jobId: string, windowStart?: string | null, windowEnd?: string | null, canBeAutobooked?: boolean | null, setForAutobooking?: boolean | null, setForAutobookingAt?: string | null } | null };

export type JobCardDetailsVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * A lighter shape for lists: no documents, no sheet and no travel or start stamps. It includes
 * partner and referenceId, which JobInfo leaves out, so neither shape contains the other.
 */
export type JobCardDetails = { job?: { __typename: 'Job', id: string, createdAt?: string | null, completedAt?: string | null, bookedBy?: string | null, useConsolidatedJobsheet: boolean, isPrivateJob: boolean, duration?: number | null, startTime?: string | null, startLabel?: string | null, appointmentId?: string | null, referenceId?: string | null, notes?: string | null, partner?: { __typename: 'Partner', id?: string | null } | null, brand?: { __typename: 'Brand', name: string } | null, address?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null } | null, contactList: Array<{ __typename: 'Contact', id: string, tags?: Array<string> | null, fullName: string, contactType?: ContactType | null, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> }>, type?: { __typename: 'JobType', name?: string | null, group?: string | null } | null, fulfillmentWindow?: { __typename: 'TimeWindow', startDateTime?: string | null, endDateTime?: string | null } | null, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null } | null, appointment?: { __typename: 'Appointment', id: string, jobId: string, windowStart?: string | null, windowEnd?: string | null, canBeAutobooked?: boolean | null, setForAutobooking?: boolean | null, setForAutobookingAt?: string | null } | null };

/**
 * Suited to repeated requests; GQL_CONFIG.pollInterval gives the interval in milliseconds.
 */
export type JobPollDetailsVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Selects nothing but the changing parts and the id, which is enough to update the cached job that
 * a bigger query has loaded.
 */
export type JobPollDetails = { job?: { __typename: 'Job', id: string, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null } | null };

export type JobExistsVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Only the id is requested, so a non-null job answers the question. A failed request also leaves
 * no job, so check for errors before concluding that it does not exist.
 */
export type JobExists = { job?: { __typename: 'Job', id: string } | null };

export type JobAddressVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Omits the address's referenceId, so this result cannot be used to ask for the job's history.
 */
export type JobAddress = { job?: { __typename: 'Job', id: string, address?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null } | null } | null };

export type JobTrackingDetailsVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Keeps the address down to its town and leaves out contacts altogether, so the details of the
 * customer are not in this result.
 */
export type JobTrackingDetails = { job?: { __typename: 'Job', id: string, appointmentId?: string | null, brand?: { __typename: 'Brand', name: string } | null, address?: { __typename: 'Address', id: string, town?: string | null } | null, type?: { __typename: 'JobType', name?: string | null, group?: string | null } | null } | null };

/**
 * The id is the reference found at job.address.referenceId, which may be null; skip the request in
 * that case.
 */
export type JobHistoriesVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Visits have no id of their own, so a list key has to be made from their position or their
 * content.
 */
export type JobHistories = { jobHistory?: Array<{ __typename: 'JobHistory', appointmentDate?: string | null, faultFound?: string | null, actionTaken?: string | null, partsReplaced?: string | null, jobTypeGroup?: string | null, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }> }> | null };

/**
 * Takes the whole JobFilter as one variable, unlike Appointments, which spreads its filter over
 * several.
 */
export type PaginatedJobsVariables = Exact<{
  filter?: InputMaybe<JobFilter>;
  orderBy?: InputMaybe<JobOrderBy>;
  paging: PageNumberPaging;
  repairsFirst?: InputMaybe<Scalars['Boolean']['input']>;
}>;


/**
 * Delivers ids only, one pair per job, so each row has to load its own details, for example with
 * JobCardDetails. That keeps a page small and lets rows share cached jobs.
 */
export type PaginatedJobs = { tradesperson?: { __typename: 'Tradesperson', id: string, paginatedJobs: { __typename: 'PaginatedJobConnection', count?: number | null, results: Array<{ __typename: 'Job', id: string, appointmentId?: string | null }> } } | null };

export type TradespersonJobTypesVariables = Exact<{ [key: string]: never; }>;


/**
 * Leaves out the group, and both the array's entries and the ids may be null. An entry without an
 * id cannot be passed to UpdateJobType.
 */
export type TradespersonJobTypes = { tradesperson?: { __typename: 'Tradesperson', id: string, jobTypes?: Array<{ __typename: 'JobType', id?: string | null, name?: string | null, duration?: number | null } | null> | null } | null };

/**
 * The id is optional because one operation covers creating and editing. Losing the id on an edit
 * would therefore create a second job and not fail.
 */
export type SetJobDetailsVariables = Exact<{
  id?: InputMaybe<Scalars['ID']['input']>;
  data: JobDetailsInput;
}>;


/**
 * Returns the job's id, which a caller that created a job does not know beforehand, together with
 * the appointment that can be booked next.
 */
export type SetJobDetails = { setJobDetails?: { __typename: 'SetJobDetailsMutationResult', job: { __typename: 'Job', id: string, createdAt?: string | null, brand?: { __typename: 'Brand', name: string } | null, type?: { __typename: 'JobType', name?: string | null, group?: string | null } | null, appointment?: { __typename: 'Appointment', id: string, jobId: string, windowStart?: string | null, windowEnd?: string | null } | null, address?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null } | null, contactList: Array<{ __typename: 'Contact', id: string, customerId?: string | null, fullName: string, contactType?: ContactType | null, emailAddress?: string | null, tags?: Array<string> | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, originallyEnteredAs?: string | null, label: string }> }>, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null } } | null };

/**
 * The notes are sent as the complete text, so start from the latest stored version to avoid
 * overwriting a newer one.
 */
export type SetJobNotesVariables = Exact<{
  id: Scalars['ID']['input'];
  notes: Scalars['String']['input'];
}>;


/**
 * Returns the stored text so that the cached job shows it; updatedAt is not selected and stays as
 * it was.
 */
export type SetJobNotes = { setJobNotes?: { __typename: 'SetJobNotesMutationResult', job: { __typename: 'Job', id: string, notes?: string | null } } | null };

export type SetJobCostsPreApprovalVariables = Exact<{
  id: Scalars['ID']['input'];
  data: JobCostsPreApprovalInput;
}>;


/**
 * Returns only the job's id, so the cost answers in the cached metadata are not refreshed by this
 * result; fetch the job again to see them.
 */
export type SetJobCostsPreApproval = { setJobCostsPreApproval?: { __typename: 'SetJobCostsPreApprovalMutationResult', job: { __typename: 'Job', id: string } } | null };

/**
 * The start label and time are optional inside the input, while the duration is not.
 */
export type UpdateJobDurationAndStartTimeVariables = Exact<{
  id: Scalars['ID']['input'];
  input: UpdateJobDurationAndStartTimeInput;
}>;


/**
 * Selects exactly the three values that the input can change, so the cached job is up to date
 * after the merge.
 */
export type UpdateJobDurationAndStartTime = { updateJobDurationAndStartTime?: { __typename: 'UpdateJobDurationAndStartTimeResult', job: { __typename: 'Job', id: string, duration?: number | null, startLabel?: string | null, startTime?: string | null } } | null };

/**
 * The id is that of the job type, which is nullable where types are read, so check it before
 * building the variables.
 */
export type UpdateJobTypeVariables = Exact<{
  id: Scalars['ID']['input'];
  input: UpdateJobTypeInput;
}>;


/**
 * Returns the duration by the type's id. Jobs hold their own duration, and those values are not
 * part of this answer.
 */
export type UpdateJobType = { updateJobType?: { __typename: 'JobTypeMutationResult', jobType?: { __typename: 'JobType', id?: string | null, duration?: number | null } | null } | null };

/**
 * Takes nothing but the job, so values such as notes or the sheet have to be saved in calls of
 * their own.
 */
export type CompleteJobVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * completedBy is reselected along with the time, so a screen can show at once by whom the job was
 * closed.
 */
export type CompleteJob = { completeJob?: { __typename: 'CompleteJobMutationResult', job: { __typename: 'Job', id: string, completedAt?: string | null, completedBy?: string | null } } | null };

export type MarkJobAsIncompleteVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Has the shape of CompleteJob, including its result's __typename, so check the outer key if the
 * two must be told apart.
 */
export type MarkJobAsIncomplete = { markJobAsIncomplete?: { __typename: 'CompleteJobMutationResult', job: { __typename: 'Job', id: string, completedAt?: string | null, completedBy?: string | null } } | null };

export type DeclineJobVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Selects only the id, so nothing in a cached job changes; lists that show it have to drop it
 * themselves.
 */
export type DeclineJob = { declineJob?: { __typename: 'Job', id: string } | null };

export type DeclineJobsVariables = Exact<{
  ids: Array<Scalars['ID']['input']> | Scalars['ID']['input'];
}>;


/**
 * The list inside the result is nullable on its own, so there are two checks before the ids can be
 * used.
 */
export type DeclineJobs = { declineJobs?: { __typename: 'DeclineJobsMutationResult', ids?: Array<string> | null } | null };

/**
 * Works on a list even where one job is meant; a single id is accepted and treated as a list of
 * one.
 */
export type NoAccessJobsVariables = Exact<{
  ids: Array<Scalars['ID']['input']> | Scalars['ID']['input'];
}>;


/**
 * Names jobs by id without any tags or status, so what changed on them has to be fetched
 * separately.
 */
export type NoAccessJobs = { noAccessJobs?: { __typename: 'NoAccessJobsMutationResult', ids?: Array<string> | null } | null };

export type DeleteJobVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * The id can be used to remove the job from cached lists, which the answer does not update by
 * itself.
 */
export type DeleteJob = { deleteJob?: { __typename: 'DeleteJobMutationResult', id: string } | null };

/**
 * The sheet with its full definition. Compared with the record fragments it has subtitle and unit
 * for fields but no defaultValue, and no config for groups, so a shared form renderer cannot rely
 * on those being selected.
 */
export type JobSheetFragment = { __typename: 'JobSheet', id: string, report: any, submittedAt?: string | null, definition?: { __typename: 'JobSheetDefinition', id: string, jobType: string, minAppVersion?: string | null, definition: { __typename: 'ReportDefinitionJSON', validationRules?: Array<string> | null, sections: Array<{ __typename: 'ReportDefinitionSectionJSON', name: string, type: string, config?: any | null, title?: string | null, validationRules?: Array<string> | null, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, effects?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, validators: Array<{ __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null }>, fields?: Array<
          | { __typename: 'Field', title: string, subtitle?: string | null, name: string, type: string, unit?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
          | { __typename: 'Group', title: string, name: string, type: string, children: Array<string>, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
        > | null }> } } | null };

/**
 * One request for a job with its sheet. For later refreshes, JobPollFullDetails and JobSheetReport
 * ask for much less.
 */
export type JobDetailsVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Brings the job together with sheet, invoice, disputes and appointment. Here the appointment is
 * nested inside the job, whereas JobInfo has it at the top level.
 */
export type JobDetails = { job?: { __typename: 'Job', id: string, notes?: string | null, createdAt?: string | null, updatedAt?: string | null, ownershipType?: OwnershipType | null, startedAt?: string | null, startedTravelAt?: string | null, completedAt?: string | null, completedBy?: string | null, isPrivateJob: boolean, duration?: number | null, startTime?: string | null, startLabel?: string | null, useConsolidatedJobsheet: boolean, jobSheet?: { __typename: 'JobSheet', id: string, report: any, submittedAt?: string | null, definition?: { __typename: 'JobSheetDefinition', id: string, jobType: string, minAppVersion?: string | null, definition: { __typename: 'ReportDefinitionJSON', validationRules?: Array<string> | null, sections: Array<{ __typename: 'ReportDefinitionSectionJSON', name: string, type: string, config?: any | null, title?: string | null, validationRules?: Array<string> | null, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, effects?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, validators: Array<{ __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null }>, fields?: Array<
              | { __typename: 'Field', title: string, subtitle?: string | null, name: string, type: string, unit?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
              | { __typename: 'Group', title: string, name: string, type: string, children: Array<string>, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
            > | null }> } } | null } | null, invoice?: { __typename: 'Invoice', id: string, amount?: number | null, paidAt?: string | null, invoicedAt?: string | null, disputedAt?: string | null, jobReferenceId?: string | null, disputes?: Array<{ __typename: 'Dispute', id: string, type?: string | null, message?: string | null, acceptedAt?: string | null, resolvedAt?: string | null, isAcceptable?: boolean | null }> | null } | null, appointment?: { __typename: 'Appointment', id: string, jobId: string, windowStart?: string | null, windowEnd?: string | null } | null, brand?: { __typename: 'Brand', name: string } | null, address?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, town?: string | null, postcode?: string | null, referenceId?: string | null } | null, contactList: Array<{ __typename: 'Contact', id: string, customerId?: string | null, tags?: Array<string> | null, fullName: string, contactType?: ContactType | null, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, originallyEnteredAs?: string | null, label: string }> }>, type?: { __typename: 'JobType', name?: string | null, group?: string | null } | null, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null } | null };

/**
 * The heavier poll: besides tags and extra values it follows the invoice, so use it only where
 * disputes are shown.
 */
export type JobPollFullDetailsVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Refreshes dispute dates and acceptability along with the job's tags. The sheet is left out on
 * purpose of size alone being considerable, so changes to it are not seen here.
 */
export type JobPollFullDetails = { job?: { __typename: 'Job', id: string, invoice?: { __typename: 'Invoice', id: string, amount?: number | null, paidAt?: string | null, invoicedAt?: string | null, disputedAt?: string | null, jobReferenceId?: string | null, disputes?: Array<{ __typename: 'Dispute', id: string, type?: string | null, message?: string | null, acceptedAt?: string | null, resolvedAt?: string | null, isAcceptable?: boolean | null }> | null } | null, tags: Array<{ __typename: 'JobTag', name: string, label: string, style: string }>, additionalInformation?: Array<{ __typename: 'JobAdditionalInformation', key: string, label: string, value: string, displayOnJobCard: boolean, displayOnJobSheet: boolean }> | null } | null };

/**
 * Loaded separately from the other job operations, none of which selects the rate card.
 */
export type JobInvoicingDetailsVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Find the applicable rate by comparing invoicingRateId with the ids in rates, skipping null
 * entries. The id may be null or match nothing, so the search needs an answer for no result.
 */
export type JobInvoicingDetails = { job?: { __typename: 'Job', id: string, invoicingRateId?: string | null, invoicingDetails?: { __typename: 'InvoicingDetails', rates: Array<{ __typename: 'Rate', id: string, type: string, unit: string, amount: number, currency: string } | null>, partMarkup: { __typename: 'PartMarkup', id: string, rate: number }, vat: { __typename: 'VAT', id: string, rate: number, registered: boolean } } | null } | null };

/**
 * Takes the sheet's id, which JobDetails supplies at job.jobSheet.id.
 */
export type JobSheetDetailsVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * The same sheet shape as in JobDetails but without the job around it, so a sheet screen can
 * reload just its own data.
 */
export type JobSheetDetails = { jobSheet?: { __typename: 'JobSheet', id: string, report: any, submittedAt?: string | null, definition?: { __typename: 'JobSheetDefinition', id: string, jobType: string, minAppVersion?: string | null, definition: { __typename: 'ReportDefinitionJSON', validationRules?: Array<string> | null, sections: Array<{ __typename: 'ReportDefinitionSectionJSON', name: string, type: string, config?: any | null, title?: string | null, validationRules?: Array<string> | null, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, effects?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, validators: Array<{ __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null }>, fields?: Array<
            | { __typename: 'Field', title: string, subtitle?: string | null, name: string, type: string, unit?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
            | { __typename: 'Group', title: string, name: string, type: string, children: Array<string>, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
          > | null }> } } | null } | null };

/**
 * Meant for when the definition is already loaded, as only the data is requested again.
 */
export type JobSheetReportVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Replaces the cached report of the sheet with the server's version when merged, so unsaved local
 * changes should be kept outside the cached object.
 */
export type JobSheetReport = { jobSheet?: { __typename: 'JobSheet', id: string, submittedAt?: string | null, report: any } | null };

export type StartJobTravelVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Returns the server's time stamp, which the screen should show in preference to the phone's own
 * clock.
 */
export type StartJobTravel = { startJobTravel?: { __typename: 'Job', id: string, startedTravelAt?: string | null } | null };

export type StartJobVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Selects startedAt only; startedTravelAt is a separate stamp and is not touched in this answer.
 */
export type StartJob = { startJob?: { __typename: 'Job', id: string, startedAt?: string | null } | null };

/**
 * The report must contain all sections, because the field it calls replaces the stored report as a
 * whole.
 */
export type SetJobSheetReportVariables = Exact<{
  id: Scalars['ID']['input'];
  report: Scalars['JSON']['input'];
}>;


/**
 * Returns the stored report, so it can be compared with what was sent; the submission date is not
 * part of it.
 */
export type SetJobSheetReport = { setJobSheetReport?: { __typename: 'JobSheet', id: string, report: any } | null };

/**
 * Carries only the id. The report has to be saved before this call, since there is no place for it
 * here.
 */
export type SubmitJobSheetVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * A non-null submittedAt in the answer marks the sheet as submitted in the cache, so forms can be
 * locked from that value.
 */
export type SubmitJobSheet = { submitJobSheet?: { __typename: 'JobSheet', id: string, submittedAt?: string | null } | null };

/**
 * The dispute's id, found in the disputes of JobDetails or GetInvoice; it is not the invoice's id.
 */
export type AcceptDisputeVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Refreshes acceptedAt but not isAcceptable, so a button should depend on both values and not on
 * the flag alone.
 */
export type AcceptDispute = { acceptDispute?: { __typename: 'AcceptDisputeMutationResult', dispute: { __typename: 'Dispute', id: string, acceptedAt?: string | null } } | null };

/**
 * All three are optional. The extra key changes nothing in the answer and only separates cached
 * lists, so use the same key for all pages of one list.
 */
export type GetNotificationsVariables = Exact<{
  filter?: InputMaybe<NotificationsFilter>;
  paging?: InputMaybe<Paging>;
  apolloQueryKey?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * Pages forward by nextCursor. The context is untyped, so check its kind before using the data in
 * it, and ignore kinds that are unknown.
 */
export type GetNotifications = { tradesperson?: { __typename: 'Tradesperson', id: string, notifications?: { __typename: 'NotificationConnection', edges?: Array<{ __typename: 'NotificationEdge', node?: { __typename: 'Notification', id: string, createdAt: string, context: any } | null } | null> | null, pageInfo: { __typename: 'PageInfo', hasNextPage?: boolean | null, nextCursor?: string | null } } | null } | null };

export type GetNotificationsSettingsVariables = Exact<{ [key: string]: never; }>;


/**
 * One entry per topic with both channels. The ids are needed to change an entry.
 */
export type GetNotificationsSettings = { tradesperson?: { __typename: 'Tradesperson', id: string, notificationsSettings?: Array<{ __typename: 'NotificationSettings', id: string, topic: string, displayName: string, emailEnabled?: boolean | null, pushEnabled?: boolean | null }> | null } | null };

/**
 * Either channel may be sent without the other, so switching one does not need the current value
 * of its neighbour.
 */
export type UpdateNotificationSettingsVariables = Exact<{
  input: NotificationSettingsInput;
}>;


/**
 * Returns the same fields as GetNotificationsSettings, so the changed topic is complete in the
 * cache and the switch shows the stored value.
 */
export type UpdateNotificationSettings = { updateNotificationSettings?: { __typename: 'NotificationSettings', id: string, topic: string, displayName: string, emailEnabled?: boolean | null, pushEnabled?: boolean | null } | null };

/**
 * Loads the steps with their ids, which RemoveTrainTracksActivity needs, as well as their keys.
 */
export type CompletedTrainTracksVariables = Exact<{ [key: string]: never; }>;


/**
 * A new user may have null or an empty activity list; both leave every step open.
 */
export type CompletedTrainTracks = { tradesperson?: { __typename: 'Tradesperson', id: string, trainTracks?: { __typename: 'TrainTracks', id: string, activity?: Array<{ __typename: 'TrainTracksActivity', id: string, key: string }> | null } | null } | null };

/**
 * Several steps can be marked in one request, which avoids answers overtaking each other with
 * different lists.
 */
export type RecordTrainTracksActivityVariables = Exact<{
  keys: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


/**
 * The complete list of steps comes back under the id of TrainTracks, so it takes the place of the
 * cached list.
 */
export type RecordTrainTracksActivity = { recordTrainTracksActivity?: { __typename: 'RecordTrainTracksActivityMutationResult', trainTracks: { __typename: 'TrainTracks', id: string, activity?: Array<{ __typename: 'TrainTracksActivity', id: string, key: string }> | null } } | null };

/**
 * The values are entry ids from CompletedTrainTracks and not the keys used for recording.
 */
export type RemoveTrainTracksActivityVariables = Exact<{
  ids: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


/**
 * Has the inner shape of RecordTrainTracksActivity, so steps that are gone from the list are also
 * gone from the cache after the merge.
 */
export type RemoveTrainTracksActivity = { removeTrainTracksActivity?: { __typename: 'RemoveTrainTracksActivityMutationResult', trainTracks: { __typename: 'TrainTracks', id: string, activity?: Array<{ __typename: 'TrainTracksActivity', id: string, key: string }> | null } } | null };

export type GetPrivateJobsInterestVariables = Exact<{ [key: string]: never; }>;


/**
 * The two dates are independent and may both be null, which is the state of someone who has done
 * neither.
 */
export type GetPrivateJobsInterest = { tradesperson?: { __typename: 'Tradesperson', id: string, privateJobsInterest?: { __typename: 'PrivateJobsInterest', id: string, optedInAt?: string | null, onWaitListAt?: string | null, numberOfDaysRemaining?: number | null } | null } | null };

/**
 * Without variables there is no way to withdraw through this operation; it can only express
 * consent.
 */
export type PrivateJobsInterestOptInVariables = Exact<{ [key: string]: never; }>;


/**
 * Returns the fields of GetPrivateJobsInterest, so the stored interest with the same id is
 * refreshed completely.
 */
export type PrivateJobsInterestOptIn = { privateJobsInterestOptIn?: { __typename: 'PrivateJobsInterest', id: string, optedInAt?: string | null, onWaitListAt?: string | null, numberOfDaysRemaining?: number | null } | null };

export type PrivateJobsInterestOnWaitListVariables = Exact<{ [key: string]: never; }>;


/**
 * Identical in shape to the opt-in answer. The date that is set shows which of the two steps has
 * been taken.
 */
export type PrivateJobsInterestOnWaitList = { privateJobsInterestOnWaitList?: { __typename: 'PrivateJobsInterest', id: string, optedInAt?: string | null, onWaitListAt?: string | null, numberOfDaysRemaining?: number | null } | null };

export type GetSuggestionsVariables = Exact<{ [key: string]: never; }>;


/**
 * Array entries may be null, so filter them first, then leave out suggestions whose version limits
 * don't include the running app.
 */
export type GetSuggestions = { tradesperson?: { __typename: 'Tradesperson', id: string, suggestions?: Array<{ __typename: 'Suggestion', id: string, name: string, text: string, icon: string, colour: string, isDismissable?: boolean | null, minAppVersion: string, maxAppVersion?: string | null, url: string } | null> | null } | null };

/**
 * Use it only for suggestions whose isDismissable is true; the flag can be null as well.
 */
export type DismissSuggestionVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Only the id is returned, so the cached suggestion list has to be shortened by the client.
 */
export type DismissSuggestion = { dismissSuggestion?: { __typename: 'DismissSuggestionResult', id: string } | null };

export type AppConfigurationVariables = Exact<{ [key: string]: never; }>;


/**
 * Selects the whole configuration in one request, and all parts below it are non-null, so a single
 * check of configuration is enough. Nothing here depends on the signed-in user's variables.
 */
export type AppConfiguration = { configuration?: { __typename: 'Configuration', id: string, SAVE_TIME_AUTOBOOKING_JOB_THRESHOLD: number, DAILY_SLOT_SHAPE: Array<{ __typename: 'TimeSlotDefinition', startTime: string, endTime: string, name: string, queryStartTime: string, queryEndTime: string }>, SLOT_RATING: { __typename: 'SlotRatingConfig', recommendedThreshold: number }, GQL_CONFIG: { __typename: 'GqlConfig', pollInterval: number }, TERMS_AND_CONDITIONS: { __typename: 'TermsAndConditions', id: string, url: string }, MARKETING: { __typename: 'Marketing', id: string, text: string }, INTEGRATIONS: { __typename: 'IntegrationStatusConfig', quickbooks: { __typename: 'IntegrationStatus', connected: boolean } } } | null };

export type TradespersonDetailsVariables = Exact<{ [key: string]: never; }>;


/**
 * The profile for most screens. Counters come without their prefix, and the list of consents shows
 * which ones were given, so neither replaces the full schema type.
 */
export type TradespersonDetails = { tradesperson?: { __typename: 'Tradesperson', id: string, createdAt?: string | null, companyName?: string | null, fullName?: string | null, maxJobsPerSlot?: number | null, maxTravelTime?: number | null, bankAccountNumber?: string | null, bankAccountName?: string | null, bankSortCode?: string | null, bankInstitutionName?: string | null, taxEnabled?: boolean | null, taxPercentage?: number | null, taxRegistrationNumber?: string | null, emailAddress?: string | null, hasAcceptedLatestTerms?: boolean | null, companyLogoUrl?: string | null, signatureUrl?: string | null, counters?: Array<{ __typename: 'TradespersonCounter', id: string, nextNumber: number, counterName: string }> | null, consent?: Array<{ __typename: 'TradespersonConsent', id: string, consentId: string, consentModelClass: string }> | null } | null };

export type TradespersonCreatedAtVariables = Exact<{ [key: string]: never; }>;


/**
 * A small query for one value. The answer shares its id with TradespersonDetails, so both refer to
 * the same cached object.
 */
export type TradespersonCreatedAt = { tradesperson?: { __typename: 'Tradesperson', id: string, createdAt?: string | null } | null };

/**
 * A partial ProfileInput. Since missing and null differ, build it from the changed fields only.
 */
export type SetProfileVariables = Exact<{
  updates: ProfileInput;
}>;


/**
 * Selects the fields that ProfileInput can change, so the cached profile is right after saving. A
 * new input field has to be added here too, or the old value will remain on screen.
 */
export type SetProfile = { setProfile?: { __typename: 'SetProfileMutationResult', tradesperson?: { __typename: 'Tradesperson', id: string, maxJobsPerSlot?: number | null, maxTravelTime?: number | null, bankAccountNumber?: string | null, bankAccountName?: string | null, bankSortCode?: string | null, bankInstitutionName?: string | null, companyLogoUrl?: string | null, taxEnabled?: boolean | null, taxPercentage?: number | null, taxRegistrationNumber?: string | null, signatureUrl?: string | null } | null } | null };

/**
 * One consent or several can be passed. The ids come from the loaded configuration, so they refer
 * to the current texts.
 */
export type GiveConsentVariables = Exact<{
  consent: Array<Consent> | Consent;
}>;


/**
 * Refreshes the acceptance flag but not the consent list, so code that reads that list needs
 * TradespersonDetails to be fetched again.
 */
export type GiveConsent = { giveConsent?: { __typename: 'GiveConsentMutationResult', tradesperson?: { __typename: 'Tradesperson', id: string, hasAcceptedLatestTerms?: boolean | null } | null } | null };

/**
 * Has both ids side by side: id is for looking up the partner relation, partnerId is for filters
 * on jobs and invoices. The second may be null.
 */
export type PartnerFragment = { __typename: 'TradespersonPartner', id: string, slug: string, name: string, partnerId?: string | null, status?: string | null, messageForResolution?: string | null, availableAction?: string | null };

export type PartnerSettingsVariables = Exact<{ [key: string]: never; }>;


/**
 * Lists the partners with both ids, which makes it the source for partner filters as well as for
 * the settings screen.
 */
export type PartnerSettings = { tradesperson?: { __typename: 'Tradesperson', id: string, partners?: Array<{ __typename: 'TradespersonPartner', id: string, slug: string, name: string, partnerId?: string | null, status?: string | null, messageForResolution?: string | null, availableAction?: string | null }> | null } | null };

export type PartnerStatusVariables = Exact<{ [key: string]: never; }>;


/**
 * Leaves out slug and partnerId, so it is enough to show a warning but not to build a filter or
 * recognise the partner's kind.
 */
export type PartnerStatus = { tradesperson?: { __typename: 'Tradesperson', id: string, partners?: Array<{ __typename: 'TradespersonPartner', id: string, name: string, status?: string | null, messageForResolution?: string | null, availableAction?: string | null }> | null } | null };

export type QuickBooksAuthUrlVariables = Exact<{ [key: string]: never; }>;


/**
 * Non-null at each step, so a successful request always has an address to open.
 */
export type QuickBooksAuthUrl = { quickBooksAuthUrl: { __typename: 'OAuthUrl', authUrl: string } };

/**
 * The link to undo follows from the session, so there is nothing to pass in.
 */
export type RevokeQuickBooksAuthVariables = Exact<{ [key: string]: never; }>;


/**
 * The doubled null comes from a nullable field whose scalar is itself null. There is no value to
 * test, so reload the configuration to see whether the service is still connected.
 */
export type RevokeQuickBooksAuth = { revokeQuickBooksAuth?: null | null };

/**
 * The card counterpart of InvoiceCardInvoiceFragment, with quotedAt instead of the invoice dates
 * and without an amount. Addresses hold only town and postcode.
 */
export type QuoteCardQuoteFragment = { __typename: 'Quote', id: string, quoteNumber?: string | null, status?: string | null, jobId?: string | null, sentAt?: string | null, quotedAt?: string | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null };

/**
 * Selects the same quote fields as the card fragment, so data loaded for a list can also open the
 * edit screen. Adding a field to one alone would end that.
 */
export type EditQuoteScreenQuoteFragment = { __typename: 'Quote', id: string, status?: string | null, jobId?: string | null, quotedAt?: string | null, sentAt?: string | null, quoteNumber?: string | null, total?: number | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null };

/**
 * The short form that the mutations return: contact and addresses are reduced, and status, tags
 * and sentAt are missing.
 */
export type QuoteFragment = { __typename: 'Quote', id: string, quoteNumber?: string | null, total?: number | null, quotedAt?: string | null, jobId?: string | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string } | null, contactAddress?: { __typename: 'Address', id: string } | null, jobAddress?: { __typename: 'Address', id: string } | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null };

/**
 * Mirrors the variables of Invoices, with its own filter type, so a QuoteFilter can ask for sent
 * where invoices ask for unsent.
 */
export type QuotesVariables = Exact<{
  orderBy?: InputMaybe<Scalars['String']['input']>;
  groupBy?: InputMaybe<Scalars['String']['input']>;
  filters?: InputMaybe<QuoteFilter>;
  paging?: InputMaybe<Paging>;
}>;


/**
 * Cursor paging as in Invoices. The node of an edge can be null, so unwrap the list before
 * counting its entries.
 */
export type Quotes = { tradesperson?: { __typename: 'Tradesperson', id: string, quotes?: { __typename: 'QuoteConnection', edges?: Array<{ __typename: 'QuoteEdge', node?: { __typename: 'Quote', id: string, quoteNumber?: string | null, status?: string | null, jobId?: string | null, sentAt?: string | null, quotedAt?: string | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null } | null } | null> | null, pageInfo: { __typename: 'PageInfo', hasNextPage?: boolean | null, nextCursor?: string | null } } | null } | null };

export type GetQuotesV2Variables = Exact<{
  orderBy?: InputMaybe<QuoteOrderBy>;
  /**
   * Free text while orderBy is an enum, so only the latter is protected against typing errors.
   */
  groupBy?: InputMaybe<Scalars['String']['input']>;
  filters?: InputMaybe<QuoteFilter>;
  paging: PageNumberPaging;
}>;


/**
 * Quotes in a flat array with the card's fields; null entries are not possible within results.
 */
export type GetQuotesV2 = { tradesperson?: { __typename: 'Tradesperson', id: string, quotesV2?: { __typename: 'V2QuoteConnection', count?: number | null, results: Array<{ __typename: 'Quote', id: string, quoteNumber?: string | null, status?: string | null, jobId?: string | null, sentAt?: string | null, quotedAt?: string | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null }> } | null } | null };

export type GetQuoteVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Has the edit screen's fields. The quote is nullable within a nullable tradesperson, so wait for
 * both before filling the form.
 */
export type GetQuote = { tradesperson?: { __typename: 'Tradesperson', id: string, quote?: { __typename: 'Quote', id: string, status?: string | null, jobId?: string | null, quotedAt?: string | null, sentAt?: string | null, quoteNumber?: string | null, total?: number | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null } | null } | null };

/**
 * Uses QuoteInput, which has no total, so the sum in the answer is the first one that comes from
 * the server.
 */
export type CreateQuoteVariables = Exact<{
  input: QuoteInput;
}>;


/**
 * Includes total, unlike CreateInvoice, but no status or tags, so a list card for the new quote is
 * not complete from this answer.
 */
export type CreateQuote = { createQuote?: { __typename: 'Quote', id: string, quoteNumber?: string | null, total?: number | null, quotedAt?: string | null, jobId?: string | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string } | null, contactAddress?: { __typename: 'Address', id: string } | null, jobAddress?: { __typename: 'Address', id: string } | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null } | null };

/**
 * The input is the full one used for creation, so carry over sentAt and the line ids of the loaded
 * quote.
 */
export type UpdateQuoteVariables = Exact<{
  id: Scalars['ID']['input'];
  input: QuoteInput;
}>;


/**
 * Adds status and tags to what CreateQuote selects, since an edit may change how an existing quote
 * is labelled.
 */
export type UpdateQuote = { updateQuote?: { __typename: 'Quote', status?: string | null, id: string, quoteNumber?: string | null, total?: number | null, quotedAt?: string | null, jobId?: string | null, hasDiscount?: boolean | null, discountType?: string | null, discountAmount?: number | null, additionalComment?: string | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, contact?: { __typename: 'Contact', id: string, fullName: string } | null, contactAddress?: { __typename: 'Address', id: string } | null, jobAddress?: { __typename: 'Address', id: string } | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null } | null };

export type DeleteQuoteVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Returns the id for removing the quote from lists; invoices that name it in quoteId are not part
 * of the answer.
 */
export type DeleteQuote = { deleteQuote?: { __typename: 'DeleteQuoteMutationResult', id: string } | null };

export type MarkQuoteAsSentVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Status and tags come with the stamp, so the card's label and its date change together.
 */
export type MarkQuoteAsSent = { markQuoteAsSent?: { __typename: 'Quote', id: string, sentAt?: string | null, status?: string | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null } | null };

/**
 * The same pair of variables as for invoices and records, so a helper can build them for any of
 * the three.
 */
export type GenerateQuotePdfVariables = Exact<{
  id: Scalars['ID']['input'];
  preview?: InputMaybe<Scalars['Boolean']['input']>;
}>;


/**
 * The address is under quoteUrl here, which a shared PDF helper has to map for itself.
 */
export type GenerateQuotePdf = { generateQuotePdf?: { __typename: 'GenerateQuotePdfResult', quoteUrl: string } | null };

/**
 * The full address without country and referenceId, as used for records; the invoice and quote
 * cards get by with town and postcode.
 */
export type AddressCardAddressFragment = { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null };

/**
 * Used for lists, yet it includes the untyped report, so pages of records can be considerably
 * larger than those of invoices. The job id is not selected.
 */
export type RecordCardRecordFragment = { __typename: 'ZervioRecord', id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, contact?: { __typename: 'Contact', id: string, fullName: string, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> };

/**
 * Has what RecordInput needs, but no phone numbers or email of the contact and no definition,
 * which has to be loaded separately for the form.
 */
export type EditScreenRecordFragment = { __typename: 'ZervioRecord', id: string, recordType: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, detailsOfWorkRequired?: string | null, receiverName?: string | null, receiverType?: RecordReceiverType | null, receiverSignatureUrl?: string | null, receiverSignatureDate?: string | null, report?: any | null, jobId?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, customerId?: string | null } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null };

/**
 * Combines the card and the edit fields into one shape, so a details screen can hand its data to
 * either without another request.
 */
export type RecordDetailsScreenRecordFragment = { __typename: 'ZervioRecord', jobId?: string | null, id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, detailsOfWorkRequired?: string | null, receiverName?: string | null, receiverType?: RecordReceiverType | null, receiverSignatureUrl?: string | null, receiverSignatureDate?: string | null, contact?: { __typename: 'Contact', emailAddress?: string | null, id: string, fullName: string, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> };

/**
 * Adds the definition to the details shape, so the report can be drawn with its titles and order.
 * Without a definition, which may be null, only the raw report is left.
 */
export type RecordDetailsScreenRecordWithDefinitionFragment = { __typename: 'ZervioRecord', jobId?: string | null, id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, detailsOfWorkRequired?: string | null, receiverName?: string | null, receiverType?: RecordReceiverType | null, receiverSignatureUrl?: string | null, receiverSignatureDate?: string | null, definition?: { __typename: 'RecordDefinition', id: string, recordType: string, minAppVersion?: string | null, definition: { __typename: 'ReportDefinitionJSON', validationRules?: Array<string> | null, sections: Array<{ __typename: 'ReportDefinitionSectionJSON', name: string, type: string, validationRules?: Array<string> | null, config?: any | null, title?: string | null, validators: Array<{ __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null }>, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, effects?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, fields?: Array<
          | { __typename: 'Field', name: string, type: string, title: string, defaultValue?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null }
          | { __typename: 'Group', name: string, type: string, title: string, children: Array<string>, omitIfNotRequired?: boolean | null, validationRules?: Array<string> | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
        > | null }> } } | null, contact?: { __typename: 'Contact', emailAddress?: string | null, id: string, fullName: string, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> };

/**
 * Built from the section, field and group parts below. The same shape is returned by
 * GetRecordDefinition, so a form can be opened for a new record or an existing one in the same
 * way.
 */
export type RecordDefinitionFragment = { __typename: 'RecordDefinition', id: string, recordType: string, minAppVersion?: string | null, definition: { __typename: 'ReportDefinitionJSON', validationRules?: Array<string> | null, sections: Array<{ __typename: 'ReportDefinitionSectionJSON', name: string, type: string, validationRules?: Array<string> | null, config?: any | null, title?: string | null, validators: Array<{ __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null }>, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, effects?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, fields?: Array<
        | { __typename: 'Field', name: string, type: string, title: string, defaultValue?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null }
        | { __typename: 'Group', name: string, type: string, title: string, children: Array<string>, omitIfNotRequired?: boolean | null, validationRules?: Array<string> | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
      > | null }> } };

/**
 * Each entry of fields is a Field or a Group; test __typename first. Null for fields is possible
 * and differs from an empty list.
 */
export type SectionFragment = { __typename: 'ReportDefinitionSectionJSON', name: string, type: string, validationRules?: Array<string> | null, config?: any | null, title?: string | null, validators: Array<{ __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null }>, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, effects?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, fields?: Array<
    | { __typename: 'Field', name: string, type: string, title: string, defaultValue?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null }
    | { __typename: 'Group', name: string, type: string, title: string, children: Array<string>, omitIfNotRequired?: boolean | null, validationRules?: Array<string> | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
  > | null };

/**
 * Includes config, which the job-sheet shape does not select for groups, so code shared by both
 * has to treat it as optional.
 */
export type GroupFragment = { __typename: 'Group', name: string, type: string, title: string, children: Array<string>, omitIfNotRequired?: boolean | null, validationRules?: Array<string> | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null };

/**
 * Includes defaultValue but neither subtitle nor unit, which the job-sheet shape has. The unit of
 * a measured value is still available through reading.
 */
export type FieldFragment = { __typename: 'Field', name: string, type: string, title: string, defaultValue?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null };

/**
 * Options are untyped and may be null, so a validator needs defaults of its own.
 */
export type ValidatorFragment = { __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null };

/**
 * The same part serves requires and effects, so a rule's name alone does not tell whether it is a
 * condition or a consequence; that follows from where it was found.
 */
export type RuleFragment = { __typename: 'RuleDef', rule: string, args: any };

/**
 * The title may be null, in which case the title of the field or group around it can be used.
 */
export type SummaryFragment = { __typename: 'SummaryDef', type: string, title?: string | null };

/**
 * Without an order variable, since the older records field does not take one.
 */
export type GetRecordsVariables = Exact<{
  filter?: InputMaybe<RecordFilter>;
  paging?: InputMaybe<Paging>;
}>;


/**
 * Each edge holds a record in the card's shape, with pageInfo for the next page. Records are never
 * without tags, though the list may be empty.
 */
export type GetRecords = { tradesperson?: { __typename: 'Tradesperson', id: string, records?: { __typename: 'RecordConnection', edges?: Array<{ __typename: 'RecordEdge', node?: { __typename: 'ZervioRecord', id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, contact?: { __typename: 'Contact', id: string, fullName: string, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> } | null } | null> | null, pageInfo: { __typename: 'PageInfo', hasNextPage?: boolean | null, nextCursor?: string | null } } | null } | null };

/**
 * Adds an order to the filter and replaces the cursor with a page number, so the paging state of
 * GetRecords cannot be carried over.
 */
export type GetRecordsV2Variables = Exact<{
  filter?: InputMaybe<RecordFilter>;
  orderBy?: InputMaybe<RecordOrderBy>;
  paging: PageNumberPaging;
}>;


/**
 * Contains the same record fields as GetRecords in a flat array, which lets one card component
 * serve both.
 */
export type GetRecordsV2 = { tradesperson?: { __typename: 'Tradesperson', id: string, recordsV2?: { __typename: 'V2RecordConnection', count?: number | null, results: Array<{ __typename: 'ZervioRecord', id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, contact?: { __typename: 'Contact', id: string, fullName: string, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> }> } | null } | null };

export type GetRecordVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Loads the record with its definition, so the data and the form that explains it arrive together
 * and belong to each other.
 */
export type GetRecord = { tradesperson?: { __typename: 'Tradesperson', id: string, record?: { __typename: 'ZervioRecord', jobId?: string | null, id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, detailsOfWorkRequired?: string | null, receiverName?: string | null, receiverType?: RecordReceiverType | null, receiverSignatureUrl?: string | null, receiverSignatureDate?: string | null, definition?: { __typename: 'RecordDefinition', id: string, recordType: string, minAppVersion?: string | null, definition: { __typename: 'ReportDefinitionJSON', validationRules?: Array<string> | null, sections: Array<{ __typename: 'ReportDefinitionSectionJSON', name: string, type: string, validationRules?: Array<string> | null, config?: any | null, title?: string | null, validators: Array<{ __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null }>, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, effects?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, fields?: Array<
              | { __typename: 'Field', name: string, type: string, title: string, defaultValue?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null }
              | { __typename: 'Group', name: string, type: string, title: string, children: Array<string>, omitIfNotRequired?: boolean | null, validationRules?: Array<string> | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
            > | null }> } } | null, contact?: { __typename: 'Contact', emailAddress?: string | null, id: string, fullName: string, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> } | null } | null };

/**
 * The record type is enough; use this for a new certificate, for which there is no record id yet.
 */
export type GetRecordDefinitionVariables = Exact<{
  recordType: Scalars['String']['input'];
}>;


/**
 * Check minAppVersion before opening the form, since an older app may meet section or field kinds
 * that it does not know.
 */
export type GetRecordDefinition = { recordDefinition?: { __typename: 'RecordDefinition', id: string, recordType: string, minAppVersion?: string | null, definition: { __typename: 'ReportDefinitionJSON', validationRules?: Array<string> | null, sections: Array<{ __typename: 'ReportDefinitionSectionJSON', name: string, type: string, validationRules?: Array<string> | null, config?: any | null, title?: string | null, validators: Array<{ __typename: 'ReportSectionValidatorJSON', name: string, options?: any | null }>, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, effects?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, fields?: Array<
          | { __typename: 'Field', name: string, type: string, title: string, defaultValue?: string | null, validationRules?: Array<string> | null, omitIfNotRequired?: boolean | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null, reading?: { __typename: 'ReadingDef', name: string, unit: string, validationRules?: Array<string> | null } | null }
          | { __typename: 'Group', name: string, type: string, title: string, children: Array<string>, omitIfNotRequired?: boolean | null, validationRules?: Array<string> | null, config?: any | null, summary: { __typename: 'SummaryDef', type: string, title?: string | null }, requires?: Array<{ __typename: 'RuleDef', rule: string, args: any }> | null }
        > | null }> } } | null };

/**
 * The report is part of the input and must be given, even if it is still empty of answers.
 */
export type CreateRecordVariables = Exact<{
  input: RecordInput;
}>;


/**
 * Returns the details shape without the definition. The caller already has that from filling in
 * the form, and a cached definition is not removed by its absence here.
 */
export type CreateRecord = { createRecord?: { __typename: 'ZervioRecord', jobId?: string | null, id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, detailsOfWorkRequired?: string | null, receiverName?: string | null, receiverType?: RecordReceiverType | null, receiverSignatureUrl?: string | null, receiverSignatureDate?: string | null, contact?: { __typename: 'Contact', emailAddress?: string | null, id: string, fullName: string, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> } | null };

/**
 * Sends the complete RecordInput again, so take the receiver's and the signature's values from the
 * loaded record.
 */
export type UpdateRecordVariables = Exact<{
  id: Scalars['ID']['input'];
  input: RecordInput;
}>;


/**
 * Same fields as CreateRecord, so saving a new or an existing record can share one handler for the
 * stored result.
 */
export type UpdateRecord = { updateRecord?: { __typename: 'ZervioRecord', jobId?: string | null, id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, detailsOfWorkRequired?: string | null, receiverName?: string | null, receiverType?: RecordReceiverType | null, receiverSignatureUrl?: string | null, receiverSignatureDate?: string | null, contact?: { __typename: 'Contact', emailAddress?: string | null, id: string, fullName: string, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> } | null };

export type DeleteRecordVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Gives the id alone. Record counts by type are not refreshed by it and need their own request.
 */
export type DeleteRecord = { deleteRecord?: { __typename: 'DeleteRecordMutationResult', id: string } | null };

export type MarkRecordAsSentVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


/**
 * Tags come back with the stamp because a draft and a sent record are labelled differently; there
 * is no status field on a record.
 */
export type MarkRecordAsSent = { markRecordAsSent?: { __typename: 'ZervioRecord', id: string, sentAt?: string | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> } | null };

/**
 * Takes the record's id. The variant is chosen by the optional flag and not by a separate
 * operation.
 */
export type GenerateRecordPdfVariables = Exact<{
  id: Scalars['ID']['input'];
  preview?: InputMaybe<Scalars['Boolean']['input']>;
}>;


/**
 * The address is under recordUrl, again with the result itself nullable.
 */
export type GenerateRecordPdf = { generateRecordPdf?: { __typename: 'GenerateRecordPdfResult', recordUrl: string } | null };

/**
 * One orderBy, groupBy and paging for three lists, each with its own filter. The records field
 * accepts neither order nor grouping, so those two can concern only invoices and quotes.
 */
export type ContactRecentFilesVariables = Exact<{
  orderBy?: InputMaybe<Scalars['String']['input']>;
  groupBy?: InputMaybe<Scalars['String']['input']>;
  invoiceFilters?: InputMaybe<InvoiceFilter>;
  quoteFilters?: InputMaybe<QuoteFilter>;
  recordFilters?: InputMaybe<RecordFilter>;
  paging?: InputMaybe<Paging>;
}>;


/**
 * Three separate connections, each nullable and with its own pageInfo. A cursor from one list does
 * not belong to another, and a combined list has to be sorted by the client, as the three kinds
 * use different date fields.
 */
export type ContactRecentFiles = { tradesperson?: { __typename: 'Tradesperson', id: string, invoices?: { __typename: 'InvoiceConnection', edges?: Array<{ __typename: 'InvoiceEdge', node?: { __typename: 'Invoice', id: string, invoiceNumber?: string | null, amount?: number | null, status?: string | null, jobId?: string | null, paidAt?: string | null, sentAt?: string | null, dueDate?: string | null, jobReferenceId?: string | null, invoicedAt?: string | null, disputedAt?: string | null, isOverdue?: boolean | null, isPrivateInvoice?: boolean | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'InvoiceTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null } | null } | null> | null, pageInfo: { __typename: 'PageInfo', hasNextPage?: boolean | null, nextCursor?: string | null } } | null, quotes?: { __typename: 'QuoteConnection', edges?: Array<{ __typename: 'QuoteEdge', node?: { __typename: 'Quote', id: string, quoteNumber?: string | null, status?: string | null, jobId?: string | null, sentAt?: string | null, quotedAt?: string | null, total?: number | null, hasDiscount?: boolean | null, discountAmount?: number | null, discountType?: string | null, additionalComment?: string | null, contact?: { __typename: 'Contact', id: string, fullName: string, companyName?: string | null, emailAddress?: string | null, customerId?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, tags?: Array<{ __typename: 'QuoteTag', name: string, style: string, label: string }> | null, lineItems?: Array<{ __typename: 'LineItem', id: string, description: string, amount: number, quantity: number, taxPercentage?: number | null }> | null, contactAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, postcode?: string | null, town?: string | null } | null } | null } | null> | null, pageInfo: { __typename: 'PageInfo', hasNextPage?: boolean | null, nextCursor?: string | null } } | null, records?: { __typename: 'RecordConnection', edges?: Array<{ __typename: 'RecordEdge', node?: { __typename: 'ZervioRecord', id: string, dateOfCheck: string, dateOfNextCheck?: string | null, dateOfReminder?: string | null, detailsOfWorkDone?: string | null, recordNumber?: string | null, recordType: string, sentAt?: string | null, report?: any | null, contact?: { __typename: 'Contact', id: string, fullName: string, emailAddress?: string | null, phoneNumberList: Array<{ __typename: 'PhoneNumber', id: string, phoneNumber: string, label: string }> } | null, contactAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, jobAddress?: { __typename: 'Address', id: string, line1?: string | null, line2?: string | null, postcode?: string | null, town?: string | null } | null, tags: Array<{ __typename: 'ZervioRecordTag', name: string, label: string, style: string }> } | null } | null> | null, pageInfo: { __typename: 'PageInfo', hasNextPage?: boolean | null, nextCursor?: string | null } } | null } | null };

/**
 * The same attachment entries can be reused for sending, so keep them with the screen's state.
 */
export type GenerateAttachmentsPdfVariables = Exact<{
  input: GenerateAttachmentsPdfInput;
}>;


/**
 * Each result names its type and id, which is what to match against the request before showing a
 * document.
 */
export type GenerateAttachmentsPdf = { generateAttachmentsPdf?: { __typename: 'GenerateAttachmentsPdfResult', attachments: Array<{ __typename: 'AttachmentsPdfResult', id: string, url: string, type: AttachmentType }> } | null };

/**
 * Contacts are given by id inside the input; there is no place for a free address as in
 * EmailInvoiceReports.
 */
export type SendAttachmentsAsEmailVariables = Exact<{
  input: EmailAttachmentsInput;
}>;


/**
 * Only true confirms the sending. Null and false both mean that the mail should not be reported as
 * sent.
 */
export type SendAttachmentsAsEmail = { sendAttachmentsAsEmail?: boolean | null };

/**
 * The login token from the link, which is used once here in exchange for the session's tokens and
 * is not sent along with later requests.
 */
export type AuthenticateUserVariables = Exact<{
  loginToken: Scalars['String']['input'];
}>;


/**
 * Both tokens are non-null, so a successful answer can be stored without checks on its parts.
 */
export type AuthenticateUser = { authenticateUser: { __typename: 'Tokens', accessToken: string, refreshToken: string } };

/**
 * Needs the stored refresh token; the access token is not part of the request, so it works after
 * that one has expired.
 */
export type RefreshAuthTokensVariables = Exact<{
  refreshToken: Scalars['String']['input'];
}>;


/**
 * Contains a refresh token as well as an access token. Store both, because continuing with the
 * earlier refresh token would ignore the new one.
 */
export type RefreshAuthTokens = { refreshAuthTokens: { __typename: 'Tokens', accessToken: string, refreshToken: string } };

/**
 * Starts a login with nothing but the address, so it can be called without a session.
 */
export type RequestLoginLinkVariables = Exact<{
  emailAddress: Scalars['String']['input'];
}>;


/**
 * Echoes an address and gives no hint whether a user exists for it, so the screen should not claim
 * more than that a link was requested.
 */
export type RequestLoginLink = { requestLoginLink: { __typename: 'EmailAddress', emailAddress: string } };

/**
 * For a user whose link has expired: the id is taken from the old token, so the address need not
 * be typed again.
 */
export type RenewLoginLinkVariables = Exact<{
  userId: Scalars['ID']['input'];
}>;


/**
 * Returns only the user's id. The new link does not come through this answer.
 */
export type RenewLoginLink = { renewLoginLink: { __typename: 'UserId', userId: string } };

export type RegisterTradespersonVariables = Exact<{
  input: RegisterTradespersonInput;
}>;


/**
 * A nullable flag, so test for true before moving on to the login step.
 */
export type RegisterTradesperson = { registerTradesperson?: boolean | null };

export type ImpersonateUserVariables = Exact<{
  emailAddress: Scalars['String']['input'];
}>;


/**
 * Has exactly the shape of AuthenticateUser, so the same storing code works, and the earlier
 * user's tokens are overwritten unless they are kept elsewhere.
 */
export type ImpersonateUser = { impersonateUser: { __typename: 'Tokens', accessToken: string, refreshToken: string } };

/**
 * One optional filter. To compare two groups of invoices in one request, use the form of
 * GetInvoiceIncome.
 */
export type GetInvoiceStatsVariables = Exact<{
  filter?: InputMaybe<InvoiceStatsFilter>;
}>;


/**
 * Selects the counts and the sums for every state that has one. Sent and active appear only as
 * counts, because there are no sums for them.
 */
export type GetInvoiceStats = { tradesperson?: { __typename: 'Tradesperson', id: string, invoiceStats?: { __typename: 'InvoiceStats', sent: number, paid: number, unpaid: number, pending: number, disputed: number, unsent: number, overdue: number, active: number, totalAmounts: { __typename: 'InvoiceStatsTotalAmounts', paid: number, unpaid: number, unsent: number, overdue: number, pending: number, disputed: number } } | null } | null };

/**
 * Two filters of the same type that differ only in name, so swapping them compiles and would show
 * each income under the wrong heading.
 */
export type GetInvoiceIncomeVariables = Exact<{
  privateJobsFilter?: InputMaybe<InvoiceStatsFilter>;
  partnerJobsFilter?: InputMaybe<InvoiceStatsFilter>;
}>;


/**
 * Both properties are aliases for invoiceStats and select different states: private jobs give
 * paid, unpaid and overdue, partner jobs give paid and pending. Code for one half cannot read the
 * other half's fields.
 */
export type GetInvoiceIncome = { tradesperson?: { __typename: 'Tradesperson', id: string, privateJobsStats?: { __typename: 'InvoiceStats', paid: number, unpaid: number, overdue: number, totalAmounts: { __typename: 'InvoiceStatsTotalAmounts', paid: number, unpaid: number, overdue: number } } | null, partnerJobsStats?: { __typename: 'InvoiceStats', paid: number, pending: number, totalAmounts: { __typename: 'InvoiceStatsTotalAmounts', paid: number, pending: number } } | null } | null };

/**
 * The filter has only a job id, so without it the numbers are not limited to any period.
 */
export type GetQuoteStatsVariables = Exact<{
  filter?: InputMaybe<QuoteStatsFilter>;
}>;


/**
 * The counts and the sums have the same names one level apart, so make sure that a money display
 * reads from totalAmounts.
 */
export type GetQuoteStats = { tradesperson?: { __typename: 'Tradesperson', id: string, quoteStats?: { __typename: 'QuoteStats', unsent: number, sent: number, totalAmounts: { __typename: 'QuoteStatsTotalAmounts', unsent: number, sent: number } } | null } | null };

/**
 * The dates in the filter concern sending, so a period may leave out drafts from the numbers.
 */
export type GetRecordStatsVariables = Exact<{
  filter?: InputMaybe<RecordStatsFilter>;
}>;


/**
 * Use recordTypes for a breakdown and total for the whole, and expect types without records to be
 * absent.
 */
export type GetRecordStats = { tradesperson?: { __typename: 'Tradesperson', id: string, recordStats?: { __typename: 'RecordStats', total: number, drafts: number, recordTypes: Array<{ __typename: 'RecordTypeStats', recordType: string, count: number }> } | null } | null };

/**
 * Both bounds are required here, although JobFilter leaves them optional, so the numbers always
 * belong to a definite period.
 */
export type GetJobStatsVariables = Exact<{
  fulfillmentWindowStartAfter: Scalars['DateTime']['input'];
  fulfillmentWindowEndBefore: Scalars['DateTime']['input'];
}>;


/**
 * bookedJobs and completedJobs are aliases for jobStats with the total alone. Here completedJobs
 * is an object with a number, not a list.
 */
export type GetJobStats = { tradesperson?: { __typename: 'Tradesperson', id: string, bookedJobs?: { __typename: 'JobStats', total: number } | null, completedJobs?: { __typename: 'JobStats', total: number } | null } | null };

/**
 * Six moments describe three slots. They are all plain strings of the same type, so a swapped
 * start and end compiles; build them pairwise from the configured slot times and one day.
 */
export type GetJobStatsForDayVariables = Exact<{
  morningStartISOStr: Scalars['DateTime']['input'];
  morningEndISOStr: Scalars['DateTime']['input'];
  afternoonStartISOStr: Scalars['DateTime']['input'];
  afternoonEndISOStr: Scalars['DateTime']['input'];
  eveningStartISOStr: Scalars['DateTime']['input'];
  eveningEndISOStr: Scalars['DateTime']['input'];
}>;


/**
 * Three aliases for jobStats, each nullable. Treat a missing one as unknown and not as 0 jobs.
 */
export type GetJobStatsForDay = { tradesperson?: { __typename: 'Tradesperson', id: string, morning?: { __typename: 'JobStats', total: number } | null, afternoon?: { __typename: 'JobStats', total: number } | null, evening?: { __typename: 'JobStats', total: number } | null } | null };

/**
 * Takes a complete JobFilter, so the breakdown can be made for the same selection that a job list
 * shows.
 */
export type GetJobTypeStatsVariables = Exact<{
  filter?: InputMaybe<JobFilter>;
}>;


/**
 * The entries of jobTypes are any, so a typing mistake in their properties will not be noticed by
 * the compiler; convert them to a typed form once on receipt.
 */
export type GetJobTypeStats = { tradesperson?: { __typename: 'Tradesperson', id: string, jobStats?: { __typename: 'JobStats', total: number, jobTypes: Array<any> } | null } | null };

/**
 * Has no filter, so these figures can be read anywhere without building variables, and all callers
 * share one cached answer.
 */
export type TradespersonJobStatsVariables = Exact<{ [key: string]: never; }>;


/**
 * unbooked and booked are untyped JSON next to the numeric total, so look at their content before
 * displaying them as numbers.
 */
export type TradespersonJobStats = { tradesperson?: { __typename: 'Tradesperson', id: string, jobStats?: { __typename: 'JobStats', total: number, unbooked: any, booked: any } | null } | null };

/**
 * The two dates are yyyy-MM-dd text as in CompletedJobsFilter, not the DateTime moments used by
 * CompletedJobIdsForDay.
 */
export type CompletedJobsVariables = Exact<{
  after: Scalars['String']['input'];
  before: Scalars['String']['input'];
}>;


/**
 * An array with a day and a count each. The same property name stands for other shapes elsewhere,
 * so import the type from this operation and not from a similar one.
 */
export type CompletedJobs = { tradesperson?: { __typename: 'Tradesperson', id: string, completedJobs?: Array<{ __typename: 'JobsCompletedDay', day: string, count: number }> | null } | null };

/**
 * Both the sheet and a key are needed, as the file is stored for one particular sheet. Two files
 * need different keys to be told apart.
 */
export type RequestSignedJobSheetAssetUploadUrlVariables = Exact<{
  jobSheetId: Scalars['ID']['input'];
  key: Scalars['String']['input'];
}>;


/**
 * Post the signed fields and the file to uploadUrl first, and put destinationUrl into the report
 * only when that has succeeded; otherwise the report would point to a file that is not there.
 */
export type RequestSignedJobSheetAssetUploadUrl = { requestSignedJobSheetAssetUploadURL?: { __typename: 'RequestSignedJobSheetAssetUploadURLMutationResult', destinationUrl: string, uploadUrl: string, signedFields: any } | null };

/**
 * Takes the keys used for uploading and not the addresses under which the files can be read.
 */
export type DeleteJobSheetAssetsVariables = Exact<{
  jobSheetId: Scalars['ID']['input'];
  keys: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


/**
 * Remove the references from the report as well, because this result covers the files only and the
 * sheet is not part of it.
 */
export type DeleteJobSheetAssets = { deleteJobSheetAssets?: { __typename: 'DeleteJobSheetAssetsMutationResult', deletedKeys: Array<string> } | null };

/**
 * Only a key is sent, without any owner, so the profile concerned follows from the session.
 */
export type RequestCompanyLogoAssetUploadUrlVariables = Exact<{
  key: Scalars['String']['input'];
}>;


/**
 * Has the fields of the job-sheet upload, so the same posting code can be used. The address still
 * has to be saved in the profile afterwards.
 */
export type RequestCompanyLogoAssetUploadUrl = { requestCompanyLogoAssetUploadURL?: { __typename: 'RequestCompanyLogoAssetUploadURLMutationResult', destinationUrl: string, uploadUrl: string, signedFields: any } | null };

/**
 * The user's id is optional, in contrast to the key, so leave it out where the session already
 * identifies the owner.
 */
export type RequestSignatureAssetUploadUrlVariables = Exact<{
  key: Scalars['String']['input'];
  userId?: InputMaybe<Scalars['ID']['input']>;
}>;


/**
 * Save destinationUrl in the profile or in the record, depending on whose signature it is, once
 * the file has been posted to uploadUrl.
 */
export type RequestSignatureAssetUploadUrl = { requestSignatureAssetUploadURL?: { __typename: 'RequestSignatureAssetUploadURLMutationResult', destinationUrl: string, uploadUrl: string, signedFields: any } | null };
