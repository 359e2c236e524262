import { NetworkStatus, type ObservableQuery } from '@apollo/client';
import { createContext, useContext, useEffect, useRef, useState, type RefObject } from 'react';

export const PULL_TIMEOUT_MS = 10_000;

export const isNetworkRequestInFlight = (status?: NetworkStatus) =>
  Boolean(status && status < NetworkStatus.ready);

type Status = {
  networkStatus: NetworkStatus;
  observable?: Pick<ObservableQuery, 'getCurrentResult'>;
};

/** A result tells only of the loading that its screen shows; the client knows of every request. */
export const isQueryInFlight = ({ networkStatus, observable }: Status) =>
  isNetworkRequestInFlight(observable?.getCurrentResult().networkStatus ?? networkStatus);

type RefreshableQuery = Status & { refetch(): Promise<unknown> };
export type QueryRef = RefObject<RefreshableQuery>;

/** Collects a screen's queries, so that one pull fetches them all again. */
export type PullToRefreshRegistry = {
  registerQueryRef(query: QueryRef): void;
  unregisterQueryRef(query: QueryRef): void;
};

/** Takes the registry as its `value`. */
export const PullToRefreshProvider = createContext<PullToRefreshRegistry | undefined>(undefined);
export const usePullToRefreshContext = () => useContext(PullToRefreshProvider);

export function useRegisterQueryForPullToRefresh(
  queryResult: RefreshableQuery,
  shouldUsePullToRefresh = false,
) {
  const query = useRef(queryResult);
  useEffect(() => {
    query.current = queryResult;
  });

  const registry = usePullToRefreshContext();
  useEffect(() => {
    if (!registry || !shouldUsePullToRefresh) return;
    registry.registerQueryRef(query);
    return () => registry.unregisterQueryRef(query);
  }, [registry, shouldUsePullToRefresh]);
}

/** Fetches those again that aren't being fetched, and waits for all of them, come what may. */
export const refetchAll = (queries: Iterable<QueryRef>) =>
  Promise.allSettled(
    [...queries]
      .filter(({ current }) => !isQueryInFlight(current))
      .map(({ current }) => current.refetch()),
  );

type Pulled = { refetch(): Promise<unknown> } & (Status | { isInFlight(): boolean });

/** Returns whether a pull's spinner turns, and what a pull does. */
export function usePullToRefreshQuery(pulled: Pulled) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function stop() {
    clearTimeout(timer.current);
    setIsRefreshing(false);
  }

  async function refresh() {
    if ('isInFlight' in pulled ? pulled.isInFlight() : isQueryInFlight(pulled)) return;
    setIsRefreshing(true);
    timer.current = setTimeout(stop, PULL_TIMEOUT_MS);
    // After a failure the spinner turns until its time is up.
    await pulled.refetch().then(stop, () => {});
  }

  return [isRefreshing, refresh] as const;
}
