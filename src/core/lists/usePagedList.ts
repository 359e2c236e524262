import { useMemo, useRef, useState } from 'react';
import { canRefetch, isQueryInFlight, usePullToRefreshQuery } from '@/api/pullToRefresh';
import type { Query } from '@/api/queryResults';
import { useQuery } from '@/api/useQuery';
import { errorReporter } from '@/device/errorReporter';
import { useRefetchOnFocus } from '../data/useRefetchOnFocus';
import { useDeepCompareEffect, useUpdatingRef } from '../react/hooks';
import { waitMs } from '../time/dates';
import { useAsyncAction } from '../writes/useAsyncAction';
import { PAGE_SIZE, sizeAfter, toAskedSize, type ListSource } from './listSource';
import type { FiltersState } from './useListFilters';

/** A query whose data are the items loaded so far. */
export type PagedList<Item> = Query<Item[]> & {
  /** Of all items, where the gateway tells. */
  count?: number;
  hasMore: boolean;
  /** Loads what comes next, unless it is on its way. */
  loadMore(): void;
  isLoadingMore: boolean;
  /** What comes next failed to load: `loadMore` asks for it again. */
  hasFailedToLoadMore: boolean;
  /** Pull to refresh: whether it runs, and what starts it. */
  refresh: readonly [isRefreshing: boolean, refresh: () => Promise<void>];
};

/**
 * A long list, loaded page by page. Every time it is fetched again (on return to the screen, after a
 * write, by a pull) it asks for as many items as it shows, so that nothing moves.
 */
export function usePagedList<Item>(
  source: ListSource<Item>,
  { awaited }: Pick<FiltersState, 'awaited'> = {},
): PagedList<Item> {
  const [size, setSize] = useState(PAGE_SIZE);
  const query = useQuery(source.document, {
    variables: source.variables(toAskedSize(size)),
    skip: awaited !== undefined,
  });
  const { data } = query;

  // The source is made anew with every rendering, its answer is not.
  // oxlint-disable-next-line react/exhaustive-deps
  const fetched = useMemo(() => data && source.read(data), [data, source.document]);
  const items = useMemo(() => fetched?.items.slice(0, size), [fetched, size]);
  const shown = items?.length ?? 0;
  const [endsAt, setEndsAt] = useState<number>();
  const hasMore = fetched !== undefined && shown !== endsAt && fetched.next(shown).length > 0;

  const latest = useUpdatingRef({ query, source, size, fetched });
  const [failedAfter, setFailedAfter] = useState<typeof fetched>();
  const [load, isLoadingMore] = useAsyncAction(
    async () => {
      const { query, source, size } = latest.current;
      const read = () => source.read(query.observable.getCurrentResult().data ?? {});
      setFailedAfter(undefined);
      // What comes while the whole list is on its way gets lost. Asked for again, it is fetched only once.
      if (isQueryInFlight(query)) await query.refetch();

      const shown = Math.min(read().items.length, size);
      const requests = read().next(shown);
      if (requests.length === 0) return;
      // What is known of the next page shows at once.
      setSize(sizeAfter(shown, requests.length));
      for (const paging of requests) await query.fetchMore({ variables: { paging } });
      // The list learns of them a moment later.
      await waitMs(0);
      // Something new at its head has moved the rest: only the whole list has all of it.
      if (read().items.length <= shown) await query.refetch();
      setEndsAt(read().items.length <= shown ? shown : undefined);
    },
    {
      onError(error) {
        errorReporter.captureException(error);
        setFailedAfter(latest.current.fetched);
      },
    },
  );

  useRefetchOnFocus(query);
  useRefetchOnChange(query, source.variables(PAGE_SIZE));
  const refresh = usePullToRefreshQuery(query);

  return {
    ...query,
    ...awaited,
    data: items,
    count: fetched?.count,
    hasMore,
    loadMore: () => void (hasMore && load()),
    isLoadingMore,
    hasFailedToLoadMore: fetched !== undefined && fetched === failedAfter,
    refresh,
  };
}

/** What is known of a list shows at once when its filters change; it may be old. */
export function useRefetchOnChange(query: Parameters<typeof useRefetchOnFocus>[0], asked: object) {
  const isFirst = useRef(true);
  useDeepCompareEffect(() => {
    if (!isFirst.current && canRefetch(query)) query.refetch().catch(() => {});
    isFirst.current = false;
  }, [asked]);
}
