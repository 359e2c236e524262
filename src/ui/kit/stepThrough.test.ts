import { expect, test } from 'vitest';
import { stepThrough } from './stepThrough';

const minutes = [10, 15, 20, 25, 30, 35, 40, 45];
const jobs = [1, 2, 3, 4, 5, 6];

test.each([
  [minutes, 20, { value: 15 }, { value: 25 }],
  [minutes, 10, { end: 'low' }, { value: 15 }],
  [minutes, 45, { value: 40 }, { end: 'high' }],
  // Not in the list: from its middle.
  [minutes, 60, { value: 25 }, { value: 35 }],
  [jobs, undefined, { value: 3 }, { value: 5 }],
  [[], 1, { end: 'low' }, { end: 'high' }],
])('in %j the neighbours of %j are %j and %j', (values, value, down, up) => {
  expect([stepThrough(values, value, -1), stepThrough(values, value, 1)]).toEqual([down, up]);
});
