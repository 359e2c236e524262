/*
 * Builds the sample partners with their days off, and the engineer's week that takes account of
 * them. The partners come first, since both `createWeek` and `isDayOff` read their
 * `unavailableDates`. Dates are counted from the `now` passed in.
 */
import { addDays, subDays } from 'date-fns';
import type { Partner, Work } from '../store';
import { closeDays, toDatedSlot, toDay } from '../subjects/availabilitySlots';
import partners from './partners.json';

/** Where the engineer's jobs come from, with the days on which the cover firm sends none. */
export function createPartners(now: Date): Partner[] {
  // `from` and `to` are offsets in days from `now`, negative for the past.
  const daysOff = (id: string, from: number, to: number, updateAutobookAvailability: boolean) => ({
    id,
    status: updateAutobookAvailability ? 'active' : 'pending',
    createdAt: subDays(now, 30).toISOString(),
    startDate: toDay(addDays(now, from)),
    endDate: toDay(addDays(now, to)),
    updateAutobookAvailability,
  });

  return partners.map((partner) => ({
    ...(partner as Omit<Partner, 'status' | 'unavailableDates'>),
    status: 'live',
    unavailableDates:
      partner.slug === 'brightwell'
        ? [
            daysOff('days-off-1', -12, -10, true),
            daysOff('days-off-2', 9, 12, true),
            daysOff('days-off-3', 30, 31, false),
          ]
        : [],
  }));
}

/**
 * The end date is exclusive: days off from 9 to 12 cover days 9, 10 and 11. Pending entries count
 * here too, although `createWeek` passes them over.
 */
export const isDayOff = (date: Date, allPartners: Partner[]) =>
  allPartners.some(({ unavailableDates }) =>
    unavailableDates.some(
      ({ startDate, endDate }) => startDate <= toDay(date) && toDay(date) < endDate,
    ),
  );

const WEEKDAYS = [
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
  'SATURDAY',
  'SUNDAY',
] as const;

/** The working week, the days off, and one evening that is open for once. */
export function createWeek(now: Date, allPartners: Partner[]) {
  // Three slots for each weekday, in this order; the index below relies on it.
  const week: Pick<Work, 'weeklySlots' | 'datedSlots'> = {
    weeklySlots: WEEKDAYS.flatMap((weekday) => [
      createSlot(weekday, '08', '12', weekday !== 'SUNDAY'),
      createSlot(weekday, '12', '16', weekday !== 'SUNDAY' && weekday !== 'SATURDAY'),
      createSlot(weekday, '16', '20', weekday === 'TUESDAY'),
    ]),
    datedSlots: [],
  };
  for (const { unavailableDates } of allPartners) {
    for (const days of unavailableDates) if (days.updateAutobookAvailability) closeDays(week, days);
  }

  const day = addDays(now, 3);
  // `getDay` starts at Sunday, the list at Monday. A Wednesday is 3, becomes 2, and 2 * 3 + 2 = 8
  // is its evening slot.
  const evening = week.weeklySlots[((day.getDay() + 6) % 7) * 3 + 2];
  week.datedSlots.push({ ...toDatedSlot(evening, toDay(day)), isAvailable: true });
  return week;
}

const createSlot = (
  weekday: (typeof WEEKDAYS)[number],
  from: string,
  to: string,
  isAvailable: boolean,
) => ({
  id: `${weekday.toLowerCase()}-${from}`,
  weekday,
  type: 'default' as const,
  startTime: `${from}:00:00`,
  endTime: `${to}:00:00`,
  isAvailable,
  maxJobsPerSlot: 2,
});
