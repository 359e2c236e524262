import type { JobView } from '../jobView';
import type { JobStatus } from '../rules';

type Look = Pick<JobView, 'isCallout' | 'isBooked' | 'isLateInAutobook'>;

/** What presses for time stands out: callouts that nobody has booked, jobs that autobooking can't place. */
export function getCardColors({ isCallout, isBooked, isLateInAutobook }: Look, status: JobStatus) {
  const isLate = isLateInAutobook && status.includes('Autobook');
  const isUrgent = isCallout && !isBooked && status !== 'Booking';
  return {
    border: isLate ? 'error' : isCallout && status === 'Unbooked' ? 'warning' : undefined,
    actions: isUrgent ? 'warning' : isLateInAutobook ? 'error' : undefined,
  } as const;
}
