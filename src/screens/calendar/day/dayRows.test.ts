import { expect, test } from 'vitest';
import type { NearbyUnbookedAppointments } from '@/api/types';
import { getAnalyticsProps, parseNearbyAppointments } from './dayRows';

test('the first three unbooked jobs nearby are offered', () => {
  const nearbyUnbookedAppointments = [
    { jobId: 'a' },
    { jobId: 'booked', windowStart: 'x' },
    { jobId: 'half', windowEnd: 'x' },
    { jobId: 'b' },
    { jobId: 'c' },
    { jobId: 'd' },
  ];
  const data = { tradesperson: { nearbyUnbookedAppointments } } as NearbyUnbookedAppointments;
  expect(getAnalyticsProps(parseNearbyAppointments(data))).toEqual({
    job_id_1: 'a',
    job_id_2: 'b',
    job_id_3: 'c',
  });
});
