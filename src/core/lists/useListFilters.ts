import { useCallback, useMemo, useState } from 'react';
import type { Query } from '@/api/queryResults';
import { now } from '@/device/clock';
import { useRouteParams } from '../navigation/useNavigation';
import { useRoutePartner } from '../partners/partners';
import {
  choose,
  toChoice,
  toListState,
  type Chosen,
  type ListKind,
  type ListState,
} from './listFilters';

export type FiltersState<Kind extends ListKind = ListKind> = {
  type: Kind;
  /** A new object only after a change. */
  state: ListState<Kind>;
  setStateProperties(change: Chosen<Kind>['choice']): void;
  /** What the list can't do without and doesn't have yet: the route's partner. `usePagedList` waits for it. */
  awaited?: Omit<Query<never>, 'data'>;
};

/** A link can name any partner. */
const unknownPartner = new Error('The partner of the list is unknown');

/** What a list shows and in which order. It begins with the route's params and lives with the screen. */
export function useListFilters<Kind extends ListKind>(kind: Kind): FiltersState<Kind> {
  const params = useRouteParams('PartnerJobs');
  const { partner, loading, error, refetch } = useRoutePartner();
  const partnerType = partner?.type;
  const [chosen, setChosen] = useState((): Chosen<Kind> => ({
    choice: toChoice(kind, params),
    date: now(),
  }));

  const state = useMemo(() => toListState(kind, chosen, partnerType), [kind, chosen, partnerType]);
  const setStateProperties = useCallback(
    (change: Chosen<Kind>['choice']) =>
      setChosen((last) => choose(kind, last, change, { date: now(), partnerType })),
    [kind, partnerType],
  );
  const isAwaited = (kind === 'jobs' || kind === 'invoices') && !partner;
  const awaited = useMemo(
    () =>
      isAwaited
        ? { loading, error: error ?? (loading ? undefined : unknownPartner), refetch }
        : undefined,
    [isAwaited, loading, error, refetch],
  );

  return useMemo(
    () => ({ type: kind, state, setStateProperties, awaited }),
    [kind, state, setStateProperties, awaited],
  );
}
