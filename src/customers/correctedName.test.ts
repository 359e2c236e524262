import { expect, test } from 'vitest';
import { isCorrectedName } from './correctedName';

test.each([
  ['J. Smith', 'John Smith'],
  ['Smith', 'Mrs Jane Smith'],
  ['Jhon Smyth', 'John Smith'],
  ['Mohammed Khan', 'Muhammad Khan'],
  ['zoe', 'Zoë'],
  ['Anne-Marie O’Brien', 'Anne Marie OBrien'],
  ['Leeds Lettings', 'Leeds Lettings Ltd'],
  // Cleared, to be typed anew.
  ['John Smith', ''],
])('"%s" and "%s" are one customer', (one, other) => {
  expect([isCorrectedName(one, other), isCorrectedName(other, one)]).toEqual([true, true]);
});

test.each([
  ['Anna Hughes', 'Peter Hughes'],
  ['John Hughes', 'Jane Hughes'],
  ['Ian Lee', 'Ann Lee'],
  ['A Lee', 'B Lee'],
  ['John Smith', 'John Baker'],
  ['Hughes Plumbing Ltd', 'Baker Plumbing Ltd'],
])('"%s" and "%s" are two', (one, other) => {
  expect([isCorrectedName(one, other), isCorrectedName(other, one)]).toEqual([false, false]);
});
