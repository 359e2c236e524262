import { MonthlyCalendar } from '../month/MonthlyCalendar';
import type { DayChoice } from '../month/MonthlyCalendarWeek';
import { CurrentWeekHeader } from '../week/CurrentWeekHeader';
import { BookingJobCard } from './jobCards';

type Props = { jobId: string } & DayChoice;

/** For a day further away: whole months below the job. */
export function BookingMonths({ jobId, ...days }: Props) {
  return (
    <>
      <BookingJobCard jobId={jobId} />
      <CurrentWeekHeader monthlyCalendarView />
      <MonthlyCalendar {...days} />
    </>
  );
}
