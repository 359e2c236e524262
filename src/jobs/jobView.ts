import { getAddressString, getTwoLineAddress } from '@/customers/addresses';
import { getCostsPreApprovalLabel } from './costsPreApproval';
import type { AppointmentRecord, JobRecord } from './job';
import { checkTags, findTag, getBookedBy, getJobLabel, getJobReferenceId } from './labels';
import { getJobPrimaryContact, getContactFullName } from './primaryContact';
import {
  categoryIsIn,
  getActionListConfigJobs,
  getAutobookDays,
  getJobCategory,
  hasFulfillmentWindow,
  isCallout,
  isRecall,
  LATE_AUTOBOOK_DAYS,
} from './rules';

export type JobView<Job extends JobRecord = JobRecord> = ReturnType<typeof jobView<Job>>;

/**
 * A job as cards, details and lists show it; `job` and `appointment` are passed through for what
 * needs no rule. A job without an appointment counts as not booked.
 */
export function jobView<Job extends JobRecord>(
  job: Job,
  appointment: AppointmentRecord | null | undefined,
  now: Date,
  surface: 'card' | 'details' | 'olderDetails' = 'card',
) {
  const { tags, type, address } = job;

  // The older details' query has no window of the job's own.
  const fulfillmentWindow =
    surface === 'olderDetails'
      ? { startDateTime: appointment?.windowStart, endDateTime: appointment?.windowEnd }
      : job.fulfillmentWindow;
  const isBooked = hasFulfillmentWindow({ fulfillmentWindow });
  const isComplete = Boolean(job.completedAt);
  const state = { isBooked, isComplete, appointment };
  const jobCategory = getJobCategory(job, state);

  const { contact: primaryContact, problem: contactProblem } = getJobPrimaryContact(job);

  // A card is always headed; the details say themselves that a type is missing.
  const isUntitled = surface === 'details' && !type?.name;
  const label = isUntitled ? undefined : getJobLabel(type, tags, isCallout(job));
  const isMarkedRecall = isRecall(job) && label !== 'Recall';

  const additionalInformation = (job.additionalInformation ?? []).filter(
    ({ displayOnJobCard, value }) => displayOnJobCard && value,
  );

  return {
    job,
    appointment,
    appointmentId: job.appointmentId ?? appointment?.id,
    fulfillmentWindow,
    isBooked,
    isComplete,
    jobCategory,
    /** What the job's category allows, in order. */
    actionList: getActionListConfigJobs(jobCategory, primaryContact),

    primaryContact,
    contactName: getContactFullName(primaryContact),
    contactProblem,

    label,
    /** Stands before the label in the warning colour. */
    mark: isMarkedRecall ? 'Recall' : isCallout(job) ? 'Callout' : undefined,
    brandTag: findTag(tags, 'brand'),
    reference: getJobReferenceId(tags),
    bookedBy: getBookedBy(job.bookedBy),
    addressText: getTwoLineAddress(address),
    townAndPostCode: getAddressString(address),

    isCallout: isCallout(job),
    isVulnerable: checkTags(tags, 'VULNERABLE'),
    isOOH: checkTags(tags, 'OOH'),
    isNoAccess: checkTags(tags, 'NO ACCESS'),
    /** Autobooking has not placed the job for weeks. */
    isLateInAutobook: !isBooked && getAutobookDays(appointment, now) >= LATE_AUTOBOOK_DAYS,

    additionalInformation,
    shouldShowAdditionalJobInformation:
      additionalInformation.length > 0 &&
      categoryIsIn(['Booked Callouts', 'Unbooked Callouts'], jobCategory),
    /** How often the customer must have been called before a No Access report. */
    noAccessCallAttempts: jobCategory === 'Booked Services' ? 0 : 3,
    costsPreApprovalLabel: getCostsPreApprovalLabel(job, jobCategory),
  };
}
