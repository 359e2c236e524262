import type * as schema from '@/api/types';
import type { Reachable } from '@/customers/phoneNumbers';

export type JobTag = Pick<schema.JobTag, 'name' | 'label' | 'style'>;
export type JobType = Pick<schema.JobType, 'name' | 'group'>;
export type JobWindow = Pick<schema.TimeWindow, 'startDateTime' | 'endDateTime'>;
export type JobContact = Reachable &
  Pick<schema.Contact, 'id' | 'fullName' | 'contactType' | 'customerId' | 'tags'>;
type JobAddress = Pick<schema.Address, 'id' | 'line1' | 'line2' | 'town' | 'postcode'>;
type JobInformation = Pick<
  schema.JobAdditionalInformation,
  'key' | 'label' | 'value' | 'displayOnJobCard'
>;
type PreApproval = Pick<schema.CostsPreApproval, 'validCost' | 'boilerMake' | 'totalCost'>;

/** A job as the rules read it: every job query selects at least what isn't optional here. */
export type JobRecord = Pick<
  schema.Job,
  | 'id'
  | 'isPrivateJob'
  | 'completedAt'
  | 'bookedBy'
  | 'appointmentId'
  | 'duration'
  | 'startTime'
  | 'startLabel'
> & {
  type?: JobType | null;
  brand?: Pick<schema.Brand, 'name'> | null;
  tags: JobTag[];
  contactList: JobContact[];
  address?: JobAddress | null;
  additionalInformation?: JobInformation[] | null;
  fulfillmentWindow?: JobWindow | null;
  metadata?: { costsPreApproval?: PreApproval | null } | null;
};

/** A job's latest appointment. */
export type AppointmentRecord = Pick<
  schema.Appointment,
  | 'id'
  | 'windowStart'
  | 'windowEnd'
  | 'canBeAutobooked'
  | 'setForAutobooking'
  | 'setForAutobookingAt'
>;
