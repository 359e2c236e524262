import { expect, test } from 'vitest';
import { getFriendlySlotName, getSlotShape, getWindowPeriodsForDay } from './slots';

const slot = (name: string, startTime: string, endTime: string) => ({ name, startTime, endTime });
const shape = [
  slot('Morning', '08:45:00', '12:00:00'),
  slot('Afternoon', '12:00:00', '16:00:00'),
  slot('Evening', '15:00:00', '20:00:00'),
];

test.each([
  ['2024-02-07T07:00', 'Morning'],
  ['2024-02-07T11:59:59.998', 'Morning'],
  ['2024-02-07T12:00', 'Afternoon'],
  // The afternoon counts to its end, although the evening starts earlier.
  ['2024-02-07T15:30', 'Afternoon'],
  ['2024-02-07T16:00', 'Evening'],
  ['2024-02-07T22:00', 'Evening'],
  ['', ''],
  ['soon', ''],
])('%s is in the "%s"', (time, name) => {
  expect(getFriendlySlotName(time, shape)).toBe(name);
});

test('no slot has a name before the configuration is there', () => {
  expect(getFriendlySlotName('2024-02-07T12:00', undefined)).toBe('');
});

test('windows start on full hours, on the clock of that day', () => {
  // The clocks go forward in the night to 31 March.
  const periods = getWindowPeriodsForDay(new Date('2024-03-31T15:00'), shape);
  expect(periods.startOfMorning).toEqual(new Date('2024-03-31T08:00'));
  expect(periods.endOfMorning).toEqual(new Date('2024-03-31T11:59:59.999'));
  expect(periods.endOfEvening).toEqual(new Date('2024-03-31T20:00'));
});

test('without a gap, windows touch', () => {
  const periods = getWindowPeriodsForDay(new Date('2024-02-07'), shape, 0);
  expect(periods.endOfMorning).toEqual(periods.startOfAfternoon);
  expect(periods.endOfAfternoon).toEqual(periods.startOfEvening);
});

test('a window is found by its name', () => {
  expect(getSlotShape(shape, 'Morning').startTime).toEqual({ hours: 8, minutes: 45, seconds: 0 });
});
