import { useMemo } from 'react';
import { useGetInvoiceIncome } from '@/api/generated/GetInvoiceIncome';
import type { GetInvoiceIncomeVariables } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { usePartners } from '@/core/partners/partners';
import {
  getMonthTimeWindow,
  getTimeWindowUpToCurrentDayForPreviousMonth,
} from '@/core/time/windows';
import { compareIncome, toOverdue } from './income';

/** What was invoiced this month, and which of the engineer's own invoices are overdue. */
export function useGetIncome(today: Date) {
  const partners = usePartners();
  const { isPrivateAllowed, privatePartnerId, bwcPartnerId } = partners;
  const skip = !partners.partners;
  const createdIn = ({
    fulfillmentWindowStartAfter: createdAtAfter,
    fulfillmentWindowEndBefore: createdAtBefore,
  }: ReturnType<typeof getMonthTimeWindow>) => ({
    privateJobsFilter: { partnerId: privatePartnerId, createdAtAfter, createdAtBefore },
    partnerJobsFilter: { partnerId: bwcPartnerId, createdAtAfter, createdAtBefore },
  });

  const current = useIncome(createdIn(getMonthTimeWindow(today)), skip);
  const lastMonth = getTimeWindowUpToCurrentDayForPreviousMonth(today);
  const previous = useIncome(createdIn(lastMonth), skip);
  const own = { privateJobsFilter: { partnerId: privatePartnerId } };
  const overdue = useIncome(own, !privatePartnerId);

  const income = useMemo(
    () =>
      current.data &&
      previous.data &&
      compareIncome(current.data, previous.data, {
        isPrivateAllowed,
        privatePartnerId,
        bwcPartnerId,
      }),
    [current.data, previous.data, isPrivateAllowed, privatePartnerId, bwcPartnerId],
  );
  return {
    income,
    ...toOverdue(overdue.data ?? {}),
    queries: [partners.statusQuery, current, previous],
    overdue,
  };
}

function useIncome(variables: GetInvoiceIncomeVariables, skip: boolean) {
  const query = useGetInvoiceIncome({
    variables,
    skip,
    fetchPolicy: 'cache-and-network',
    shouldUsePullToRefresh: true,
  });
  useRefetchOnFocus(query);
  return query;
}
