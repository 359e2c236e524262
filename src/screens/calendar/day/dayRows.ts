import type { NearbyUnbookedAppointments } from '@/api/types';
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

const SHOWN = 3;

/** The first unbooked jobs near a window's bookings. */
export const parseNearbyAppointments = (data?: NearbyUnbookedAppointments) =>
  (data?.tradesperson?.nearbyUnbookedAppointments ?? [])
    .filter(({ windowStart, windowEnd }) => !windowStart && !windowEnd)
    .slice(0, SHOWN);

/** The offered jobs for analytics: job_id_1, job_id_2, job_id_3. */
export const getAnalyticsProps = (appointments: { jobId?: string | null }[]) =>
  Object.fromEntries(
    appointments.map(({ jobId }, index) => [`job_id_${index + 1}`, jobId ?? null]),
  );
