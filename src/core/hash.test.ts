/*
 * Compares the cyrb53 hash with known results, among them one text under two seeds that must
 * differ.
 */
import { expect, test } from 'vitest';
import { hashFunctionCyrb53 } from './hash';

// The values that its author publishes.
test.each([
  ['a', 0, 7929297801672961],
  ['revenue', 0, 8309097637345594],
  ['revenue', 1, 8697026808958300],
])('"%s" with seed %d hashes as everywhere', (text, seed, hash) => {
  expect(hashFunctionCyrb53(text, seed)).toBe(hash);
});
