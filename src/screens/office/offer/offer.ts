import type { GetPrivateJobsInterest } from '@/api/types';

type Engineer = NonNullable<GetPrivateJobsInterest['tradesperson']>;
export type Interest = Engineer['privateJobsInterest'];

/** Where the engineer stands with the offer of private jobs: free for some days, then by a waiting list. */
export type OfferState = 'doNotShow' | 'optIn' | 'joinWaitList' | 'onWaitList' | 'congratulations';

export function getOfferState(interest: Interest | undefined): OfferState {
  const days = interest?.numberOfDaysRemaining;
  if (!interest || typeof days !== 'number') return 'doNotShow';
  if (interest.optedInAt) return 'congratulations';
  if (interest.onWaitListAt) return 'onWaitList';
  return days > 0 ? 'optIn' : 'joinWaitList';
}

export function getHighlightText(days?: number | null) {
  if (!days) return undefined;
  return days === 1 ? 'Free offer valid until Midnight' : `Only ${days} days left to join`;
}
