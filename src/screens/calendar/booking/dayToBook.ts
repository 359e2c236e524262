import type { BookingDay, BookingDayVariables, SlotRating } from '@/api/types';
import { formatISODay } from '@/core/time/dates';
import { getWindowPeriodsForDay, type SlotShape } from '@/core/time/slots';
import { parseCalendar, type TimeFrame } from '@/jobs/day/calendarDay';

const period = (start: Date, end: Date) => ({
  startDateTime: start.toISOString(),
  endDateTime: end.toISOString(),
});

/** The windows to rate need the configured hours: there is nothing to ask before these arrived. */
export function bookingDayVariables(
  day: Date,
  appointmentId: string,
  dailySlotShape: readonly SlotShape[] | undefined,
): BookingDayVariables | undefined {
  if (!dailySlotShape?.length) return undefined;
  const windows = getWindowPeriodsForDay(day, dailySlotShape, 0);
  return {
    day: formatISODay(day),
    appointmentId,
    morningSlot: period(windows.startOfMorning, windows.endOfMorning),
    afternoonSlot: period(windows.startOfAfternoon, windows.endOfAfternoon),
    eveningSlot: period(windows.startOfEvening, windows.endOfEvening),
  };
}

/** The chosen day's windows with their ratings, without the job that is being booked. */
export function parseBookingDay(
  data: BookingDay,
  day: Date,
  dailySlotShape: readonly SlotShape[] | undefined,
  jobId: string,
) {
  const ratings: Record<TimeFrame, SlotRating | null | undefined> = {
    morning: data.MorningSlot?.rating,
    afternoon: data.AfternoonSlot?.rating,
    evening: data.EveningSlot?.rating,
  };
  const { windows } = parseCalendar(data.tradesperson?.calendar?.[0], day, dailySlotShape, [jobId]);
  return windows.map((window) => ({ ...window, rating: ratings[window.timeFrame] }));
}
