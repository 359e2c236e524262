import { useCallback, useState } from 'react';
import { useGetInvoiceStats } from '@/api/generated/GetInvoiceStats';
import { useParseQuery } from '@/api/queryResults';
import type { GetInvoiceStats, InvoiceStatsFilter } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { getMonthTimeWindow } from '@/core/time/windows';

const toStats = ({ tradesperson }: GetInvoiceStats) => tradesperson?.invoiceStats;

/** How many invoices a partner, or one job, has in which state, and what they come to. */
export const useInvoiceStats = (filter: InvoiceStatsFilter) =>
  useParseQuery(useGetInvoiceStats({ variables: { filter }, skip: !filter.partnerId }), toStats);

/** What of this month's invoices a partner has paid. */
export function usePaidThisMonth(partnerId?: string) {
  const [
    { fulfillmentWindowStartAfter: createdAtAfter, fulfillmentWindowEndBefore: createdAtBefore },
  ] = useState(getMonthTimeWindow);
  const query = useGetInvoiceStats({
    variables: { filter: { partnerId, createdAtAfter, createdAtBefore } },
    skip: !partnerId,
    fetchPolicy: 'cache-and-network',
  });
  useRefetchOnFocus(query);
  const toPaid = useCallback((data: GetInvoiceStats) => toStats(data)?.totalAmounts.paid, []);
  return useParseQuery(query, toPaid).data;
}
