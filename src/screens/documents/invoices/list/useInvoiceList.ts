import { useMemo } from 'react';
import { GetInvoicesV2Document } from '@/api/generated/GetInvoicesV2';
import { InvoicesDocument } from '@/api/generated/Invoices';
import { InvoiceGroupBy } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { byCursor, byPage } from '@/core/lists/listSource';
import type { FiltersState } from '@/core/lists/useListFilters';
import { usePagedList } from '@/core/lists/usePagedList';
import type { InvoiceCategoryConfig } from '@/documents/invoices/partnerCategories';

/** A partner's invoices of one category. Whatever no longer belongs there is gone at once. */
export function useInvoiceList(
  category: InvoiceCategoryConfig,
  partnerId: string | undefined,
  filters: FiltersState<'invoices'>,
) {
  const isNewSorting = useFlag('newSortingAndFiltering');
  const { search, jobId, orderBy } = filters.state;
  const asked = { ...category.filters, partnerId, jobId };
  const list = usePagedList(
    isNewSorting
      ? byPage(
          GetInvoicesV2Document,
          {
            filters: { ...asked, q: search },
            orderBy,
            groupBy: category.groupBy ? InvoiceGroupBy.Day : undefined,
          },
          ({ tradesperson }) => tradesperson?.invoicesV2,
        )
      : byCursor(
          InvoicesDocument,
          { filters: asked, orderBy: category.orderBy, groupBy: category.groupBy },
          ({ tradesperson }) => tradesperson?.invoices,
        ),
    filters,
  );
  const belongs = category.filter;
  const data = useMemo(() => list.data?.filter(belongs), [list.data, belongs]);
  return { ...list, data };
}
