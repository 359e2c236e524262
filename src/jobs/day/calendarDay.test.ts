import { expect, test } from 'vitest';
import { parseCalendar } from './calendarDay';

const slot = (name: string, startTime: string, endTime: string) => ({ name, startTime, endTime });
const shape = [
  slot('Morning', '08:00:00', '12:00:00'),
  slot('Afternoon', '12:30:00', '16:45:00'),
  slot('Evening', '16:00:00', '20:00:00'),
];
const day = new Date('2025-06-04T15:00');

const booking = (id: string, from: string, to: string, startTime?: string) => ({
  id: `a-${id}`,
  jobId: id,
  windowStart: `2025-06-04T${from}`,
  windowEnd: `2025-06-04T${to}`,
  job: { startTime },
});
const jobsOf = (...appointments: ReturnType<typeof booking>[]) =>
  parseCalendar({ appointments }, day, shape).windows.map(({ jobIds }) => jobIds.join());

test.each([
  ['08:00', '12:00', 'morning'],
  ['12:00', '16:00', 'afternoon'],
  ['16:00', '20:00', 'evening'],
  ['10:00', '14:00', 'morning'],
  ['15:59', '20:00', 'afternoon'],
  ['20:00', '23:59', 'evening'],
])('a booking from %s to %s shows in the %s', (from, to, timeFrame) => {
  const { windows, total } = parseCalendar({ appointments: [booking('j', from, to)] }, day, shape);
  expect(windows.find(({ jobIds }) => jobIds.length)?.timeFrame).toBe(timeFrame);
  expect(total).toBe(1);
});

test('agreed start times come first, in order, then the others as they came', () => {
  const at = (id: string, startTime?: string) => booking(id, '08:00', '12:00', startTime);
  const moved = at('moved', '07:00:00');
  expect(jobsOf(at('x'), moved, at('late', '09:30:00'), at('y'), at('early', '08:05:00'))).toEqual([
    'early,late,x,moved,y',
    '',
    '',
  ]);
});

test('unbooked appointments and left-out jobs show nowhere', () => {
  const appointments = [
    null,
    { ...booking('open', '08:00', '12:00'), windowEnd: null },
    booking('left out', '08:00', '12:00'),
    booking('in', '12:00', '16:00'),
  ];
  const { total, windows } = parseCalendar({ appointments }, day, shape, ['left out']);
  expect(total).toBe(1);
  expect(windows[1]).toMatchObject({ jobIds: ['in'], appointmentIds: ['a-in'] });
});
