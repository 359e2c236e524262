import { expect, test } from 'vitest';
import {
  getMonthTimeWindow,
  getSentAtWindow,
  getTimeWindowUpToCurrentDayForPreviousMonth,
  getWeekTimeWindow,
} from './windows';

const bounds = (window: object) => Object.values(window).join(' to ');

test.each([
  ['2026-03-18T12:00', '2026-03-16T00:00:00Z to 2026-03-23T00:00:00Z'],
  ['2026-03-22T23:30', '2026-03-16T00:00:00Z to 2026-03-23T00:00:00Z'],
  // The clocks go forward on its Sunday.
  ['2026-03-23T00:00', '2026-03-23T00:00:00Z to 2026-03-30T00:00:00+01:00'],
])('the week of %s runs from %s', (day, week) => {
  expect(bounds(getWeekTimeWindow(new Date(day)))).toBe(week);
});

test('a month ends with its last day', () => {
  const february = '2028-02-01T00:00:00Z to 2028-02-29T23:59:59Z';
  expect(bounds(getMonthTimeWindow(new Date('2028-02-10T12:00')))).toBe(february);
});

test.each([
  ['2026-03-15', '2026-02-01T00:00:00Z to 2026-02-15T23:59:59Z'],
  ['2026-03-30', '2026-02-01T00:00:00Z to 2026-02-28T23:59:59Z'],
  ['2026-05-31', '2026-04-01T00:00:00+01:00 to 2026-04-30T23:59:59+01:00'],
  ['2026-01-01', '2025-12-01T00:00:00Z to 2025-12-01T23:59:59Z'],
])('%s compares with %s', (day, window) => {
  const today = new Date(`${day}T12:00`);
  expect(bounds(getTimeWindowUpToCurrentDayForPreviousMonth(today))).toBe(window);
});

test('what went out after midnight in summer went out today', () => {
  const today = '2026-07-15T00:00:00+01:00 to 2026-07-15T23:59:59+01:00';
  expect(bounds(getSentAtWindow('Day', new Date('2026-07-15T00:30')))).toBe(today);
});
