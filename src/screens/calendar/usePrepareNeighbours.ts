import { useApolloClient } from '@apollo/client/react';
import { addDays } from 'date-fns/addDays';
import { useEffect } from 'react';
import { JobCardDetailsDocument, NearbyUnbookedAppointmentsDocument } from '@/api';
import { useConfiguration } from '@/core/configuration';
import { now } from '@/device/clock';
import { parseCalendar, toDayRows } from './calendarDay';
import { dayVariables, useCalendarDocument } from './useCalendarDay';

const AFTER_MS = 500;

/** Once the day is there, fetches those beside it, so that a swipe shows them at once. */
export function usePrepareNeighbours(day: Date, isShown: boolean) {
  const client = useApolloClient();
  const query = useCalendarDocument();
  const { dailySlotShape } = useConfiguration();

  useEffect(() => {
    async function prepare(neighbour: Date) {
      const { data } = await client.query({ query, variables: dayVariables(neighbour) });
      const calendarDay = data?.tradesperson?.calendar?.[0];
      const rows = toDayRows(parseCalendar(calendarDay, neighbour, dailySlotShape), now());
      await Promise.all(
        rows.map((row) => {
          if (row.kind === 'job')
            return client.query({ query: JobCardDetailsDocument, variables: { id: row.jobId } });
          if (row.kind === 'nearby')
            return client.query({
              query: NearbyUnbookedAppointmentsDocument,
              variables: { nearTo: row.appointmentIds },
            });
        }),
      );
    }

    if (!isShown) return;
    const timer = setTimeout(() => {
      // Whatever fails here is asked again when its day is shown.
      for (const days of [1, -1]) prepare(addDays(day, days)).catch(() => {});
    }, AFTER_MS);
    return () => clearTimeout(timer);
  }, [client, query, dailySlotShape, day, isShown]);
}
