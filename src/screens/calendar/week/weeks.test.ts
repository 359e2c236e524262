import { describe, expect, test } from 'vitest';
import type { CalendarJobs } from '@/api/types';
import {
  calendarJobsSummary,
  getWeekIndex,
  getWeekIndexForCalendar,
  isUnavailable,
  weekVariables,
} from './weeks';

test.each([
  ['2025-03-16T23:30', '2025-03-10T00:00:00Z', '2025-03-17T00:00:00Z'],
  // The clocks go forward on that week's Sunday.
  ['2025-03-24T00:00', '2025-03-24T00:00:00Z', '2025-03-31T00:00:00+01:00'],
])('the week of %s', (date, after, before) => {
  expect(weekVariables(new Date(date))).toEqual({ after, before });
});

test.each([
  ['last week', '2025-03-09', 0, 55],
  ['Sunday', '2025-03-16', 0, 56],
  ['next Monday', '2025-03-17', 1, 57],
  ['the Monday after', '2025-03-24', 2, 58],
])(
  '%s is page %d of the booking strip, page %d of the calendar',
  (_case, date, booking, calendar) => {
    const wednesday = new Date('2025-03-12T14:00');
    expect(getWeekIndex(new Date(date), wednesday)).toBe(booking);
    expect(getWeekIndexForCalendar(new Date(date), wednesday)).toBe(calendar);
  },
);

test('a day counts its jobs as done, overdue and still to come', () => {
  const job = (from: string, to: string, completedAt?: string) => ({
    node: { completedAt, fulfillmentWindow: { startDateTime: from, endDateTime: to } },
  });
  const edges = [
    job('2025-03-12T08:00', '2025-03-12T12:00', 'x'),
    job('2025-03-12T08:00', '2025-03-12T12:00'),
    job('2025-03-12T16:00', '2025-03-12T20:00'),
    { node: { fulfillmentWindow: { startDateTime: '2025-03-13T08:00' } } },
    null,
  ];
  const data = { tradesperson: { jobs: { edges } } } as CalendarJobs;
  expect(calendarJobsSummary(data, new Date('2025-03-12T14:00'))).toEqual({
    '2025-03-12': { complete: 1, uncomplete: 1, booked: 1 },
  });
});

describe('away from 10 to 12 March, back on the 12th', () => {
  test.each([
    ['2025-03-09T23:59', false],
    ['2025-03-10T00:00', true],
    ['2025-03-11T23:59', true],
    ['2025-03-12T00:00', false],
  ])('%s: %s', (day, expected) => {
    const periods = [{ startDate: '2025-03-10', endDate: '2025-03-12' }];
    expect(isUnavailable(new Date(day), periods)).toBe(expected);
  });
});
