import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTradespersonCreatedAt } from '@/api/generated/TradespersonCreatedAt';
import { activeTabStore } from '@/core/stores';
import { formatDate, isSameDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { useCalendarDay } from '@/jobs/day/useCalendarDay';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Fallback } from '@/ui/frame/Fallback';
import { Spinner } from '@/ui/kit/Spinner';
import { CalendarFrame } from './CalendarFrame';
import { CalendarScreenDay } from './day/CalendarScreenDay';
import { DaySwipe } from './day/DaySwipe';
import { usePrepareNeighbours } from './day/usePrepareNeighbours';
import { useGetUnavailableDates } from './useGetUnavailableDates';
import { useSelectedDay } from './useSelectedDay';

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
