import { useMemo } from 'react';
import { useGetQuoteStats } from '@/api/generated/GetQuoteStats';
import { GetQuotesV2Document } from '@/api/generated/GetQuotesV2';
import { QuotesDocument } from '@/api/generated/Quotes';
import { useParseQuery } from '@/api/queryResults';
import type { GetQuoteStats } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { byCursor, byPage } from '@/core/lists/listSource';
import type { FiltersState } from '@/core/lists/useListFilters';
import { usePagedList } from '@/core/lists/usePagedList';
import { getQuoteCategoryConfig, toQuoteCategory } from '@/documents/quotes/quoteCategories';

/** The quotes under a chip. One that no longer belongs there is gone at once. */
export function useScreenQuotes({ state, ...filters }: FiltersState<'quotes'>) {
  const isNewSorting = useFlag('newSortingAndFiltering');
  const { filters: category, filter: belongs } = getQuoteCategoryConfig(
    toQuoteCategory(state.filter),
  );
  const asked = { ...category, jobId: state.jobId };
  const list = usePagedList(
    isNewSorting
      ? byPage(
          GetQuotesV2Document,
          { filters: { ...asked, q: state.search }, orderBy: state.orderBy },
          ({ tradesperson }) => tradesperson?.quotesV2,
        )
      : byCursor(
          QuotesDocument,
          { filters: asked, orderBy: '-quoted_at' },
          ({ tradesperson }) => tradesperson?.quotes,
        ),
    filters,
  );
  const data = useMemo(() => list.data?.filter(belongs), [list.data, belongs]);
  return { ...list, data };
}

const toStats = ({ tradesperson }: GetQuoteStats) => tradesperson?.quoteStats;

/** How many quotes there are in which state, of all or of one job, and what they come to. */
export const useQuoteStats = (jobId?: string) =>
  useParseQuery(useGetQuoteStats({ variables: { filter: { jobId } } }), toStats);
