import type { CalendarJobs, CalendarJobsVariables, UnavailableDateRange } from '@/api/types';
import {
  addWeeks,
  differenceInCalendarWeeks,
  formatISO,
  formatISODay,
  getStartOfWeek,
  parseISO,
} from '@/core/time/dates';
import { hasFulfillmentWindow } from '@/jobs/rules';

/**
 * The variables of `CalendarJobs` for the week that holds the date. Strip, month view and booking
 * all ask with these: only then does a booking refresh what the others show.
 */
export function weekVariables(date: Date): CalendarJobsVariables {
  const monday = getStartOfWeek(date);
  return { after: formatISO(monday), before: formatISO(addWeeks(monday, 1)) };
}

/** Pages of a week strip. */
export const WEEK_PAGES = 112;

/** The calendar's strip reaches as far back as ahead. */
export const CURRENT_CALENDAR_PAGE = 56;

const weeksAhead = (date: Date, now: Date) =>
  differenceInCalendarWeeks(date, now, { weekStartsOn: 1 });

export const getWeekIndexForCalendar = (date: Date, now: Date) =>
  CURRENT_CALENDAR_PAGE + weeksAhead(date, now);

/** Whether the calendar's strip reaches as far as that page. */
export const isInStrip = (page: number) => page >= 0 && page < WEEK_PAGES;

/** The booking strip starts with the current week. */
export const getWeekIndex = (date: Date, now: Date) => Math.max(0, weeksAhead(date, now));

/** How many of a day's jobs are done, overdue and still to come. */
export type DailySummary = { complete: number; uncomplete: number; booked: number };

export const NO_JOBS: DailySummary = { complete: 0, uncomplete: 0, booked: 0 };

/** Tells how each day of a week stands: nothing, as long as the week's jobs aren't known. */
export function readDailySummaries(data: CalendarJobs | undefined, now: Date) {
  const summaries = data && calendarJobsSummary(data, now);
  return (day: Date) => summaries && (summaries[formatISODay(day)] ?? NO_JOBS);
}

/** The week's days with jobs, by their `formatISODay`. */
export function calendarJobsSummary(data: CalendarJobs, now: Date) {
  const summaries: Record<string, DailySummary | undefined> = {};
  for (const edge of data.tradesperson?.jobs?.edges ?? []) {
    const job = edge?.node;
    if (!job || !hasFulfillmentWindow(job)) continue;
    const { startDateTime, endDateTime } = job.fulfillmentWindow!;

    const day = formatISODay(parseISO(startDateTime!));
    const summary = (summaries[day] ??= { complete: 0, uncomplete: 0, booked: 0 });
    if (job.completedAt) summary.complete += 1;
    else if (parseISO(endDateTime!) > now) summary.booked += 1;
    else summary.uncomplete += 1;
  }
  return summaries;
}

type Period = Pick<UnavailableDateRange, 'startDate' | 'endDate'>;

/** A period's end date is the first day on which the engineer works again. */
export function isUnavailable(day: Date, periods: Period[]) {
  const date = formatISODay(day);
  return periods.some(({ startDate, endDate }) => startDate <= date && date < endDate);
}
