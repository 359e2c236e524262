import type { QuoteCardQuoteFragment, QuoteFilter, QuoteStats } from '@/api/types';
import { CATEGORY_COLORS, toStatCategory } from '../categories';

export type QuoteCategory = 'Unsent' | 'Sent' | 'All';

type Config = {
  filters: QuoteFilter;
  /** Whether a quote still belongs here after something was done with it. */
  filter(quote: Pick<QuoteCardQuoteFragment, 'sentAt'>): boolean;
};

const configs: Record<QuoteCategory, Config> = {
  Unsent: { filters: { sent: false }, filter: ({ sentAt }) => !sentAt },
  Sent: { filters: { sent: true }, filter: ({ sentAt }) => Boolean(sentAt) },
  All: { filters: {}, filter: () => true },
};
const categories = Object.keys(configs) as QuoteCategory[];

/** A link can name any chip. */
export const toQuoteCategory = (chip = ''): QuoteCategory =>
  categories.find((category) => category === chip) ?? 'All';
export const getQuoteCategoryConfig = (category: QuoteCategory) => configs[category];

/** How many quotes are in a state, and what they come to: zeros while nothing is known. */
export function getQuoteStatCategories(stats?: Omit<QuoteStats, '__typename'> | null) {
  const rows = categories.map((title) => {
    const { amount = 0, count = 0, color } = toStatCategory(title, stats);
    return { title, amount, count, color };
  });
  const sum = rows.reduce((total, { count }) => total + count, 0);
  return rows.map((row) => (row.title === 'All' ? { ...row, count: sum } : row));
}

export const getQuoteStatusColor = ({ status }: Pick<QuoteCardQuoteFragment, 'status'>) =>
  CATEGORY_COLORS[(status ?? 'Unsent').toLowerCase()];
