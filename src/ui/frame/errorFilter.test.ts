import { expect, test } from 'vitest';
import { filterError } from './errorFilter';

const refused = new Error('refused');
const unreadable = Object.assign(new Error('unreadable'), { name: 'ParseQueryError' });

test.each([
  ['all', [refused, unreadable]],
  ['apollo', [refused]],
  ['parse', [unreadable]],
  [({ message }: { message: string }) => message === 'refused', [refused]],
] as const)('the filter %s answers to its own errors only', (filter, answered) => {
  expect([refused, unreadable].filter((error) => filterError(error, filter))).toEqual(answered);
});
