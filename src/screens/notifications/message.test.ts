import { addDays, setHours, startOfDay } from 'date-fns';
import { expect, test } from 'vitest';
import { format } from '@/core/time/dates';
import { now } from '@/device/clock';
import type { NotificationContext } from './feed';
import { toFeedRows } from './feedRows';
import { toMessage } from './message';

const shape = [
  { name: 'Morning', startTime: '08:00:00', endTime: '12:00:00' },
  { name: 'Afternoon', startTime: '12:00:00', endTime: '16:00:00' },
  { name: 'Evening', startTime: '16:00:00', endTime: '20:00:00' },
];
const inDays = (days: number) => setHours(startOfDay(addDays(now(), days)), 13);
const day = (days: number) => format(inDays(days), 'EEE d MMM');

/** Bold words stand between asterisks. */
const read = (context: NotificationContext, dailySlotShape?: typeof shape) =>
  toMessage(context, dailySlotShape)
    .text.map((run) => (typeof run === 'string' ? run : `*${run[0]}*`))
    .join('');

test.each([
  [-1, 'Set a new appointment from the job if necessary. Please'],
  [0, 'If the date is not suitable, you can reschedule it from the job. Please'],
  [2, 'If the date is not suitable, you can reschedule it from the job. Please'],
  [3, ''],
])('a callout for a day %i days from now advises %j', (days, advice) => {
  const appointmentFulfillmentWindowStart = inDays(days).toISOString();
  const callout = { type: 'comm_ig11', jobType: 'Boiler Service', jobReferenceId: 'B7' } as const;
  const withWindow = { ...callout, appointmentFulfillmentWindowStart };
  const text = read({ ...withWindow, appointmentFulfillmentWindowEnd: 'later' });
  expect(text.split(' contact')[0]).toBe(`🔧 You have a *new boiler service*. (ID: B7). ${advice}`);
  expect(read(withWindow)).toMatch(/Please respond within 60 minutes$/);
});

const customer = { contactFullName: 'Ada Moss', addressPostcode: 'M4 6JG' };

test.each<[string, Partial<NotificationContext>, string]>([
  [
    'comm_ac42',
    { jobType: 'boiler_service' },
    `🗓 *Boiler Service* in M4 6JG, for *Ada Moss* booked on *${day(1)}, Afternoon*.`,
  ],
  [
    'comm_dg92',
    {},
    `❌ Your job for *Ada Moss* in M4 6JG, on* ${day(1)}, Afternoon* has been cancelled.`,
  ],
  [
    'comm_sc95',
    { rescheduledTo: { startDatetime: inDays(4).toISOString() } },
    `❌ Your job for *Ada Moss* in M4 6JG, *tomorrow Afternoon* has been rescheduled to *${day(4)} Afternoon*.`,
  ],
  [
    'comm_sc95',
    { appointmentFulfillmentWindowStart: inDays(4).toISOString(), rescheduledTo: null },
    `❌ Your job for *Ada Moss* in M4 6JG, *on ${day(4)} Afternoon* has been rescheduled to **.`,
  ],
  [
    'comm_dg92',
    { appointmentFulfillmentWindowStart: 'soon', contactFullName: null },
    '❌ Your job for ** in M4 6JG, on** has been cancelled.',
  ],
])('%s with %j', (type, context, text) => {
  const appointmentFulfillmentWindowStart = inDays(1).toISOString();
  const known = { ...customer, appointmentFulfillmentWindowStart, ...context };
  expect(read({ type, ...known } as NotificationContext, shape)).toBe(text);
});

test('the feed is headed by day, without what the app does not know', () => {
  const item = (id: string, createdAt: string, type = 'generic') =>
    ({ id, createdAt, context: { type } }) as Parameters<typeof toFeedRows>[0][number];
  const rows = toFeedRows([
    item('c', '2026-03-18T00:01:00'),
    item('new', '2026-03-18T00:00:30', 'from_the_future'),
    item('b', '2026-03-17T23:59:00'),
    item('a', '2026-03-17T08:00:00'),
  ]);
  expect(rows.map(({ id }) => id)).toEqual(['2026-03-18', 'c', '2026-03-17', 'b', 'a']);
});
