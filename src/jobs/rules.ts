import { isAfter } from 'date-fns/isAfter';
import { differenceInCalendarDays, parseISO } from '@/core/time/dates';
import { canCall, canSMS } from '@/customers/phoneNumbers';
import type { MessageColorKey, TagMessageColorKey } from '@/ui/theme/tokens';
import type { AppointmentRecord, JobContact, JobRecord, JobWindow } from './job';

export type JobStatus =
  | 'Done'
  | 'Uncompleted'
  | 'Booked'
  | 'Unbooked'
  | 'In Autobook'
  | 'In Autobook 1 day'
  | `In Autobook ${number} days`
  /** Given by the booking screen to the job that is being booked. */
  | 'Booking'
  /** Given by the brand card to a job with the No Access tag. */
  | 'No Access';

export type JobCategory =
  | 'Completed'
  | 'Unbooked Private'
  | 'Booked Private'
  /** Sent to autobook, and not booked so far. */
  | 'Could not be Autobooked'
  | 'Booked Services'
  | 'Unbooked Services'
  | 'Booked Callouts'
  | 'Unbooked Callouts'
  | 'Unknown';

export type JobAction =
  | 'Book'
  | 'Reschedule'
  | 'Call'
  | 'SMS'
  | 'DurationAndStart'
  | 'Delete'
  | 'Decline'
  | 'Autobook'
  | 'NoAccess';

type Booked = { isBooked: boolean; isComplete: boolean; appointment?: AppointmentRecord | null };

/** A job is booked when its window has both ends. */
export const hasFulfillmentWindow = (job?: { fulfillmentWindow?: JobWindow | null } | null) =>
  Boolean(job?.fulfillmentWindow?.startDateTime && job.fulfillmentWindow.endDateTime);

const isBeingAutobooked = (isBooked: boolean, appointment?: AppointmentRecord | null) =>
  !isBooked && Boolean(appointment?.setForAutobooking);

/** Midnights since the appointment was handed to autobooking. */
export const getAutobookDays = (appointment: AppointmentRecord | null | undefined, now: Date) =>
  appointment?.setForAutobookingAt
    ? differenceInCalendarDays(now, parseISO(appointment.setForAutobookingAt))
    : 0;

export function getJobStatus(
  { isBooked, isComplete, appointment }: Booked,
  windowEnd: string | null | undefined,
  now: Date,
): JobStatus {
  if (isComplete) return 'Done';
  if (isBooked) return windowEnd && isAfter(now, parseISO(windowEnd)) ? 'Uncompleted' : 'Booked';
  if (!isBeingAutobooked(isBooked, appointment)) return 'Unbooked';

  const days = getAutobookDays(appointment, now);
  if (days > 1) return `In Autobook ${days} days`;
  return days === 1 ? 'In Autobook 1 day' : 'In Autobook';
}

type StatusColor = MessageColorKey | TagMessageColorKey;

const STATUS_COLORS: Record<string, StatusColor> = {
  Booked: 'action',
  Done: 'success',
  Uncompleted: 'warning',
  'No Access': 'red',
};

export const getJobStatusColor = (status: string): StatusColor =>
  status.includes('Autobook') ? 'blue' : (STATUS_COLORS[status] ?? 'dark');

/** From here on a job that autobooking can't place is marked as an error. */
export const LATE_AUTOBOOK_DAYS = 28;

/** The colour of the day count in "In Autobook 23 days". */
export function getAutobookDaysColor(label: string) {
  const days = Number(label.match(/\d+/)?.[0] ?? 0);
  if (days >= LATE_AUTOBOOK_DAYS) return 'red';
  return days >= 21 ? 'orange' : 'green';
}

export function getJobCategory(
  job: Pick<JobRecord, 'isPrivateJob' | 'type'>,
  { isBooked, isComplete, appointment }: Booked,
): JobCategory {
  if (isComplete) return 'Completed';
  if (job.isPrivateJob) return isBooked ? 'Booked Private' : 'Unbooked Private';
  if (isBeingAutobooked(isBooked, appointment)) return 'Could not be Autobooked';
  if (job.type?.group === 'service') return isBooked ? 'Booked Services' : 'Unbooked Services';
  if (job.type?.group === 'repair') return isBooked ? 'Booked Callouts' : 'Unbooked Callouts';
  return 'Unknown';
}

export const categoryIsIn = (categories: JobCategory[], category: JobCategory) =>
  categories.includes(category);

const ACTIONS: Record<JobCategory, JobAction[]> = {
  'Unbooked Private': ['Book', 'Call', 'SMS', 'Delete'],
  'Booked Private': ['Reschedule', 'Call', 'SMS', 'DurationAndStart', 'Delete'],
  Completed: ['Call', 'SMS'],
  'Unbooked Callouts': ['Book', 'Decline'],
  'Unbooked Services': ['Book', 'Autobook', 'Decline', 'NoAccess'],
  'Could not be Autobooked': ['Book', 'Call', 'Decline', 'NoAccess'],
  'Booked Callouts': ['Reschedule', 'Call', 'SMS'],
  'Booked Services': ['Reschedule', 'Call', 'SMS', 'DurationAndStart', 'NoAccess'],
  Unknown: [],
};

/** What a job of that category allows, without the calls and texts that its contact can't take. */
export const getActionListConfigJobs = (category: JobCategory, contact?: JobContact) =>
  ACTIONS[category].filter(
    (action) => (action !== 'Call' || canCall(contact)) && (action !== 'SMS' || canSMS(contact)),
  );

export const isCallout = (job: Pick<JobRecord, 'isPrivateJob' | 'type'>) =>
  !job.isPrivateJob && job.type?.group === 'repair';

export const isRecall = (job: Pick<JobRecord, 'type'>) =>
  Boolean(job.type?.name?.toLowerCase().includes('recall'));

type Look = { isCallout: boolean; isBooked: boolean; isLateInAutobook: boolean };

/** What presses for time stands out: callouts that nobody has booked, jobs that autobooking can't place. */
export function getCardColors({ isCallout, isBooked, isLateInAutobook }: Look, status: JobStatus) {
  const isLate = isLateInAutobook && status.includes('Autobook');
  const isUrgent = isCallout && !isBooked && status !== 'Booking';
  return {
    border: isLate ? 'error' : isCallout && status === 'Unbooked' ? 'warning' : undefined,
    actions: isUrgent ? 'warning' : isLateInAutobook ? 'error' : undefined,
  } as const;
}
