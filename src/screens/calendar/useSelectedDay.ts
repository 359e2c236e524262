import { useState } from 'react';
import { startOfDay } from '@/core/dates';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { now } from '@/device/clock';

/** The day that the calendar shows: today, until another screen or the engineer picks one. */
export function useSelectedDay() {
  const { time } = useRouteParams('Calendar');
  const [selected, setSelected] = useState(() => ({ time, day: toDay(time) }));
  const current = selected.time === time ? selected : { time, day: toDay(time) };
  if (current !== selected) setSelected(current);

  const selectDay = (date: Date) => setSelected({ time, day: startOfDay(date) });
  return [current.day, selectDay] as const;
}

/** A browser's address gives the time as text. */
function toDay(time?: number) {
  const date = new Date(Number(time));
  return startOfDay(Number.isNaN(date.getTime()) ? now() : date);
}
