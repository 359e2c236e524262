import { differenceInHours } from 'date-fns';
import type { SlotRating } from '@/api/generated/types';
import type { Job } from '../store';
import { isBetween } from './lists';

/** A four-hour window with so many jobs is full. */
const JOBS_PER_WINDOW = 2;

/** How much the rating of a slot speaks for it. The app recommends from 0.7. */
const SCORES: Record<SlotRating, number> = { eco: 0.9, ok: 0.5, quiet: 0.4, busy: 0.1 };

/** The part of a postcode that stands for the neighbourhood. */
export const getDistrict = ({ address }: Job) => address?.postcode?.split(' ')[0];

/** Rates a slot for a job: best is one in which the engineer is nearby anyway. */
export function rateSlot(
  job: Job,
  { startDateTime, endDateTime }: { startDateTime: string; endDateTime: string },
  jobs: Job[],
) {
  const others = jobs.filter(
    (other) =>
      other !== job &&
      isBetween(other.appointment.windowStart, startDateTime, endDateTime) &&
      isBetween(other.appointment.windowEnd, startDateTime, endDateTime),
  );
  const windows = Math.min(3, Math.ceil(differenceInHours(endDateTime, startDateTime) / 4));
  const rating = rate(others, windows * JOBS_PER_WINDOW, getDistrict(job));
  return { score: SCORES[rating], rating };
}

function rate(others: Job[], places: number, district: string | undefined): SlotRating {
  if (others.length >= places) return 'busy';
  if (others.some((other) => getDistrict(other) === district)) return 'eco';
  return others.length ? 'ok' : 'quiet';
}
