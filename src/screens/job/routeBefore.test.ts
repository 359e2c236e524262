import { expect, test } from 'vitest';
import { findRouteBefore } from './routeBefore';

test.each([
  [['Calendar', 'JobInfo'], 'Calendar'],
  [['Office', 'PartnerJobs', 'JobInfo', 'ContactDetails', 'JobInfo'], 'PartnerJobs'],
  [['JobInfo'], undefined],
  [['Home', 'Job'], undefined],
  [[], undefined],
])('%j leads back to %s', (names, expected) => {
  const routes = names.map((name) => ({ name }));
  expect(findRouteBefore(routes, 'JobInfo')?.name).toBe(expected);
});
