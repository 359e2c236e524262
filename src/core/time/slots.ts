import { setHours } from 'date-fns/setHours';
import { endOfDay, parseISO, startOfDay } from './dates';

/** One window of the day as the gateway defines it, with times such as "08:00:00". */
export type SlotShape = { name: string; startTime: string; endTime: string };

/** When a window starts and ends; without such a window no part is a number. */
export function getSlotShape(shape: readonly SlotShape[] | undefined, name: string) {
  const slot = shape?.find((one) => one.name === name);
  return { startTime: parseTime(slot?.startTime), endTime: parseTime(slot?.endTime) };
}

function parseTime(time = '') {
  const [hours, minutes = NaN, seconds = NaN] = time.split(':').map((part) => parseInt(part, 10));
  return { hours, minutes, seconds };
}

/**
 * The windows of a day as instants. Each ends `gap` milliseconds before the next one starts.
 * Windows start on the hour; what a missing window would decide is an invalid date.
 */
export function getWindowPeriodsForDay(
  day: Date,
  shape: readonly SlotShape[] | undefined,
  gap = 1,
) {
  const at = ({ hours }: { hours: number }) => setHours(startOfDay(day), hours);
  const before = (next: Date) => new Date(next.getTime() - gap);

  const afternoon = getSlotShape(shape, 'Afternoon');
  const startOfAfternoon = at(afternoon.startTime);
  // Where the afternoon ends, whatever the evening's own start says: no booking falls between them.
  const startOfEvening = at(afternoon.endTime);

  return {
    startOfDay: startOfDay(day),
    startOfMorning: at(getSlotShape(shape, 'Morning').startTime),
    endOfMorning: before(startOfAfternoon),
    startOfAfternoon,
    endOfAfternoon: before(startOfEvening),
    startOfEvening,
    endOfEvening: at(getSlotShape(shape, 'Evening').endTime),
    endOfDay: endOfDay(day),
  };
}

export type FriendlySlotName = 'Morning' | 'Afternoon' | 'Evening' | '';

/** Early counts as morning and late as evening. Nothing without a time or before the shape is known. */
export function getFriendlySlotName(
  dateTime: string | null | undefined,
  shape: readonly SlotShape[] | undefined,
): FriendlySlotName {
  if (!dateTime) return '';
  const time = parseISO(dateTime);
  const { endOfMorning, startOfEvening } = getWindowPeriodsForDay(time, shape);
  if (time < endOfMorning) return 'Morning';
  if (time < startOfEvening) return 'Afternoon';
  return time >= startOfEvening ? 'Evening' : '';
}
