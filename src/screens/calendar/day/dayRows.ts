import type { TimePeriod } from '@/core/time/dates';
import type { ParsedCalendarDay, TimeFrame } from '@/jobs/day/calendarDay';

export type DayRow =
  | { kind: 'window'; timeFrame: TimeFrame }
  | { kind: 'nearby'; appointmentIds: string[] }
  | { kind: 'job'; jobId: string; appointmentId: string };

/**
 * The day from top to bottom. As long as a window with bookings isn't over, it also offers the
 * unbooked jobs near them.
 */
export function toDayRows({ total, windows }: ParsedCalendarDay, now: Date): DayRow[] {
  if (total === 0) return [];
  return windows.flatMap(({ timeFrame, end, jobIds, appointmentIds }): DayRow[] => [
    { kind: 'window', timeFrame },
    ...(jobIds.length > 0 && now < end ? [{ kind: 'nearby', appointmentIds } as const] : []),
    ...jobIds.map((jobId, index) => ({
      kind: 'job' as const,
      jobId,
      appointmentId: appointmentIds[index],
    })),
  ]);
}

/** What an empty day says, by `getTimePeriod`. */
export const EMPTY_STATE_MESSAGES: Record<TimePeriod, string> = {
  today: 'There are no jobs booked',
  Past: 'There were no jobs completed',
  Future: 'There are no jobs booked',
};
