import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  formatDate,
  formatDateWithComma,
  getEndOfWeek,
  getStartOfWeek,
  getTimePeriod,
  TimePeriod,
} from './dates';

beforeEach(() => vi.useFakeTimers({ now: new Date('2024-02-07T12:00') }));
afterEach(() => vi.useRealTimers());

test.each([
  ['2024-02-07T23:59', TimePeriod.Today],
  ['2024-02-07T00:00', TimePeriod.Today],
  ['2024-02-08T00:00', TimePeriod.Future],
  ['2024-02-06T23:59', TimePeriod.Past],
])('%s is %s', (date, period) => {
  expect(getTimePeriod(new Date(date))).toBe(period);
});

test.each(['2024-02-05T00:00', '2024-02-11T23:59'])('%s is in the week from Monday', (date) => {
  expect(getStartOfWeek(new Date(date))).toEqual(new Date('2024-02-05T00:00'));
  expect(getEndOfWeek(new Date(date))).toEqual(new Date('2024-02-11T23:59:59.999'));
});

test.each([
  ['2024-12-30', 'Mon 30 Dec', 'Mon, 30 Dec'],
  ['2023-12-31', 'Sun 31 Dec 2023', 'Sun, 31 Dec 2023'],
  // London is an hour ahead in summer.
  ['2024-06-30T23:30:00Z', 'Mon 1 Jul', 'Mon, 1 Jul'],
  ['', undefined, undefined],
  [null, undefined, undefined],
])('%s reads %s', (date, plain, withComma) => {
  expect([formatDate(date), formatDateWithComma(date)]).toEqual([plain, withComma]);
});
