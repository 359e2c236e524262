import type { ComponentProps, ReactNode } from 'react';
import type { RefreshableQuery } from '@/api/pullToRefresh';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useFlag } from '@/core/flags/flags';
import type { FiltersState } from '@/core/lists/useListFilters';
import { useRefetchOnChange } from '@/core/lists/usePagedList';
import { EmptyStateCard } from '@/ui/connected/EmptyStateCard';
import { JobFilterBanner } from '@/ui/lists/filterBanners';
import { Filters, type FilterOption } from '@/ui/lists/Filters';
import { ListScreen } from '@/ui/lists/ListScreen';
import { ListSearch } from '@/ui/lists/ListSearch';
import { useSortView } from '@/ui/lists/useSortView';

type Row = { id: string };
type ListProps<Item extends Row> = Omit<
  ComponentProps<typeof ListScreen<Item>>,
  'controls' | 'instead' | 'beginsWith'
>;

type Props<Item extends Row> = ListProps<Item> & {
  filters: FiltersState;
  /** The states that documents of this kind can be in, each with its number of documents. */
  chips: readonly FilterOption[];
  /** Where the numbers come from: asked for again on return, and with every change of the filters. */
  stats: RefreshableQuery;
  /** Below the search field, not above. */
  hasChipsLast?: boolean;
  /** What the search looks at. */
  searchPlaceholder: string;
  sorting: Omit<Parameters<typeof useSortView>[0], 'filters'>;
  hasSortButton?: boolean;
  /** More that narrows the list: the banner of a certificate type. */
  banners?: ReactNode;
  /** In place of chips, search and sorting, while rows are being selected. */
  selection?: ReactNode;
  /** There are no documents of this kind at all: a card helps to begin. Its props go here. */
  hasNone?: boolean | ComponentProps<typeof EmptyStateCard>;
};

/** The engineer's invoices, quotes or certificates. */
export function DocumentListScreen<Item extends Row>({
  filters,
  chips,
  stats,
  hasChipsLast = false,
  searchPlaceholder,
  sorting,
  hasSortButton = true,
  banners,
  selection,
  hasNone = false,
  actions = [],
  children,
  ...list
}: Props<Item>) {
  const isNewSorting = useFlag('newSortingAndFiltering');
  const isKnown = !filters.awaited;
  const canSort = isNewSorting && hasSortButton && isKnown && !selection && !hasNone;
  const { state, setStateProperties } = filters;
  const { sortModal, sortButton } = useSortView({ filters, ...sorting });
  useRefetchOnFocus(stats);
  useRefetchOnChange(stats, state);

  const chipBar = (
    <Filters
      filterOptions={chips}
      selectedFilter={state.filter}
      onSelectFilter={(filter) => setStateProperties({ filter })}
    />
  );
  return (
    <ListScreen
      back
      actions={canSort ? [sortButton, ...actions] : actions}
      beginsWith={state}
      controls={
        selection ||
        (isKnown && (
          <>
            {!hasChipsLast && chipBar}
            {banners}
            <JobFilterBanner jobLabel={state.jobLabel} />
            {isNewSorting && <ListSearch filters={filters} placeholder={searchPlaceholder} />}
            {hasChipsLast && chipBar}
          </>
        ))
      }
      instead={hasNone && <EmptyStateCard {...(hasNone === true ? {} : hasNone)} />}
      {...list}
    >
      {sortModal}
      {children}
    </ListScreen>
  );
}
