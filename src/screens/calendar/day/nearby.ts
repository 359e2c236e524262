import type { NearbyUnbookedAppointments } from '@/api/types';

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
