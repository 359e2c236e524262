import { useCallback, useMemo, useState } from 'react';
import { now } from '@/device/clock';
import { useRouteParams } from '../navigation/useRouteParams';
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
  /** The list depends on the route's partner, who isn't known yet. */
  isLoading: boolean;
};

/** What a list shows and in which order. It begins with the route's params and lives with the screen. */
export function useListFilters<Kind extends ListKind>(kind: Kind): FiltersState<Kind> {
  const params = useRouteParams('PartnerJobs');
  const partnerType = useRoutePartner().partner?.type;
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
  const isLoading = (kind === 'jobs' || kind === 'invoices') && partnerType === undefined;

  return useMemo(
    () => ({ type: kind, state, setStateProperties, isLoading }),
    [kind, state, setStateProperties, isLoading],
  );
}
