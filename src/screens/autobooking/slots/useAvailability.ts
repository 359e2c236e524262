import type { DocumentNode } from '@apollo/client';
import { useMemo } from 'react';
import { isFresh } from '@/api/freshness';
import { AvailabilitiesDocument, useAvailabilities } from '@/api/generated/Availabilities';
import {
  DefaultAvailabilitiesDocument,
  useDefaultAvailabilities,
} from '@/api/generated/DefaultAvailabilities';
import type { RefreshableQuery } from '@/api/pullToRefresh';
import { useParseQuery } from '@/api/queryResults';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { toUKDate } from '@/device/clock';
import { getWeekDays, toDatedDays, toWeeklyDays } from './slots';

// Always the engineer's own slots, also while sample data stands in for the rest.
const own = { useMock: false } as const;

/** The recurring week. */
export function useWeeklyAvailability() {
  const query = useDefaultAvailabilities(own);
  useRefetchStale(query, DefaultAvailabilitiesDocument);
  return useParseQuery(query, toWeeklyDays);
}

/** The week that begins on that Monday. A week that only flies past shows what is known and asks nothing. */
export function useWeekAvailability(monday: Date, { mayAsk }: { mayAsk: boolean }) {
  const time = monday.getTime();
  const days = useMemo(() => getWeekDays(toUKDate(time)), [time]);
  const query = useAvailabilities({
    ...own,
    variables: { days },
    fetchPolicy: mayAsk ? 'cache-first' : 'cache-only',
  });
  useRefetchStale(query, AvailabilitiesDocument, { days });
  const availabilityByDay = useMemo(() => toDatedDays(days, query.data), [days, query.data]);
  return { ...query, availabilityByDay };
}

/** On return to the screen; not what was fetched a moment ago, such as by opening it. */
function useRefetchStale(query: RefreshableQuery, document: DocumentNode, variables?: object) {
  useRefetchOnFocus({
    ...query,
    refetch: async () => {
      if (!isFresh(document, variables)) await query.refetch();
    },
  });
}
