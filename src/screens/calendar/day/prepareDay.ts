import type { ApolloClient } from '@apollo/client';
import { AppConfigurationDocument } from '@/api/generated/AppConfiguration';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import { NearbyUnbookedAppointmentsDocument } from '@/api/generated/NearbyUnbookedAppointments';
import { isFlagEnabled } from '@/core/flags/flags';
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
