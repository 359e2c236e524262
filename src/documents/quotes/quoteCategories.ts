import type { QuoteCardQuoteFragment, QuoteFilter, QuoteStats } from '@/api/types';
import { CATEGORY_COLORS, toChipRows } from '../categories';

export type QuoteCategory = 'Unsent' | 'Sent' | 'All';

type QuoteCategoryConfig = {
  filters: QuoteFilter;
  /** Whether a quote still belongs here after something was done with it. */
  filter(quote: Pick<QuoteCardQuoteFragment, 'sentAt'>): boolean;
};

const configs: Record<QuoteCategory, QuoteCategoryConfig> = {
  Unsent: { filters: { sent: false }, filter: ({ sentAt }) => !sentAt },
  Sent: { filters: { sent: true }, filter: ({ sentAt }) => Boolean(sentAt) },
  All: { filters: {}, filter: () => true },
};
const categories = Object.keys(configs) as QuoteCategory[];

/** A link can name any chip. */
export const toQuoteCategory = (chip = ''): QuoteCategory =>
  categories.find((category) => category === chip) ?? 'All';
export const getQuoteCategoryConfig = (category: QuoteCategory) => configs[category];

export const getQuoteStatCategories = (stats?: Omit<QuoteStats, '__typename'> | null) =>
  toChipRows(categories, stats);

export const getQuoteStatusColor = ({ status }: Pick<QuoteCardQuoteFragment, 'status'>) =>
  CATEGORY_COLORS[(status ?? 'Unsent').toLowerCase()];
