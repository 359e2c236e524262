import type { InvoiceStats, QuoteStats } from '@/api/types';
import type { MessageColorKey } from '@/ui/theme';

/** By the state of an invoice or a quote, in small letters. */
export const CATEGORY_COLORS: Record<string, MessageColorKey | undefined> = {
  overdue: 'error',
  unpaid: 'dark',
  unsent: 'dark',
  paid: 'success',
  sent: 'limeDark',
  pending: 'dark',
  disputed: 'error',
};

/** What the older overviews count, from top to bottom. */
export const CATEGORIES = {
  invoice: ['Unsent', 'Unpaid', 'Overdue', 'Paid'],
  partnerInvoice: ['Disputed', 'Pending', 'Paid'],
  quote: ['Sent', 'Unsent'],
} as const;

/** How many documents are in a state, and what they come to. */
export type StatCategory<Title extends string = string> = {
  title: Title;
  amount?: number;
  count?: number;
  color?: MessageColorKey;
};

type Stats = Partial<Omit<InvoiceStats, '__typename' | 'totalAmounts'>> & {
  totalAmounts?: Partial<
    Omit<InvoiceStats['totalAmounts'] | QuoteStats['totalAmounts'], '__typename'>
  >;
};

/** One row; without statistics it has neither count nor sum. */
export function toStatCategory<Title extends string>(
  title: Title,
  stats?: Stats | null,
): StatCategory<Title> {
  const name = title.toLowerCase();
  return {
    title,
    amount: (stats?.totalAmounts as Record<string, number> | undefined)?.[name],
    count: (stats as Record<string, number> | null | undefined)?.[name],
    color: CATEGORY_COLORS[name],
  };
}

/**
 * The chips above a list. Numbers that statistics leave out are zeros; without any, nothing is known. "All" adds
 * the others, also where they overlap.
 */
export function toChipRows<Title extends string>(
  titles: readonly Title[],
  stats?: Stats | null,
): StatCategory<Title>[] {
  const rows = titles.map((title) => toStatCategory(title, stats));
  if (!stats) return rows;
  const sum = rows.reduce((total, { count = 0 }) => total + count, 0);
  return rows.map(({ amount = 0, count = 0, ...row }) => ({
    ...row,
    amount,
    count: row.title === 'All' ? sum : count,
  }));
}

export const getStatCategories = (
  stats: Stats | null | undefined,
  kind: keyof typeof CATEGORIES,
): StatCategory[] => CATEGORIES[kind].map((title) => toStatCategory(title, stats));
