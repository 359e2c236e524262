import { expect, test } from 'vitest';
import { calculateDurationLabel, formatJobDuration, getJobTypeDuration } from './duration';

test.each([
  [0, '', ''],
  [45, '45 mins', '45m'],
  [60, '1h 0m', '1h '],
  [90, '1h 30m', '1h 30m'],
  [765, '12h 45m', '12h 45m'],
])('%d minutes: "%s", in the older details "%s"', (minutes, label, older) => {
  expect(calculateDurationLabel(minutes)).toBe(label);
  expect(formatJobDuration(minutes)).toBe(older);
});

test('a job type without a duration, or unknown, takes 45 minutes', () => {
  const types = [
    null,
    { name: 'plumbing_repair', duration: 0 },
    { name: 'personal', duration: 90 },
  ];
  const durations = ['plumbing_repair', 'personal', 'other'].map((name) =>
    getJobTypeDuration(types, name),
  );
  expect(durations).toEqual([45, 90, 45]);
});
