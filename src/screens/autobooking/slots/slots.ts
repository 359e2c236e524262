import type { Availabilities, DefaultAvailabilities } from '@/api/types';
import type { SlotAvailabilityParams } from '@/core/navigation/routes';
import {
  addDays,
  addWeeks,
  format,
  formatISODay,
  getStartOfWeek,
  isSameDay,
  parseISO,
} from '@/core/time/dates';

/** For an engineer who has chosen no number yet. */
export const USUAL_JOBS_PER_SLOT = 4;

/** One row of an editor: a weekday, or a date. Without slots it isn't known yet. */
export type SlotDay = { key: string; label: string; slots?: EditableSlot[] };
export type EditableSlot = SlotAvailabilityParams & {
  /** What the cell says of an available slot. */
  jobs?: number | null;
  testID: string;
};

type WeeklyItem = NonNullable<
  NonNullable<DefaultAvailabilities['tradesperson']>['defaultAvailability']
>[number];
type CalendarDay = NonNullable<NonNullable<Availabilities['tradesperson']>['calendar']>[number];
type DatedItem = NonNullable<CalendarDay['availability']>[number];

const WEEKDAYS = {
  MONDAY: 'Mon',
  TUESDAY: 'Tue',
  WEDNESDAY: 'Wed',
  THURSDAY: 'Thu',
  FRIDAY: 'Fri',
  SATURDAY: 'Sat',
  SUNDAY: 'Sun',
};

/** The recurring week from Monday on, each day's slots from the morning on. */
export function toWeeklyDays({ tradesperson }: DefaultAvailabilities): SlotDay[] | undefined {
  const items = tradesperson?.defaultAvailability;
  if (!items) return undefined;
  return Object.entries(WEEKDAYS).map(([weekday, label]) => ({
    key: weekday,
    label,
    slots: items
      .filter((item) => item.weekday === weekday)
      .map((item) => toWeeklySlot(item, label))
      .sort((one, other) => one.slot.startHour - other.slot.startHour),
  }));
}

const toWeeklySlot = (
  { id, weekday, startTime, endTime, isAvailable, maxJobsPerSlot }: WeeklyItem,
  label: string,
): EditableSlot => ({
  testID: `${weekday}-${startTime}-${endTime}`,
  category: 'weekly',
  jobs: maxJobsPerSlot,
  slot: {
    id,
    weekday: label,
    startHour: parseInt(startTime, 10),
    endHour: parseInt(endTime, 10),
    isAvailable,
    maxJobsPerSlot: maxJobsPerSlot ?? 0,
  },
});

/** The days of the week that begins then, as the gateway is asked for them. */
export const getWeekDays = (monday: Date) =>
  Array.from({ length: 7 }, (_, day) => formatISODay(addDays(monday, day)));

/** The days of a week; until the calendar is there, without their slots. */
export const toDatedDays = (days: string[], data?: Availabilities): SlotDay[] =>
  (data?.tradesperson?.calendar ?? days.map((date) => ({ date, availability: undefined }))).map(
    ({ date, availability }) => ({
      key: date,
      label: format(parseISO(date), 'E d'),
      slots: availability?.map((item) => toDatedSlot(item, date)),
    }),
  );

function toDatedSlot(item: DatedItem, date: string): EditableSlot {
  const { id, isAvailable, maxJobsPerSlot = null } = item;
  const [start, end] =
    item.__typename === 'CustomAvailabilityItem'
      ? [item.dateTimeWindow.startDateTime ?? '', item.dateTimeWindow.endDateTime ?? ''].map(
          (time) => parseISO(time),
        )
      : [item.startTime, item.endTime].map((time) => parseISO(`${date}T${time}`));
  return {
    testID: `slot-${format(start, 'yyyy-MM-dd-HH:mm:ss')}`,
    category: 'daily',
    jobs: maxJobsPerSlot,
    slot: {
      id,
      weekday: format(parseISO(date), 'd EEE'),
      startHour: start.getHours(),
      endHour: end.getHours(),
      isAvailable,
      maxJobsPerSlot,
      dateTimeWindow: { startDateTime: start.toISOString(), endDateTime: end.toISOString() },
    },
  };
}

/** The Monday so many weeks after this week's. */
export const getMonday = (weeksAhead: number, now: Date) =>
  addWeeks(getStartOfWeek(now), weeksAhead);

/** "This Week", "Jan 8-14" or "Jan 29-Feb 4"; with the year when it isn't this one. */
export function getWeekHeading(monday: Date, now: Date) {
  if (isSameDay(monday, getStartOfWeek(now))) return 'This Week';
  const sunday = addDays(monday, 6);
  const day = monday.getMonth() === sunday.getMonth() ? 'd' : 'MMM d';
  const year = sunday.getFullYear() === now.getFullYear() ? '' : ' yyyy';
  return `${format(monday, 'MMM d')}-${format(sunday, day + year)}`;
}

/** How many jobs the engineer takes in a week, as far as the slots say. */
export const countWeeklyJobs = (days: SlotDay[]) =>
  days
    .flatMap(({ slots = [] }) => slots)
    .reduce((sum, { slot }) => sum + (slot.isAvailable ? (slot.maxJobsPerSlot ?? 0) : 0), 0);
