import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { AppConfigurationDocument } from '@/api/generated/AppConfiguration';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import { NearbyUnbookedAppointmentsDocument } from '@/api/generated/NearbyUnbookedAppointments';
import { useDataClient } from '@/core/data/client';
import { isFlagEnabled } from '@/core/flags/flags';
import { addDays } from '@/core/time/dates';
import { now } from '@/device/clock';
import { parseCalendar } from '@/jobs/day/calendarDay';
import { dayVariables, getCalendarDocument } from '@/jobs/day/useCalendarDay';
import { toDayRows } from './dayRows';

/** As many rows of a day are drawn at once; the others follow. */
export const FIRST_ROWS = 4;

/** Fetches what a day's rows will show before it is opened. What fails here is asked again then. */
export async function prepareDay(client: ApolloClient, day: Date, rowCount?: number) {
  const query = getCalendarDocument(isFlagEnabled('autoOrderJobsInSlot'));
  const [{ data }, configuration] = await Promise.all([
    client.query({ query, variables: dayVariables(day) }),
    client.query({ query: AppConfigurationDocument }),
  ]);
  const dailySlotShape = configuration.data?.configuration?.DAILY_SLOT_SHAPE;
  const calendarDay = parseCalendar(data?.tradesperson?.calendar?.[0], day, dailySlotShape);

  const rows = toDayRows(calendarDay, now()).slice(0, rowCount);
  const queries = rows.flatMap((row): ApolloClient.QueryOptions[] => {
    if (row.kind === 'job')
      return [{ query: JobCardDetailsDocument, variables: { id: row.jobId } }];
    if (row.kind === 'window') return [];
    const variables = { nearTo: row.appointmentIds };
    return [{ query: NearbyUnbookedAppointmentsDocument, variables }];
  });
  await Promise.allSettled(queries.map((query) => client.query(query)));
}

/** The day itself goes first. */
const AFTER_MS = 500;

/** Fetches the days beside the one that is shown, so that a swipe finds them ready. */
export function usePrepareNeighbours(day: Date, isShown: boolean) {
  const client = useDataClient();
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => {
      for (const days of [1, -1]) prepareDay(client, addDays(day, days)).catch(() => {});
    }, AFTER_MS);
    return () => clearTimeout(timer);
  }, [client, day, isShown]);
}
