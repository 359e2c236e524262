import { useCallback } from 'react';
import { CalendarDocument } from '@/api/generated/Calendar';
import { CalendarWithJobDocument } from '@/api/generated/CalendarWithJob';
import { useParseQuery } from '@/api/queryResults';
import type { Query } from '@/api/queryResults';
import type { Calendar, CalendarVariables, CalendarWithJob } from '@/api/types';
import { useQuery } from '@/api/useQuery';
import { useConfiguration } from '@/core/configuration';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useFlag } from '@/core/flags/flags';
import { formatISODay } from '@/core/time/dates';
import { parseCalendar, type ParsedCalendarDay } from './calendarDay';

/** The order within a window needs the jobs' start times. */
export const getCalendarDocument = (isOrdered: boolean) =>
  isOrdered ? CalendarWithJobDocument : CalendarDocument;

export const dayVariables = (day: Date) => ({ days: [formatISODay(day)] });

/** The day's bookings by window. */
export function useCalendarDay(day: Date): Query<ParsedCalendarDay> {
  const { dailySlotShape, isReady, error, refetch } = useConfiguration();
  const document = getCalendarDocument(useFlag('autoOrderJobsInSlot'));
  const query = useQuery<Calendar | CalendarWithJob, CalendarVariables>(document, {
    variables: dayVariables(day),
    // What is known shows at once, and what was booked meanwhile soon after.
    fetchPolicy: 'cache-and-network',
    sparing: true,
    shouldUsePullToRefresh: true,
  });
  useRefetchOnFocus(query);

  const parse = useCallback(
    (data: Calendar | CalendarWithJob) =>
      parseCalendar(data.tradesperson?.calendar?.[0], day, dailySlotShape),
    [day, dailySlotShape],
  );
  const calendarDay = useParseQuery(query, parse);
  // Without a connection, jobs that are known stay within reach.
  if (isReady && calendarDay.data) return { ...calendarDay, error: undefined };
  if (isReady) return calendarDay;

  // Without the configured hours no job has its place yet.
  return {
    data: undefined,
    loading: true,
    error: calendarDay.error ?? error,
    refetch: () => Promise.all([refetch(), query.refetch()]),
  };
}
