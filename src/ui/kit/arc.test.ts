import { expect, test } from 'vitest';
import { drawArc } from './arc';

test.each([
  ['a quarter, from the top to the right', 90, 180, 'M 47 25 A 22 22 0 0 0 25 3'],
  ['half, still the short way', 0, 180, 'M 47 25 A 22 22 0 0 0 3 25'],
  ['three quarters, the long way', 90, 360, 'M 3 25 A 22 22 0 1 0 25 3'],
])('%s', (_, start, end, path) => {
  expect(drawArc(25, 25, 22, start, end)).toBe(path);
});
