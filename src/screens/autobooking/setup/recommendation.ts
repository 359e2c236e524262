import type { Appointments, TradespersonDetails } from '@/api/types';
import { calculateRecommendedSlots } from '@/jobs/actions/autobook';
import { toServices } from '../jobs/services';
import { USUAL_JOBS_PER_SLOT } from '../slots/slots';

/** How many slots a week it takes to get the unbooked services booked in. */
export function recommendSlots([appointments, profile]: [Appointments, TradespersonDetails]) {
  const waiting = toServices(appointments).filter(({ canBeAutobooked }) => canBeAutobooked);
  // An engineer who takes no jobs at all in a slot has not chosen a number yet.
  const jobsPerSlot = profile.tradesperson?.maxJobsPerSlot || USUAL_JOBS_PER_SLOT;
  const slots = calculateRecommendedSlots(waiting.length, jobsPerSlot, {
    recurring: true,
    minSlots: 3,
  });
  return `We recommend ${slots} slots per week for you.`;
}
