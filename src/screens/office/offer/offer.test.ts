import { expect, test } from 'vitest';
import { getHighlightText, getOfferState, type Interest } from './offer';

const open = { __typename: 'PrivateJobsInterest', id: '1', numberOfDaysRemaining: 3 } as const;
const date = '2026-03-01T00:00:00.000Z';

test.each<[Interest | undefined, ReturnType<typeof getOfferState>]>([
  [undefined, 'doNotShow'],
  [null, 'doNotShow'],
  [{ ...open, numberOfDaysRemaining: null, optedInAt: date }, 'doNotShow'],
  [open, 'optIn'],
  [{ ...open, numberOfDaysRemaining: 0 }, 'joinWaitList'],
  [{ ...open, numberOfDaysRemaining: 0, onWaitListAt: date }, 'onWaitList'],
  [{ ...open, numberOfDaysRemaining: 0, onWaitListAt: date, optedInAt: date }, 'congratulations'],
])('%o: %s', (interest, state) => {
  expect(getOfferState(interest)).toBe(state);
});

test.each([
  [0, undefined],
  [1, 'Free offer valid until Midnight'],
  [2, 'Only 2 days left to join'],
])('%i days remain: %s', (days, text) => {
  expect(getHighlightText(days)).toBe(text);
});
