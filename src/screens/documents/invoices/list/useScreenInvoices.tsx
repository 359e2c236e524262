import { useMemo } from 'react';
import { GetInvoicesV2Document } from '@/api/generated/GetInvoicesV2';
import { InvoicesDocument } from '@/api/generated/Invoices';
import { InvoiceGroupBy } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { byCursor, byPage } from '@/core/lists/listSource';
import type { FiltersState } from '@/core/lists/useListFilters';
import { usePagedList } from '@/core/lists/usePagedList';
import {
  getInvoiceCategoryConfigs,
  type InvoiceCategory,
  type InvoiceCategoryConfig,
} from '@/documents/invoices/invoiceCategories';
import { NoJobsToDisplayIcon } from '@/ui/kit/NoJobsToDisplayIcon';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';

const configs = getInvoiceCategoryConfigs({ isMergedView: true });

/** A link can name any chip. */
export const toCategory = (chip = ''): InvoiceCategory =>
  Object.hasOwn(configs, chip) ? (chip as InvoiceCategory) : 'All';

/** A partner's invoices of one category. What no longer belongs there is gone at once. */
export function useScreenInvoices(
  { state, ...filters }: FiltersState<'invoices'>,
  partnerId?: string,
  /** Of a screen that can't be sorted: it says the order, too. */
  fixed?: InvoiceCategoryConfig,
) {
  const isNewSorting = useFlag('newSortingAndFiltering') && !fixed;
  const config = fixed ?? configs[toCategory(state.filter)];
  const asked = { ...config.filters, partnerId, jobId: state.jobId };
  const list = usePagedList(
    isNewSorting
      ? byPage(
          GetInvoicesV2Document,
          {
            filters: { ...asked, q: state.search },
            orderBy: state.orderBy,
            groupBy: config.groupBy ? InvoiceGroupBy.Day : undefined,
          },
          ({ tradesperson }) => tradesperson?.invoicesV2,
        )
      : byCursor(
          InvoicesDocument,
          { filters: asked, orderBy: config.orderBy, groupBy: config.groupBy },
          ({ tradesperson }) => tradesperson?.invoices,
        ),
    filters,
  );
  const belongs = config.filter;
  const data = useMemo(() => list.data?.filter(belongs), [list.data, belongs]);
  return { ...list, data };
}

/** What every list of invoices says when it can't show any. */
export const withoutInvoices = {
  failure: 'Failed to load your invoices, tap to retry',
  empty: (
    <Stack spaceBetween={8}>
      <NoJobsToDisplayIcon />
      <P align="center">There are no invoices to display</P>
    </Stack>
  ),
};
