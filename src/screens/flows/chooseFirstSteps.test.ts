/*
 * Pins which first screens come up, and in what order, around the joining cut-off: one second past
 * midnight UTC makes a newcomer, midnight itself does not.
 */
import { expect, test } from 'vitest';
import { chooseFirstSteps } from './chooseFirstSteps';

test.each([
  [false, '2024-06-01T09:00:00Z', ['TermsAndConditions', 'CarouselScreen']],
  [true, '2022-04-01T00:00:01Z', ['TermsAndConditions', 'CarouselScreen', 'TotalJobs']],
  [true, '2022-04-01T00:00:00Z', ['TermsAndConditions', 'TotalJobs']],
  [true, null, ['TermsAndConditions', 'TotalJobs']],
])('partner jobs %s, joined %s: %j', (canDoBWCJobs, createdAt, screens) => {
  const steps = chooseFirstSteps({ canDoBWCJobs, createdAt });
  expect(steps.map(({ screen }) => screen)).toEqual(screens);
});
