import { expect, test } from 'vitest';
import { toggle } from './useSelection';

test.each([
  ['', 'a', 'a'],
  ['a', 'a', ''],
  ['ac', 'abc', 'abc'],
  ['abcd', 'abc', 'd'],
  ['a', '', 'a'],
])('with "%s" marked, a press on "%s" leaves "%s"', (marked, pressed, left) => {
  expect([...toggle(new Set(marked), [...pressed])].sort().join('')).toBe(left);
});
