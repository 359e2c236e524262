import { useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import type { Routes } from '@/core/navigation/routes';
import { isSameDay, startOfDay } from '@/core/time/dates';
import { now, toUKDate } from '@/device/clock';

/** The day that the calendar shows: today, until another screen or the engineer picks one. */
export function useSelectedDay() {
  // Whoever sends the engineer here brings new params, also for the day that was picked before.
  const params = useRoute().params as Routes['Calendar'];
  const [selected, setSelected] = useState(() => ({ params, time: toTime(params?.time) }));
  const current = selected.params === params ? selected : { params, time: toTime(params?.time) };
  if (current !== selected) setSelected(current);

  const time = current.time ?? startOfDay(now()).getTime();
  const day = useMemo(() => toUKDate(time), [time]);
  const selectDay = useCallback(
    (date: Date) => setSelected({ params, time: toTime(date) }),
    [params],
  );
  return [day, selectDay] as const;
}

/**
 * When the day starts. Nothing for today: a phone that was put away on today shows today again the
 * next morning. A browser's address gives the time as text.
 */
function toTime(date?: Date | number) {
  const day = date instanceof Date ? date : toUKDate(Number(date));
  return isSameDay(day, now()) ? undefined : startOfDay(day).getTime() || undefined;
}
