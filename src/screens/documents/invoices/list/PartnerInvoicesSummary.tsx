import { useCallback, useState } from 'react';
import { useGetInvoiceStats } from '@/api/generated/GetInvoiceStats';
import { useParseQuery } from '@/api/queryResults';
import type { GetInvoiceStats, InvoiceStatsFilter } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { getMonthTimeWindow } from '@/core/time/windows';
import type { StatCategory } from '@/documents/categories';
import { getCategoryLabel, type InvoiceCategory } from '@/documents/invoices/invoiceCategories';
import { CategorySummary } from '@/documents/lists/CategorySummary';

/** What the invoices of a category come to; of those in dispute, how many there are. */
export function PartnerInvoicesSummary({ title, amount, count }: StatCategory<InvoiceCategory>) {
  const isDisputed = title === 'Disputed';
  return (
    <CategorySummary
      category={getCategoryLabel(title)}
      amount={isDisputed ? count : amount}
      showCurrencySign={!isDisputed}
    />
  );
}

export const PaidThisMonth = ({ partnerId }: { partnerId?: string }) => (
  <CategorySummary category="Paid this month" amount={usePaidThisMonth(partnerId)} />
);

const toStats = ({ tradesperson }: GetInvoiceStats) => tradesperson?.invoiceStats;

/** How many invoices a partner, or one job, has in which state, and what they come to. */
export const useInvoiceStats = (filter: InvoiceStatsFilter) =>
  useParseQuery(useGetInvoiceStats({ variables: { filter }, skip: !filter.partnerId }), toStats);

/** What of this month's invoices a partner has paid. */
function usePaidThisMonth(partnerId?: string) {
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
