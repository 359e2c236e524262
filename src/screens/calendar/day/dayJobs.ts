import type { CompletedJobIdsForDay, JobIdsForDay } from '@/api/types';
import { startOfDay } from '@/core/time/dates';
import type { SlotShape } from '@/core/time/slots';
import { parseCalendar } from '@/jobs/day/calendarDay';
import type { JobWindow } from '@/jobs/job';

type Jobs = NonNullable<CompletedJobIdsForDay['tradesperson']>['completedJobs'];

const toJobs = (jobs: Jobs) => (jobs?.edges ?? []).flatMap((edge) => edge?.node ?? []);
const toIds = (jobs: { id: string }[]) => jobs.map(({ id }) => id);

/** What was done on a day. */
export function parseCompletedJobs({ tradesperson }: CompletedJobIdsForDay) {
  const completedJobs = toIds(
    toJobs(tradesperson?.completedJobs).filter(({ completedAt }) => completedAt),
  );
  return { total: completedJobs.length, completedJobs };
}

/** Today's open bookings by window, what is done, and apart from these what earlier days left over. */
export function parseToday(
  data: JobIdsForDay,
  day: Date,
  dailySlotShape: readonly SlotShape[] | undefined,
  now: Date,
) {
  const { total, completedJobs } = parseCompletedJobs(data);
  const open = parseCalendar(data.tradesperson?.calendar?.[0], day, dailySlotShape, completedJobs);
  const leftOver = toJobs(data.tradesperson?.uncompletedPastJobs).filter(
    ({ completedAt, fulfillmentWindow }) => {
      const start = fulfillmentWindow?.startDateTime;
      return !completedAt && start && new Date(start) < startOfDay(now);
    },
  );
  return {
    ...open,
    total: open.total + total,
    completedJobs,
    uncompletedPastJobs: toIds(leftOver),
  };
}

/** Jobs by the window in which they start, in the order given. */
export function calendarJobsForSlots(
  day: Date,
  jobs: { id: string; fulfillmentWindow?: JobWindow | null }[],
  dailySlotShape: readonly SlotShape[] | undefined,
) {
  const appointments = jobs.map(({ id, fulfillmentWindow }) => ({
    id,
    jobId: id,
    windowStart: fulfillmentWindow?.startDateTime,
    windowEnd: fulfillmentWindow?.endDateTime,
  }));
  const { windows } = parseCalendar({ appointments }, day, dailySlotShape);
  const [morningJobs, afternoonJobs, eveningJobs] = windows.map(({ jobIds }) => jobIds);
  return { morningJobs, afternoonJobs, eveningJobs };
}
