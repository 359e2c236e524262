import { addDays, format, parseISO } from 'date-fns';
import type { DatedSlot, Store, WeeklySlot, Work } from '../store';

type Slots = Pick<Work, 'weeklySlots' | 'datedSlots'>;

export const toDay = (date: Date) => format(date, 'yyyy-MM-dd');

/** The slots of a day: the week's, except where the day has one of its own. */
const slotsOn = (day: string, { weeklySlots, datedSlots }: Slots) =>
  weeklySlots
    .filter(({ weekday }) => weekday === format(parseISO(day), 'EEEE').toUpperCase())
    .map((slot) => datedSlots.find(({ id }) => id === toDatedId(slot, day)) ?? slot);

const toDatedId = ({ id }: WeeklySlot, day: string) => `${day}-${id}`;

/** The week's slot as one of this day alone. */
export const toDatedSlot = (slot: WeeklySlot, day: string): DatedSlot => ({
  id: toDatedId(slot, day),
  type: 'override',
  isAvailable: slot.isAvailable,
  maxJobsPerSlot: slot.maxJobsPerSlot,
  dateTimeWindow: {
    startDateTime: parseISO(`${day}T${slot.startTime}`).toISOString(),
    endDateTime: parseISO(`${day}T${slot.endTime}`).toISOString(),
  },
});

/** All slots between two moments, day by day. */
export function slotsBetween(slots: Slots, from: Date, to: Date) {
  const found: (WeeklySlot | DatedSlot)[] = [];
  for (let day = from; day < to; day = addDays(day, 1)) {
    for (const slot of slotsOn(toDay(day), slots)) {
      const { dateTimeWindow } = 'weekday' in slot ? toDatedSlot(slot, toDay(day)) : slot;
      const { startDateTime, endDateTime } = dateTimeWindow;
      if (new Date(startDateTime!) >= from && new Date(endDateTime!) <= to) found.push(slot);
    }
  }
  return found;
}

/** From `startDate` up to, but not including, `endDate`. */
type Days = { startDate: string; endDate: string };

/** Closes every slot of the days. Nothing opens them again but the engineer, slot by slot. */
export function closeDays(slots: Slots, days: Days) {
  for (let day = days.startDate; day < days.endDate; day = toDay(addDays(parseISO(day), 1))) {
    for (const slot of slotsOn(day, slots)) {
      if ('weekday' in slot) {
        slots.datedSlots.push({ ...toDatedSlot(slot, day), isAvailable: false });
      } else slot.isAvailable = false;
    }
  }
}

export const toCalendarDay = (day: string, store: Store) => ({
  id: `day-${day}`,
  date: day,
  availability: slotsOn(day, store),
  appointments: store.jobs.filter(
    ({ appointment: { windowStart } }) => windowStart && toDay(new Date(windowStart)) === day,
  ),
});
