import { CurrentWeekHeader } from '../CurrentWeekHeader';
import { MonthlyCalendar } from '../month/MonthlyCalendar';
import type { DayChoice } from '../month/MonthlyCalendarWeek';
import { BookingJobCard } from './jobCards';

type BookingMonthsProps = { jobId: string; isReschedule: boolean } & DayChoice;

/** For a day further away: whole months below the job. */
export function BookingMonths({ jobId, ...days }: BookingMonthsProps) {
  return (
    <>
      <BookingJobCard jobId={jobId} isReschedule={days.isReschedule} />
      <CurrentWeekHeader monthlyCalendarView />
      <MonthlyCalendar {...days} />
    </>
  );
}
