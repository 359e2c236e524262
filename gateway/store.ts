import type * as schema from '@/api/types';
import { createWork, type Volume } from './sample/work';
import { createAccountStore } from './subjects/accountStore';

/**
 * Everything the gateway knows, in memory: plain records that refer to each
 * other directly, so that a change of a customer's name shows on every job and
 * invoice. Resolvers work out the rest: states, tags, totals.
 *
 * The same moment always gives the same store. `volume` asks for more jobs than
 * one engineer has.
 */
export function createStore(now: Date, volume: Volume = {}) {
  return { ...createWork(now, volume), ...createAccountStore(now) };
}

export type Store = ReturnType<typeof createStore>;

/** What an engineer works with. */
export type Work = {
  partners: Partner[];
  jobTypes: JobType[];
  customers: Customer[];
  /** What another product's export holds, by column. */
  gesCustomers: Record<string, string>[];
  jobs: Job[];
  /** Earlier visits to the partners' addresses. */
  visits: Visit[];
  invoices: Invoice[];
  quotes: Quote[];
  certificates: Certificate[];
  /** Latest first. */
  notifications: Notification[];
  /** Numbering of new documents. */
  counters: Counter[];
  weeklySlots: WeeklySlot[];
  /** Slots of single days that differ from the week's. */
  datedSlots: DatedSlot[];
};

/** A type of the schema as a plain record, to any depth: the server knows the type names. */
type Plain<Type> = Type extends (infer Item)[]
  ? Plain<Item>[]
  : Type extends object
    ? { [Key in keyof Type as Key extends '__typename' ? never : Key]: Plain<Type[Key]> }
    : Type;

export type Address = Plain<schema.Address>;
export type Contact = Plain<schema.Contact>;
export type Customer = Plain<schema.Customer>;
export type Notification = Plain<schema.Notification>;
type Counter = Plain<schema.TradespersonCounter>;
export type LineItem = Plain<schema.LineItem>;
export type Dispute = Plain<schema.Dispute>;

/** Job types by key, such as `boiler_service`. */
export type JobType = { id: string; name: string; group: string; duration: number };

/** A source of jobs, and how its jobs are marked. */
export type Partner = {
  id: string;
  partnerId: string;
  slug: 'private' | 'brightwell' | 'zervio';
  name: string;
  status: string;
  availableAction: string | null;
  messageForResolution: string | null;
  unavailableDates: Plain<schema.UnavailableDateRange>[];
  brand: { name: string; style: schema.TagStyle };
};

export type Job = {
  id: string;
  referenceId: string;
  partner: Partner;
  type: JobType;
  address: Address | null;
  contactList: Contact[];
  appointment: Appointment;
  /** Only partner jobs have one. */
  jobSheet: JobSheet | null;
  createdAt: string;
  updatedAt: string;
  bookedAt: string | null;
  /** `tradesperson`, `partner`, or `contact` when autobook did it. */
  bookedBy: string | null;
  startedTravelAt: string | null;
  startedAt: string | null;
  completedAt: string | null;
  completedBy: string | null;
  /** Minutes; without them the job type's hold. */
  duration: number | null;
  startTime: string | null;
  startLabel: string | null;
  notes: string;
  ownershipType: schema.OwnershipType;
  /** Marks that the app looks for among the tags. */
  marks: ('VULNERABLE' | 'OOH' | 'NO ACCESS')[];
  additionalInformation: Plain<schema.JobAdditionalInformation>[];
  costsPreApproval: Plain<schema.CostsPreApproval> | null;
  rateCard: Plain<Pick<schema.Job, 'invoicingDetails' | 'invoicingRateId'>> | null;
};

/** The booking of a job. Without a window it is unbooked. */
type Appointment = {
  id: string;
  windowStart: string | null;
  windowEnd: string | null;
  /** Since when autobook has been trying. */
  setForAutobookingAt: string | null;
  bookingCommsEnabled: boolean;
};

/** A filled form: its sections by name. */
export type Report = { sections: Record<string, unknown> };

export type JobSheet = {
  id: string;
  /** Names the definition in `sample/definitions`. */
  definitionId: string;
  report: Report;
  submittedAt: string | null;
};

export type Visit = Plain<schema.JobHistory> & { addressReferenceId: string };

/** What invoices and quotes share. */
type Paper = {
  id: string;
  createdAt: string;
  job: Job | null;
  contact: Contact | null;
  contactAddress: Address | null;
  jobAddress: Address | null;
  sentAt: string | null;
  lineItems: LineItem[];
  /** `fixed` or `percent`. */
  discountType: string | null;
  discountAmount: number | null;
  additionalComment: string | null;
};

export type Invoice = Paper & {
  partner: Partner;
  invoiceNumber: string;
  /** The partner's reference of the job; it outlives the job. */
  jobReferenceId: string | null;
  invoicedAt: string;
  /** yyyy-MM-dd. */
  dueDate: string;
  paymentToDate: number;
  paidAt: string | null;
  disputedAt: string | null;
  disputes: Dispute[];
  quoteId: string | null;
};

export type Quote = Paper & { quoteNumber: string; quotedAt: string };

export type Certificate = Omit<
  Plain<schema.ZervioRecord>,
  'report' | 'definition' | 'tags' | 'jobId' | 'jobReferenceId' | 'contact'
> & { contact: Contact | null; job: Job | null; definitionId: string; report: Report };

export type WeeklySlot = Plain<schema.DefaultAvailabilityItem>;

export type DatedSlot = Plain<schema.CustomAvailabilityItem>;
