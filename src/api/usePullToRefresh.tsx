/*
 * Keeps a set of the queries registered through `context` and turns it into one pull: the set
 * decides whether there is a control at all, and a pull refetches its idle members.
 */
import { useMemo, useState } from 'react';
import { RefreshControl } from 'react-native';
import {
  isQueryInFlight,
  refetchAll,
  usePullToRefreshQuery,
  type PullToRefreshRegistry,
  type QueryRef,
} from './pullToRefresh';

/** One pull for all queries below `context` that ask for it. Without any, the screen can't be pulled. */
export function usePullToRefresh() {
  const [queries, setQueries] = useState<ReadonlySet<QueryRef>>(new Set());

  // Must stay the same object: a new one would make the queries register again, which renders this
  // hook again.
  const context = useMemo<PullToRefreshRegistry>(
    () => ({
      registerQueryRef: (query) => setQueries((known) => new Set(known).add(query)),
      unregisterQueryRef: (query) =>
        setQueries((known) => new Set([...known].filter((other) => other !== query))),
    }),
    [],
  );

  const [isRefreshing, refresh] = usePullToRefreshQuery({
    refetch: () => refetchAll(queries),
    // With one of two queries loading, a pull still goes ahead and fetches the other.
    isInFlight: () => [...queries].every(({ current }) => isQueryInFlight(current)),
  });

  if (queries.size === 0) return { context, isRefreshing };
  return {
    context,
    isRefreshing,
    onRefresh: refresh,
    refreshControl: (
      <RefreshControl refreshing={isRefreshing} onRefresh={refresh} tintColor="white" />
    ),
  };
}
