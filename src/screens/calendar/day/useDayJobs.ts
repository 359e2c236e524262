import { useCallback } from 'react';
import { useCompletedJobIdsForDay } from '@/api/generated/CompletedJobIdsForDay';
import { useFutureJobIdsForDay } from '@/api/generated/FutureJobIdsForDay';
import { useJobIdsForDay } from '@/api/generated/JobIdsForDay';
import { useParseQuery } from '@/api/queryResults';
import type { FutureJobIdsForDay, JobIdsForDay } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { endOfDay, formatISODay, startOfDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { parseCalendar } from '@/jobs/day/calendarDay';
import { parseCompletedJobs, parseToday } from './dayJobs';

const toBounds = (day: Date) => ({
  startOfDayISOStr: startOfDay(day).toISOString(),
  endOfDayISOStr: endOfDay(day).toISOString(),
});

/** Today's jobs: still open, by window, and done. */
export function useTodayJobs(day: Date) {
  const { dailySlotShape, gqlConfig } = useConfiguration();
  const query = useJobIdsForDay({
    variables: { day: formatISODay(day), ...toBounds(day) },
    pollInterval: gqlConfig?.pollInterval,
  });
  useRefetchOnFocus(query);
  const parse = useCallback(
    (data: JobIdsForDay) => parseToday(data, day, dailySlotShape, now()),
    [day, dailySlotShape],
  );
  return useParseQuery(query, parse);
}

/** The bookings of a day to come, by window. */
export function useFutureJobs(day: Date) {
  const { dailySlotShape, gqlConfig } = useConfiguration();
  const query = useFutureJobIdsForDay({
    variables: { day: formatISODay(day) },
    pollInterval: gqlConfig?.pollInterval,
  });
  useRefetchOnFocus(query);
  const parse = useCallback(
    ({ tradesperson }: FutureJobIdsForDay) =>
      parseCalendar(tradesperson?.calendar?.[0], day, dailySlotShape),
    [day, dailySlotShape],
  );
  return useParseQuery(query, parse);
}

/** What was done on a past day. */
export function usePastJobs(day: Date) {
  const { gqlConfig } = useConfiguration();
  const query = useCompletedJobIdsForDay({
    variables: toBounds(day),
    pollInterval: gqlConfig?.pollInterval,
  });
  useRefetchOnFocus(query);
  return useParseQuery(query, parseCompletedJobs);
}
