import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { useTradespersonCreatedAt } from '@/api/generated/TradespersonCreatedAt';
import type { Routes } from '@/core/navigation/routes';
import { activeTabStore } from '@/core/stores';
import { formatDate, isSameDay, startOfDay } from '@/core/time/dates';
import { now, toUKDate } from '@/device/clock';
import { useCalendarDay } from '@/jobs/day/useCalendarDay';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Fallback } from '@/ui/frame/Fallback';
import { Spinner } from '@/ui/kit/Spinner';
import { CalendarFrame } from './CalendarFrame';
import { CalendarScreenDay } from './day/CalendarScreenDay';
import { DaySwipe } from './day/DaySwipe';
import { usePrepareNeighbours } from './day/prepareDay';
import { useGetUnavailableDates } from './useGetUnavailableDates';

const nameDay = (day: Date) => (isSameDay(day, now()) ? 'today' : formatDate(day));

/** The engineer's day, with the way to any other. */
export function CalendarScreen() {
  const [day, selectDay] = useSelectedDay();
  const query = useCalendarDay(day);
  usePrepareNeighbours(day, query.data !== undefined);
  useGetUnavailableDates('cache-and-network');
  // The date picker starts with the month in which the engineer joined.
  useTradespersonCreatedAt();
  useFocusEffect(useCallback(() => void activeTabStore('CalendarTab'), []));

  return (
    <CalendarFrame day={day} selectDay={selectDay}>
      <DaySwipe day={day} onSelectDay={selectDay}>
        <ErrorGuard query={query} message={`Failed to load jobs for ${nameDay(day)}`}>
          <Fallback query={query} fallback={<Spinner fill testID="calendar-screen-spinner" />}>
            {(calendarDay) => (
              <CalendarScreenDay key={day.getTime()} day={day} calendarDay={calendarDay} />
            )}
          </Fallback>
        </ErrorGuard>
      </DaySwipe>
    </CalendarFrame>
  );
}

/** The day that the calendar shows: today, until another screen or the engineer picks one. */
function useSelectedDay() {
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
