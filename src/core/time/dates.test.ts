import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fromPhoneDate, now, toPhoneDate } from '@/device/clock';
import {
  add,
  format,
  formatDate,
  formatDateWithComma,
  getEndOfWeek,
  getStartOfWeek,
  getTimePeriod,
  parseISO,
  startOfDay,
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

describe.each(['Europe/London', 'America/New_York', 'Asia/Tokyo', 'Asia/Kolkata'])(
  'on a phone in %s',
  (zone) => {
    beforeEach(() => void vi.stubEnv('TZ', zone));
    afterEach(() => void vi.unstubAllEnvs());

    test.each([
      ['2024-02-06T23:30:00Z', 'Tue 6 Feb 23:30', '2024-02-06T00:00:00.000Z'],
      ['2024-07-14T23:30:00Z', 'Mon 15 Jul 00:30', '2024-07-14T23:00:00.000Z'],
      // The hour in which the clocks change, in March and in October.
      ['2024-03-31T00:59:00Z', 'Sun 31 Mar 00:59', '2024-03-31T00:00:00.000Z'],
      ['2024-03-31T01:00:00Z', 'Sun 31 Mar 02:00', '2024-03-31T00:00:00.000Z'],
      ['2024-10-27T00:59:00Z', 'Sun 27 Oct 01:59', '2024-10-26T23:00:00.000Z'],
      ['2024-10-27T01:00:00Z', 'Sun 27 Oct 01:00', '2024-10-26T23:00:00.000Z'],
    ])('%s is %s, on the day that begins at %s', (moment, text, midnight) => {
      vi.setSystemTime(moment);
      expect(format(now(), 'EEE d MMM HH:mm')).toBe(text);
      expect(format(new Date(), 'EEE d MMM HH:mm')).toBe(text);
      expect(startOfDay(now()).toISOString()).toBe(midnight);
    });

    test('a slot keeps its hours when the clocks change', () => {
      const saturday = parseISO('2024-03-30T08:00');
      expect(saturday.toISOString()).toBe('2024-03-30T08:00:00.000Z');
      expect(add(saturday, { days: 1 }).toISOString()).toBe('2024-03-31T07:00:00.000Z');
    });

    test("the phone's own date picker shows the same day and hour", () => {
      const late = parseISO('2024-07-14T23:30');
      expect(toPhoneDate(late)).toEqual(new Date('2024-07-14T23:30'));
      expect(fromPhoneDate(new Date('2024-07-14T23:30'))).toEqual(late);
    });
  },
);
