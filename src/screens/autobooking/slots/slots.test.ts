import { expect, test } from 'vitest';
import type { Availabilities, DefaultAvailabilities } from '@/api/types';
import {
  countWeeklyJobs,
  getMonday,
  getWeekDays,
  getWeekHeading,
  toDatedDays,
  toWeeklyDays,
} from './slots';

const weekly = (weekday: string, from: number, to: number, more: object = {}) => ({
  __typename: 'DefaultAvailabilityItem',
  id: `${weekday}-${from}`,
  weekday,
  startTime: `${String(from).padStart(2, '0')}:00:00`,
  endTime: `${to}:00:00`,
  isAvailable: true,
  maxJobsPerSlot: 2,
  ...more,
});
const toWeek = (defaultAvailability: object[] | null) =>
  toWeeklyDays({ tradesperson: { defaultAvailability } } as DefaultAvailabilities);

test('the recurring week runs from Monday on and from the morning on, with every day', () => {
  const week = toWeek([
    weekly('SUNDAY', 8, 12),
    weekly('MONDAY', 16, 20, { maxJobsPerSlot: null }),
    weekly('MONDAY', 8, 12, { isAvailable: false }),
  ])!;
  expect(week.map(({ label, slots }) => [label, slots!.length])).toEqual([
    ['Mon', 2],
    ['Tue', 0],
    ['Wed', 0],
    ['Thu', 0],
    ['Fri', 0],
    ['Sat', 0],
    ['Sun', 1],
  ]);
  const [morning, evening] = week[0]!.slots!;
  expect(morning).toMatchObject({ slot: { startHour: 8, endHour: 12, isAvailable: false } });
  // No number of its own: the cell shows none, the sheet starts from 0.
  expect(evening).toMatchObject({ jobs: null, slot: { startHour: 16, maxJobsPerSlot: 0 } });
  expect(countWeeklyJobs(week)).toBe(2);
  expect(toWeek(null)).toBeUndefined();
});

test('a date follows the week or has a slot of its own, on the clock of that day', () => {
  // London is an hour ahead by then.
  const date = '2026-04-01';
  const own = {
    __typename: 'CustomAvailabilityItem',
    id: 'own',
    isAvailable: false,
    dateTimeWindow: {
      startDateTime: '2026-04-01T11:00:00.000Z',
      endDateTime: '2026-04-01T15:00:00.000Z',
    },
  };
  const calendar = [
    { date, availability: [weekly('WEDNESDAY', 8, 12), own] },
    { date: '2026-04-02', availability: null },
  ];
  const [day, unknown] = toDatedDays([], { tradesperson: { calendar } } as Availabilities);
  expect(day).toMatchObject({
    label: 'Wed 1',
    slots: [
      {
        testID: 'slot-2026-04-01-08:00:00',
        slot: {
          id: 'WEDNESDAY-8',
          weekday: '1 Wed',
          startHour: 8,
          endHour: 12,
          dateTimeWindow: { startDateTime: '2026-04-01T07:00:00.000Z' },
        },
      },
      { slot: { id: 'own', startHour: 12, endHour: 16, maxJobsPerSlot: null } },
    ],
  });
  expect(unknown!.slots).toBeUndefined();
});

const thursday = new Date('2026-12-24T10:00');

test('a week that is still loading has its seven days', () => {
  const days = toDatedDays(getWeekDays(getMonday(0, thursday)));
  expect(days.map(({ label }) => label).join()).toBe(
    'Mon 21,Tue 22,Wed 23,Thu 24,Fri 25,Sat 26,Sun 27',
  );
});

test.each([
  [0, 'This Week'],
  [-1, 'Dec 14-20'],
  [-47, 'Jan 26-Feb 1'],
  [1, 'Dec 28-Jan 3 2027'],
  [2, 'Jan 4-10 2027'],
  [199, 'Oct 14-20 2030'],
])('%d weeks ahead reads %s', (weeks, heading) => {
  expect(getWeekHeading(getMonday(weeks, thursday), thursday)).toBe(heading);
});
