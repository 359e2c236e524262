import { expect, test } from 'vitest';
import { isPromptDue } from './updatePrompt';

// The clocks went forward in the night: a day later means at the same time of day.
const now = new Date('2024-03-31T12:00');
const dayAgo = '2024-03-30T11:59:00Z';
const lessThanADayAgo = '2024-03-30T12:01:00Z';

test.each([
  ['just detected', null, lessThanADayAgo, false, false],
  ['just detected, but urgent', null, lessThanADayAgo, true, true],
  ['detected a day ago', null, dayAgo, false, true],
  ['asked today already', lessThanADayAgo, dayAgo, true, false],
  ['asked yesterday', dayAgo, dayAgo, false, true],
])('an update that was %s', (_, prompted, detected, canInstantlyUpdate, isDue) => {
  expect(isPromptDue(now, { prompted, detected, canInstantlyUpdate })).toBe(isDue);
});
