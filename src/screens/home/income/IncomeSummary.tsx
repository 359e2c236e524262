/*
 * Shows this month's income compared with last month's, and warns of overdue private invoices. The
 * partners come first, since their ids go into the filters of three income queries. Two of these,
 * one for each month, are joined into the comparison; the third yields the overdue count and
 * amount. What fails is gathered in one strip that offers a retry.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useGetInvoiceIncome } from '@/api/generated/GetInvoiceIncome';
import type { GetInvoiceIncomeVariables } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { fullyFormatAsMoney } from '@/core/money';
import { useNavigateToPartnerInvoices } from '@/core/navigation/partnerLists';
import { usePartners } from '@/core/partners/partners';
import { format } from '@/core/time/dates';
import {
  getMonthTimeWindow,
  getTimeWindowUpToCurrentDayForPreviousMonth,
} from '@/core/time/windows';
import { counted } from '@/ui/counted';
import { AlertWidget } from '@/ui/kit/AlertWidget';
import { Heading2 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { hasFailed, Missing } from '../Figure';
import { compareIncome, toOverdue } from './income';
import { InvoiceWidget } from './InvoiceWidget';

/** What came in this month, and what should have. */
export function IncomeSummary({ today }: { today: Date }) {
  const { income, queries, overdue, overdueInvoices, overdueAmount } = useGetIncome(today);
  const { isPrivateAllowed, privatePartnerId } = usePartners();
  const navigateToPartnerInvoices = useNavigateToPartnerInvoices();
  return (
    <Stack spaceBetween={3}>
      <Heading2>{`Your Income for ${format(today, 'LLLL')}`}</Heading2>
      <InvoiceWidget income={income} isMissing={queries.some(hasFailed)} />
      <Missing message="Failed to load your income" queries={[...queries, overdue]} />
      {overdueInvoices > 0 && isPrivateAllowed && (
        <WarningWidget
          text={counted(overdueInvoices, 'Overdue Invoice')}
          subText={fullyFormatAsMoney(overdueAmount, '£')}
          onPress={() =>
            navigateToPartnerInvoices({
              partnerId: privatePartnerId ?? undefined,
              filter: 'Overdue',
            })
          }
        />
      )}
    </Stack>
  );
}

/**
 * AlertWidget gets the style sheet as a whole, so the key iconContainer is part of what it is
 * handed, not a free choice of name.
 */
const WarningWidget = (warning: { text: string; subText: string; onPress(): void }) => (
  <AlertWidget {...warning} iconName="GBP" subTextColor="maroon" style={styles} />
);

/** What was invoiced this month, and which of the engineer's own invoices are overdue. */
function useGetIncome(today: Date) {
  const partners = usePartners();
  const { isPrivateAllowed, privatePartnerId, bwcPartnerId } = partners;
  // Until the partners are known there are no ids to filter by, so both month queries wait.
  const skip = !partners.partners;
  // Makes one window into the filters for both kinds of job, so private and partner invoices are
  // counted over the same dates. The window's fulfilment bounds serve as creation dates here.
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
  // Has no dates, so an overdue invoice counts whenever it was created. Without a private partner
  // id there is nothing to ask, and the query is skipped.
  const own = { privateJobsFilter: { partnerId: privatePartnerId } };
  const overdue = useIncome(own, !privatePartnerId);

  // Stays undefined until both months have answered, as one alone gives no comparison. After that
  // it is worked out anew only when an answer or a partner detail changes.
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
  // The overdue query is kept out of the list: if it fails, the strip should offer a retry, but
  // the income itself must not turn into a dash.
  return {
    income,
    ...toOverdue(overdue.data ?? {}),
    queries: [partners.statusQuery, current, previous],
    overdue,
  };
}

/**
 * Cached figures show at once while the network is asked as well. Coming back to the screen asks
 * again, since invoices can be created elsewhere in the app.
 */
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

const styles = StyleSheet.create({
  iconContainer: { width: 50, height: 50, backgroundColor: theme.tokens.colors.tagMessage.maroon },
});
