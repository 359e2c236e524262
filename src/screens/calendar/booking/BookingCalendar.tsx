import { useWindowDimensions } from 'react-native';
import { addDays, addWeeks, getStartOfWeek } from '@/core/time/dates';
import { now } from '@/device/clock';
import { MonthlyCalendar } from '../month/MonthlyCalendar';
import { MonthlyCalendarWeek, type DayChoice } from '../month/MonthlyCalendarWeek';
import { useGetUnavailableDates } from '../useGetUnavailableDates';
import { CurrentWeekHeader } from '../week/CurrentWeekHeader';
import { WeekPager } from '../week/WeekPager';
import { getWeekIndex } from '../week/weeks';
import { BookingJobCard } from './jobCards';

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

type BookingMonthsProps = { jobId: string } & DayChoice;

/** For a day further away: whole months below the job. With large text a short phone has room for them alone. */
export function BookingMonths({ jobId, ...days }: BookingMonthsProps) {
  const { height, fontScale } = useWindowDimensions();
  return (
    <>
      {height / fontScale > 450 && <BookingJobCard jobId={jobId} />}
      <CurrentWeekHeader monthlyCalendarView />
      <MonthlyCalendar {...days} />
    </>
  );
}
