import { useGetInvoiceStats } from '@/api/generated/GetInvoiceStats';
import { useGetJobStats } from '@/api/generated/GetJobStats';
import { useGetRecordStats } from '@/api/generated/GetRecordStats';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { usePartners } from '@/core/partners/partners';
import { getSentAtWindow, getTimeWindow, type WindowType } from '@/core/time/windows';

/** What was fetched a moment ago isn't fetched again when the engineer comes back to a section. */
const following = {
  fetchPolicy: 'cache-and-network',
  sparing: true,
  shouldUsePullToRefresh: true,
} as const;

/** How many jobs are booked for these days, and how many were done on them. */
export function useGetWorkStats(type: WindowType, today: Date) {
  const query = useGetJobStats({ variables: getTimeWindow(type, today), ...following });
  useRefetchOnFocus(query);
  return query;
}

/** How many of the engineer's own invoices and certificates went out, for who has any. */
export function useGetSentStats(type: WindowType, today: Date, isWanted: boolean) {
  const { privatePartnerId: partnerId, statusQuery } = usePartners();
  const sentAt = getSentAtWindow(type, today);
  const invoices = useGetInvoiceStats({
    variables: { filter: { ...sentAt, partnerId } },
    skip: !isWanted || !partnerId,
    ...following,
  });
  const records = useGetRecordStats({
    variables: { filter: sentAt },
    skip: !isWanted,
    ...following,
  });
  useRefetchOnFocus(invoices);
  useRefetchOnFocus(records);
  // Whose invoices to count, the partners tell.
  return { invoices: partnerId ? invoices : { ...statusQuery, data: undefined }, records };
}

export type SentStats = ReturnType<typeof useGetSentStats>;
