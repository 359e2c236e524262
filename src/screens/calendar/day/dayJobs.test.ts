import { expect, test } from 'vitest';
import type { JobIdsForDay } from '@/api/types';
import { calendarJobsForSlots, parseToday } from './dayJobs';

const day = new Date('2025-06-04T00:00');
const shape = [{ name: 'Afternoon', startTime: '12:00:00', endTime: '16:00:00' }];
const window = (from: string, to: string) => ({ startDateTime: from, endDateTime: to });
const edges = (...nodes: object[]) => ({ edges: [null, ...nodes.map((node) => ({ node }))] });

test('a job that is done counts once, also while it is booked for today', () => {
  const booking = (jobId: string) => ({
    id: `a-${jobId}`,
    jobId,
    windowStart: '2025-06-04T08:00',
    windowEnd: '2025-06-04T12:00',
  });
  const completedAt = '2025-06-04T10:00';
  const data = {
    tradesperson: {
      calendar: [{ appointments: [booking('open'), booking('done')] }],
      completedJobs: edges({ id: 'done', completedAt }, { id: 'other', completedAt }),
      uncompletedPastJobs: edges(
        { id: 'yesterday', fulfillmentWindow: window('2025-06-03T16:00', '2025-06-03T20:00') },
        { id: 'today', fulfillmentWindow: window('2025-06-04T00:00', '2025-06-04T08:00') },
        { id: 'unbooked', fulfillmentWindow: {} },
      ),
    },
  } as unknown as JobIdsForDay;

  const today = parseToday(data, day, shape, new Date('2025-06-04T14:00'));
  expect(today.windows.map(({ jobIds }) => jobIds.join())).toEqual(['open', '', '']);
  expect(today).toMatchObject({
    total: 3,
    completedJobs: ['done', 'other'],
    uncompletedPastJobs: ['yesterday'],
  });
});

test('jobs stand in the window in which they start, in the order given', () => {
  const jobs = [
    { id: 'late', fulfillmentWindow: window('2025-06-04T11:00', '2025-06-04T13:00') },
    { id: 'early', fulfillmentWindow: window('2025-06-04T08:00', '2025-06-04T12:00') },
    { id: 'evening', fulfillmentWindow: window('2025-06-04T16:00', '2025-06-04T20:00') },
    { id: 'unbooked' },
  ];
  expect(calendarJobsForSlots(day, jobs, shape)).toEqual({
    morningJobs: ['late', 'early'],
    afternoonJobs: [],
    eveningJobs: ['evening'],
  });
});
