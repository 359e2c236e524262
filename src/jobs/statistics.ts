import { useAppointments } from '@/api/generated/Appointments';
import { useGetInvoiceStats } from '@/api/generated/GetInvoiceStats';
import { useParseQuery } from '@/api/queryResults';
import type { Appointments, GetInvoiceStats } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';

/** Lists and counts that follow the gateway while they are in view. */
function useFollowing() {
  const { gqlConfig } = useConfiguration();
  return { pollInterval: gqlConfig?.pollInterval ?? 0, shouldUsePullToRefresh: true };
}

/** The appointments whose jobs still have to be done. */
export function useInboxAppointments({ jobType }: { jobType?: string } = {}) {
  const query = useAppointments({ variables: { complete: false, jobType }, ...useFollowing() });
  useRefetchOnFocus(query);
  return useParseQuery(query, toAppointments);
}

/** How many of a partner's jobs are done. */
export function useCompletedJobsStats(partnerId: string) {
  const query = useAppointments({ variables: { complete: true, partnerId }, ...useFollowing() });
  useRefetchOnFocus(query);
  return useParseQuery(query, toCount);
}

/** How many of the invoices to a partner are in which state. */
export function useAccounting(partnerId: string) {
  const query = useGetInvoiceStats({
    variables: { filter: { partnerId } },
    skip: !partnerId,
    ...useFollowing(),
  });
  useRefetchOnFocus(query);
  return useParseQuery(query, toInvoiceCounts);
}

const toAppointments = ({ tradesperson }: Appointments) =>
  (tradesperson?.appointments?.edges ?? []).flatMap((edge) => edge?.node ?? []);

const toCount = (data: Appointments) => ({ completedJobsCount: toAppointments(data).length });

function toInvoiceCounts({ tradesperson }: GetInvoiceStats) {
  const { paid, pending, disputed } = tradesperson?.invoiceStats ?? {};
  return { paid: paid ?? 0, pending: pending ?? 0, disputed: disputed ?? 0 };
}
