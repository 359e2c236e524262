import { trackEvent } from '@/core/services/analytics';
import type { JobRecord, JobWindow } from './job';

/** Any job query's answer will do. */
export type TrackedJob = Pick<JobRecord, 'id' | 'brand' | 'type'> & {
  address?: { town?: string | null } | null;
};

/** What every event about a job says of it. */
export const identifyJob = ({ id, type }: Pick<JobRecord, 'id' | 'type'>) => ({
  job_id: id,
  job_type: type?.name ?? null,
});

const identify = (job: TrackedJob) => ({
  ...identifyJob(job),
  job_source: job.brand?.name ?? null,
});
const cityOf = ({ address }: TrackedJob) => address?.town ?? null;

const ended = (job: TrackedJob) => ({ ...identify(job), job_city: cityOf(job) });

/** The collector expects every column, also those that the app has no value for. */
const worked = (job: TrackedJob) => ({
  ...ended(job),
  job_source_type: null,
  job_description: null,
  job_distance_from_tradesperson_home: null,
  tradesperson_distance_from_job: null,
  booking_type: null,
  recommended_job: null,
});

export const trackJobCompleted = (job: TrackedJob) => trackEvent('Job Completed', ended(job));
export const trackJobDeleted = (job: TrackedJob) => trackEvent('Job Deleted', ended(job));
export const trackJobDeclined = (job: TrackedJob) => trackEvent('Job Declined', ended(job));

export const trackJobEnRoute = (job: TrackedJob) => trackEvent('Job En Route', worked(job));
export const trackStartJob = (job: TrackedJob) => trackEvent('Start Job', worked(job));
export const trackJobSheetSubmitted = (job: TrackedJob) =>
  trackEvent('Job Sheet Submitted', worked(job));

export const trackCustomerContactedJob = (
  job: TrackedJob,
  contactType: 'call' | 'phone' | 'sms',
  screenName: string,
) =>
  trackEvent('Contact customer click', {
    ...worked(job),
    contact_type: contactType,
    selected_screen_name: screenName,
  });

export const trackCustomerContactedBooking = (job: TrackedJob) =>
  trackEvent('Customer Contacted About Booking', { ...identify(job), city: cityOf(job) });

export const trackJobBookingStarted = (job: TrackedJob, screenName: string, isReschedule = false) =>
  trackEvent(isReschedule ? 'Job Reschedule Started' : 'Job booking started', {
    ...identify(job),
    selected_screen_name: screenName,
  });

export const trackJobBooked = (
  job: TrackedJob,
  { startDateTime, endDateTime }: JobWindow,
  screenName?: string,
  isReschedule = false,
) =>
  trackEvent(isReschedule ? 'Job Reschedule Completed' : 'Job Booked', {
    ...identify(job),
    job_type: job.type?.name ?? '',
    is_reschedule: isReschedule,
    start_date_time: startDateTime ?? null,
    end_date_time: endDateTime ?? null,
    city: null,
    selected_screen_name: screenName ?? null,
  });

export const trackJobSheetSectionCompleted = (
  job: TrackedJob,
  sectionName: string,
  isComplete: boolean,
) =>
  trackEvent(isComplete ? 'Job Sheet Section Completed' : 'Job Sheet Section Saved Incomplete', {
    ...identify(job),
    job_sheet_section_name: sectionName,
    city: cityOf(job),
  });

type PreApproval = {
  /** The total as money without a currency sign; "NaN" when no number was entered. */
  value: string;
  /** The form's answer to whether the policy covers the repair. */
  policyCovered?: string;
};

function getRejection(policyCovered?: string) {
  if (!policyCovered) return null;
  return policyCovered === 'YES' ? 'cost_too_high' : 'not_covered_by_policy';
}

const preApproval = (job: TrackedJob, { value, policyCovered }: PreApproval) => ({
  ...identifyJob(job),
  brand: job.brand?.name ?? null,
  cost_approval_value: value === 'NaN' ? 'N/A' : value,
  cost_approval_currency: 'GBP',
  rejection_reason: getRejection(policyCovered),
});

export const trackJobCostPreApprovalRequested = (job: TrackedJob, costs: PreApproval) =>
  trackEvent('Pre-approval requested', preApproval(job, costs));
export const trackJobCostPreApprovalCancelled = (job: TrackedJob, costs: PreApproval) =>
  trackEvent('Pre-approval cancelled', preApproval(job, costs));
export const trackJobCostPreApprovalNotPossible = (job: TrackedJob, costs: PreApproval) =>
  trackEvent('Pre-approval not possible', preApproval(job, costs));
