import { expect, test } from 'vitest';
import { getCountdown, getDateOfReminder, moveNextCheck } from './reminder';

const now = new Date('2026-03-18T16:00');

test.each([
  ['2026-05-27', '2 months till next check'],
  ['2026-05-02', '6 weeks till next check'],
  // The clocks go forward in between.
  ['2026-04-01', '2 weeks till next check'],
  ['2026-03-28', '1 week till next check'],
  ['2026-03-23', 'Next check due soon'],
])('before a check on %s it says "%s"', (nextCheck, countdown) => {
  expect(getCountdown(nextCheck, now)).toBe(countdown);
});

test('a reminder goes out two weeks before the check', () => {
  expect(getDateOfReminder('2026-06-30')).toBe('2026-06-16');
});

test.each([
  ['moves along', '2026-06-16', { dateOfReminder: '2026-07-01' }],
  ['is not set by that', null, {}],
])('with the next check its reminder %s', (_, dateOfReminder, moved) => {
  const dateOfNextCheck = '2026-07-15';
  expect(moveNextCheck({ dateOfReminder }, dateOfNextCheck)).toEqual({ dateOfNextCheck, ...moved });
});
