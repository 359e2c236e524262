import { expect, test } from 'vitest';
import { formatSortCodeInput } from './sortCode';

test.each([
  ['', ''],
  ['12', '12'],
  ['123', '12-3'],
  ['1234', '12-34'],
  ['12 34 56', '12-34-56'],
  ['12-34-56', '12-34-56'],
  // The last digit behind a hyphen was deleted.
  ['12-34-', '12-34'],
])('%j typed becomes %j', (typed, shown) => {
  expect(formatSortCodeInput(typed)).toBe(shown);
});
