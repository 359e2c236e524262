import type { Appointment, Job } from '@/api/types';
import { getWindowPeriodsForDay, type SlotShape } from '@/core/time/slots';
import { getAgreedStart } from '../bookingTime';

type BookedAppointment = Pick<Appointment, 'id' | 'jobId' | 'windowStart' | 'windowEnd'> & {
  job?: Pick<Job, 'startTime' | 'startLabel'> | null;
};
type CalendarDay = { appointments?: (BookedAppointment | null)[] | null };

export type TimeFrame = 'morning' | 'afternoon' | 'evening';

/** One of the day's windows; job and appointment at the same place belong together. */
export type DayWindow = {
  timeFrame: TimeFrame;
  end: Date;
  jobIds: string[];
  appointmentIds: string[];
};

/**
 * The day's bookings by window, in start order. A booking belongs to the window in which it
 * starts, also when it runs on into the next: the week strip counts it, so the day shows it.
 */
export function parseCalendar(
  calendarDay: CalendarDay | null | undefined,
  day: Date,
  dailySlotShape: readonly SlotShape[] | undefined,
  exceptJobIds: string[] = [],
) {
  const periods = getWindowPeriodsForDay(day, dailySlotShape);
  const { startOfDay, startOfAfternoon, startOfEvening, endOfDay } = periods;

  const toWindow = (timeFrame: TimeFrame, start: Date, end: Date): DayWindow => {
    const appointments = (calendarDay?.appointments ?? [])
      .filter((appointment) => appointment !== null)
      .filter(({ jobId, windowStart, windowEnd }) => {
        if (!jobId || !windowStart || !windowEnd || exceptJobIds.includes(jobId)) return false;
        const bookedFrom = new Date(windowStart);
        return bookedFrom >= start && bookedFrom < end;
      })
      .sort(byStartTime);
    return {
      timeFrame,
      end,
      jobIds: appointments.map(({ jobId }) => jobId),
      appointmentIds: appointments.map(({ id }) => id),
    };
  };

  const windows = [
    toWindow('morning', startOfDay, startOfAfternoon),
    toWindow('afternoon', startOfAfternoon, startOfEvening),
    toWindow('evening', startOfEvening, endOfDay),
  ];
  return { total: windows.reduce((sum, { jobIds }) => sum + jobIds.length, 0), windows };
}

export type ParsedCalendarDay = ReturnType<typeof parseCalendar>;

/** Jobs with an agreed start come first; the others keep the gateway's order. */
function byStartTime(a: BookedAppointment, b: BookedAppointment) {
  const [first, second] = [a, b].map(({ job, windowStart, windowEnd }) => {
    const window = { startDateTime: windowStart, endDateTime: windowEnd };
    return getAgreedStart(job ?? {}, window).startTime?.slice(0, 5) ?? 'none';
  });
  return first.localeCompare(second);
}
