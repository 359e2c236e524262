import type { GetInvoiceIncome } from '@/api/types';
import { roundNumberTo2DP } from '@/core/money';

type Amounts = { __typename?: string } & Partial<Record<string, number | string | null>>;

/** All that was invoiced, whatever has become of it. */
const addAmounts = (totalAmounts?: Amounts | null) =>
  Object.values(totalAmounts ?? {}).reduce<number>(
    (sum, amount) => sum + (typeof amount === 'number' ? amount : 0),
    0,
  );

/** Whose invoices count: without one of them, the gateway's figures in its place are those of all. */
export type Sources = {
  isPrivateAllowed: boolean;
  privatePartnerId?: string | null;
  bwcPartnerId?: string | null;
};

function toIncome({ tradesperson }: GetInvoiceIncome, sources: Sources) {
  const { privateJobsStats, partnerJobsStats } = tradesperson ?? {};
  const privateIncome = sources.privatePartnerId ? addAmounts(privateJobsStats?.totalAmounts) : 0;
  const partnerIncome = sources.bwcPartnerId ? addAmounts(partnerJobsStats?.totalAmounts) : 0;
  const totalIncome = partnerIncome + (sources.isPrivateAllowed ? privateIncome : 0);
  return { privateIncome, partnerIncome, totalIncome };
}

/** This month beside the same days of the last. */
export function compareIncome(current: GetInvoiceIncome, previous: GetInvoiceIncome, of: Sources) {
  const income = toIncome(current, of);
  const percentDiff = getPercentDiff(income.totalIncome, toIncome(previous, of).totalIncome);
  return { ...income, percentDiff };
}

export type Income = ReturnType<typeof compareIncome>;

function getPercentDiff(total: number, previous: number) {
  if (previous === 0) return total === 0 ? 0 : 100;
  const percent = ((total - previous) / previous) * 100;
  return Math.sign(percent) * roundNumberTo2DP(Math.abs(percent));
}

export function toOverdue({ tradesperson }: GetInvoiceIncome) {
  const { overdue, totalAmounts } = tradesperson?.privateJobsStats ?? {};
  return { overdueInvoices: overdue ?? 0, overdueAmount: totalAmounts?.overdue ?? 0 };
}
