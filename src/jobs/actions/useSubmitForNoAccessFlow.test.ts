import { expect, test } from 'vitest';
import { getNoAccessQuestion } from './useSubmitForNoAccessFlow';

test.each([
  [1, 0, 'Are you sure you want to set this job to No Access?'],
  [1, 1, /customer at least once prior .*\. Are you sure/],
  [2, 3, /customer 3 times prior .* set these 2 jobs to No Access\?$/],
])('%i jobs after %i calls', (jobs, attempts, message) => {
  expect(getNoAccessQuestion(jobs, attempts).message).toMatch(message);
});
