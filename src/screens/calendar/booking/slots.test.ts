import { describe, expect, test } from 'vitest';
import type { BookingDay } from '@/api/types';
import { bookingDayVariables, parseBookingDay } from './dayToBook';
import {
  getBookingSlots,
  getBookingWindow,
  isRecommended,
  shouldIncreaseJobCounter,
} from './slots';

const slot = (name: string, startTime: string, endTime: string) => ({ name, startTime, endTime });
const shape = [
  slot('Evening', '16:00:00', '20:00:00'),
  slot('Morning', '08:30:00', '12:00:00'),
  slot('Afternoon', '12:00:00', '16:00:00'),
];
const day = new Date('2025-06-04T00:00');

test('the windows to rate touch each other and are sent in UTC', () => {
  expect(bookingDayVariables(day, 'a', shape)).toMatchObject({
    morningSlot: {
      startDateTime: '2025-06-04T07:00:00.000Z',
      endDateTime: '2025-06-04T11:00:00.000Z',
    },
    afternoonSlot: { startDateTime: '2025-06-04T11:00:00.000Z' },
  });
  expect(bookingDayVariables(day, 'a', [])).toBeUndefined();
});

test('the day to book shows its other jobs and how well each window suits', () => {
  const booked = (jobId: string) => ({
    jobId,
    windowStart: '2025-06-04T11:00',
    windowEnd: '2025-06-04T13:00',
  });
  const data = {
    tradesperson: { calendar: [{ appointments: [booked('this'), booked('other')] }] },
    MorningSlot: { rating: 'eco' },
  } as BookingDay;
  expect(parseBookingDay(data, day, shape, 'this')[0]).toMatchObject({
    jobIds: ['other'],
    rating: 'eco',
  });
});

describe('slots to choose from', () => {
  const windows = [{ timeFrame: 'morning' as const, rating: 'busy' as const }];

  test.each([
    ['11:59', []],
    ['12:00', ['Morning']],
    ['16:00', ['Morning', 'Afternoon']],
    ['20:01', ['Evening', 'Morning', 'Afternoon']],
  ])('at %s these are over: %j', (time, over) => {
    const slots = getBookingSlots(day, shape, windows, new Date(`2025-06-04T${time}`));
    expect(slots.filter(({ isDisabled }) => isDisabled).map(({ name }) => name)).toEqual(over);
    expect(slots[1].rating).toBe(over.length ? undefined : 'busy');
  });

  test('a booking takes the full hours of its slot', () => {
    expect(getBookingWindow(day, 'Morning', shape)).toEqual({
      startDateTime: '2025-06-04T07:00:00.000Z',
      endDateTime: '2025-06-04T11:00:00.000Z',
    });
  });
});

test.each([
  [0.5, 0.5, true],
  [0.49, 0.5, false],
  [undefined, 0, true],
  [1, undefined, false],
])('a score of %s with the threshold %s: recommended %s', (score, threshold, expected) => {
  expect(isRecommended(score, threshold)).toBe(expected);
});

test.each([
  ['another day', { selectedDate: new Date('2025-06-05') }, false],
  ['no slot yet', { selectedSlot: undefined }, false],
  ['the chosen day', {}, true],
  ['moved within its day', { isReschedule: true, jobBookDate: '2025-06-04T08:00' }, false],
  ['moved to another day', { isReschedule: true, jobBookDate: '2025-06-03T08:00' }, true],
])('the job counts on the day: %s', (_case, choice, expected) => {
  const chosen = { selectedDate: day, selectedSlot: 'Morning', ...choice };
  expect(shouldIncreaseJobCounter(day, chosen)).toBe(expected);
});
