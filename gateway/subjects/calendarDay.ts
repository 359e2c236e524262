/*
 * Builds one calendar day from its slots and the jobs whose window starts on it.
 */
import type { Store } from '../store';
import { slotsOn, toDay } from './availabilitySlots';

export const toCalendarDay = (day: string, store: Store) => ({
  id: `day-${day}`,
  date: day,
  availability: slotsOn(day, store),
  appointments: store.jobs.filter(
    ({ appointment: { windowStart } }) => windowStart && toDay(new Date(windowStart)) === day,
  ),
});
