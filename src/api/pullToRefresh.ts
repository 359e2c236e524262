import { NetworkStatus, type DocumentNode } from '@apollo/client';
import {
  createContext,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
  type RefObject,
} from 'react';

const PULL_TIMEOUT_MS = 10_000;

export const isNetworkRequestInFlight = (status?: NetworkStatus) =>
  Boolean(status && status < NetworkStatus.ready);

type Status = {
  networkStatus: NetworkStatus;
  observable?: {
    getCurrentResult(): { networkStatus: NetworkStatus };
    options: { fetchPolicy?: string };
    query: DocumentNode;
    variables?: object;
  };
};

/** A result tells only of the loading that its screen shows; the client knows of every request. */
export const isQueryInFlight = ({ networkStatus, observable }: Status) =>
  isNetworkRequestInFlight(observable?.getCurrentResult().networkStatus ?? networkStatus);

/** A query that its screen skips has nothing to ask yet. */
export const canRefetch = (query: Status) =>
  !isQueryInFlight(query) && query.observable?.options.fetchPolicy !== 'standby';

export type RefreshableQuery = Status & { refetch(): Promise<unknown> };
type QueryRef = RefObject<RefreshableQuery>;

/** Collects a screen's queries, so that one pull fetches them all again. */
type PullToRefreshRegistry = {
  registerQueryRef(query: QueryRef): void;
  unregisterQueryRef(query: QueryRef): void;
};

/** Takes the registry as its `value`. */
export const PullToRefreshProvider = createContext<PullToRefreshRegistry | undefined>(undefined);

export function useRegisterQueryForPullToRefresh(
  queryResult: RefreshableQuery,
  shouldUsePullToRefresh = false,
) {
  const query = useRef(queryResult);
  useEffect(() => {
    query.current = queryResult;
  });

  const registry = useContext(PullToRefreshProvider);
  useEffect(() => {
    if (!registry || !shouldUsePullToRefresh) return;
    registry.registerQueryRef(query);
    return () => registry.unregisterQueryRef(query);
  }, [registry, shouldUsePullToRefresh]);
}

/** Waits for all of them, come what may. */
const refetchAll = (queries: Iterable<QueryRef>) =>
  Promise.allSettled(
    [...queries]
      .filter(({ current }) => canRefetch(current))
      .map(({ current }) => current.refetch()),
  );

type Pulled = { refetch(): Promise<unknown> } & (Status | { isInFlight(): boolean });

/** For a screen with one query: whether a pull's spinner turns, and what a pull does. `Screen` takes the pair. */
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
    clearTimeout(timer.current);
    setIsRefreshing(true);
    timer.current = setTimeout(stop, PULL_TIMEOUT_MS);
    // After a failure the spinner turns until its time is up.
    await pulled.refetch().then(stop, () => {});
  }

  return [isRefreshing, refresh] as const;
}

/**
 * For a screen with several queries: one pull fetches all below `context` that ask for it. Without any,
 * there is no `refresh` and the screen can't be pulled.
 */
export function usePullToRefresh() {
  const [queries, setQueries] = useState<ReadonlySet<QueryRef>>(new Set());
  const context = useMemo<PullToRefreshRegistry>(
    () => ({
      registerQueryRef: (query) => setQueries((known) => new Set(known).add(query)),
      unregisterQueryRef: (query) =>
        setQueries((known) => new Set([...known].filter((other) => other !== query))),
    }),
    [],
  );
  const refresh = usePullToRefreshQuery({
    refetch: () => refetchAll(queries),
    isInFlight: () => [...queries].every(({ current }) => isQueryInFlight(current)),
  });
  return { context, refresh: queries.size > 0 ? refresh : undefined };
}
