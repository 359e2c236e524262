import { afterAll, describe, expect, test, vi } from 'vitest';
import {
  formatBookingDateTime,
  formatJobStatus,
  getAgreedStart,
  getStatusLabel,
} from './bookingTime';

const slot = (name: string, startTime: string, endTime: string) => ({ name, startTime, endTime });
const dailySlotShape = [
  slot('Morning', '08:00:00', '12:00:00'),
  slot('Afternoon', '12:00:00', '16:00:00'),
  slot('Evening', '16:00:00', '20:00:00'),
];
vi.setSystemTime('2024-06-05T10:00');
afterAll(() => void vi.useRealTimers());

const window = (from: string, to: string, day = '2024-06-04') => ({
  fulfillmentWindow: { startDateTime: `${day}T${from}:00`, endDateTime: `${day}T${to}:00` },
});
const morning = window('08:00', '12:00');
const start = { startLabel: 'at', startTime: '09:30:00' };

describe('each surface writes a booking in its own way', () => {
  test.each([
    ['card', morning, 'Tue 4 Jun, Morning'],
    ['card', window('09:00', '09:45'), 'Tue 4 Jun, 09:00'],
    ['card', window('08:00', '12:00', '2025-01-06'), 'Mon 6 Jan 2025, Morning'],
    ['appointmentCard', morning, 'Tue, 04 Jun, Morning'],
    ['appointmentCard', { ...morning, ...start }, 'Tue, 04 Jun, at 09:30'],
    ['appointmentCard', window('08:00', '12:00', '2025-01-06'), 'Mon, 06 Jan 2025, Morning'],
    // A reset booking leaves the start time behind.
    ['appointmentCard', start, ''],
    ['olderDetails', morning, 'Tue 04 Jun Morning (8-12)'],
    ['history', window('08:00', '08:00'), 'Tue 04 Jun 2024'],
    ['olderCard', morning, 'Tue 04 Jun (08-12)'],
    ['olderCard', window('13:00', '17:00', '2024-06-05'), 'Today (13-17)'],
    ['olderCard', { ...morning, ...start }, 'Tue 04 Jun, at 09:30'],
    // The job was moved since.
    ['appointmentCard', { ...window('16:00', '20:00'), ...start }, 'Tue, 04 Jun, Evening'],
    ['olderCard', { ...window('12:00', '16:00'), ...start }, 'Tue 04 Jun (12-16)'],
  ] as const)('%s %j: %s', (surface, booking, text) => {
    expect(formatBookingDateTime(surface, { dailySlotShape, ...booking })).toBe(text);
  });
});

test.each([
  ['before', '12:00:00', true],
  ['before', '08:00:00', false],
  ['at', '08:00:00', true],
  ['at', '12:00:00', false],
  ['after', '11:45:00', true],
  ['after', '12:00:00', false],
])('a start %s %s counts in a slot from 8 to 12: %s', (startLabel, startTime, counts) => {
  const start = { startLabel, startTime };
  expect(getAgreedStart(start, morning.fulfillmentWindow)).toEqual(counts ? start : {});
  expect(getAgreedStart(start, null)).toEqual(start);
});

test.each([
  ['Uncompleted', {}, 'Uncompleted'],
  ['Booked', {}, 'Booked, Morning'],
  ['Booked', { shouldShowTime: false }, 'Booked'],
  ['Booked', { shouldShowTime: false, ...start }, 'Booked, at 09:30'],
  ['Booked', { shouldShowStatusName: false, shouldShowDate: true }, 'Tue 4 Jun, Morning'],
  ['Booking', { fulfillmentWindow: null }, 'Booking'],
] as const)('the status on a card: %s %j is "%s"', (jobStatus, booking, text) => {
  expect(getStatusLabel({ dailySlotShape, ...morning, jobStatus, ...booking })).toBe(text);
});

test('the brand card shows the day of a booked job', () => {
  expect(formatJobStatus('Booked', morning.fulfillmentWindow)).toBe('Tue, 4 Jun');
  expect(formatJobStatus('Booked', undefined)).toBe('Booked');
  expect(formatJobStatus('Done', morning.fulfillmentWindow)).toBe('Done');
});
