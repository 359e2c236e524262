/*
 * Pins the hours at which the greeting turns, 12 and 16, and how full names are shortened, with
 * stray spaces or no name at all.
 */
import { expect, test } from 'vitest';
import { greet } from './greeting';

test.each([
  ['11:59', 'sam HEATON', 'Good Morning, Sam'],
  ['12:00', 'anna  maria jones', 'Good Afternoon, Anna Maria'],
  ['15:59', 'McKay', 'Good Afternoon, McKay'],
  ['16:00', 'sam ', 'Good Evening, Sam'],
  ['16:00', undefined, 'Good Evening'],
])('at %s, %s reads "%s"', (time, fullName, greeting) => {
  // Without a zone the string is local time, so the hour holds on any machine.
  expect(greet(new Date(`2026-03-08T${time}`), fullName)).toEqual({
    greeting,
    formattedDate: 'Sunday, 8 Mar',
  });
});
