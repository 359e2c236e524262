import { addDays, addWeeks, getStartOfWeek } from '@/core/time/dates';
import { now } from '@/device/clock';
import { MonthlyCalendarWeek, type DayChoice } from '../month/MonthlyCalendarWeek';
import { useGetUnavailableDates } from '../useGetUnavailableDates';
import { CurrentWeekHeader } from '../week/CurrentWeekHeader';
import { WeekPager } from '../week/WeekPager';
import { getWeekIndex } from '../week/weeks';

type Props = DayChoice & { page: number; onSettle(page: number): void };

/** The weeks from this one on. A swipe only looks ahead: the chosen day stays. */
export function BookingWeeks({ page, onSettle, ...choice }: Props) {
  const { selectedDate } = choice;
  const unavailableDateRanges = useGetUnavailableDates('cache-and-network');
  return (
    <>
      <CurrentWeekHeader
        selectedDate={selectedDate}
        highlightSelectedDay={selectedDate && getWeekIndex(selectedDate, now()) === page}
      />
      <WeekPager
        testID="week-panel"
        page={page}
        onSettle={onSettle}
        renderWeek={(weeks) => (
          <MonthlyCalendarWeek
            week={getWeek(addWeeks(now(), weeks))}
            unavailableDateRanges={unavailableDateRanges}
            fetchPolicy="cache-and-network"
            {...choice}
          />
        )}
      />
    </>
  );
}

const getWeek = (date: Date) =>
  Array.from({ length: 7 }, (_, days) => addDays(getStartOfWeek(date), days));
