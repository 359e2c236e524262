import type { InvoiceCardInvoiceFragment, InvoiceFilter, InvoiceStats } from '@/api/types';
import { getPartnerName } from '@/core/partners/partnerRules';
import { CATEGORY_COLORS, toChipRows } from '../categories';

export type InvoiceCategory =
  | 'Unsent'
  | 'Unpaid'
  | 'Paid'
  | 'Overdue'
  | 'All'
  | 'Pending'
  | 'Disputed';

type Invoice = Pick<
  InvoiceCardInvoiceFragment,
  'sentAt' | 'paidAt' | 'disputedAt' | 'isOverdue' | 'status'
>;

export type InvoiceCategoryConfig = {
  /** Heads the list, and names it in menus. */
  screenTitle: string;
  /** What selects it at the gateway, next to partner, customer, job and search. */
  filters: InvoiceFilter;
  /** For the older query. */
  orderBy: string;
  groupBy: 'day' | null;
  /** Count and sum stand above the list. */
  showSummary: boolean;
  /** Its invoices can be ticked, and their reports sent by mail. */
  isEmailingSupported?: boolean;
  /** Whether an invoice still belongs here after something was done with it. */
  filter(invoice: Invoice): boolean;
};

/** By the name that engineers use for a partner. */
const partnerCategories: Record<string, readonly InvoiceCategory[] | undefined> = {
  Private: ['Unsent', 'Unpaid', 'Paid', 'Overdue', 'All'],
  BWC: ['Paid', 'Pending', 'Disputed'],
  Zervio: ['Paid', 'Pending'],
};

/** None while the partner isn't known. */
const getCategories = (partnerName?: string) => partnerCategories[partnerName ?? ''] ?? [];

export const getPartnerInvoicesScreenTitle = (partner?: Parameters<typeof getPartnerName>[0]) => {
  const name = getPartnerName(partner);
  return name ? `${name} Invoices` : undefined;
};

export const getCategoryLabel = (category: InvoiceCategory) =>
  category === 'Pending' ? 'Awaiting Payment' : category;

const usual = { orderBy: '-invoiced_at', groupBy: null, showSummary: true };

/** In the merged view, all of a partner's categories on one screen, the paid ones stand by day. */
export function getInvoiceCategoryConfigs({
  isMergedView,
}: {
  isMergedView: boolean;
}): Record<InvoiceCategory, InvoiceCategoryConfig> {
  return {
    Unsent: {
      ...usual,
      screenTitle: 'Unsent',
      filters: { unsent: true },
      filter: ({ sentAt }) => !sentAt,
    },
    Unpaid: {
      ...usual,
      screenTitle: 'Unpaid',
      filters: { unpaid: true },
      filter: ({ paidAt }) => !paidAt,
    },
    Overdue: {
      ...usual,
      screenTitle: 'Overdue',
      filters: { overdue: true },
      filter: ({ isOverdue }) => isOverdue === true,
    },
    All: { ...usual, screenTitle: 'All', filters: {}, showSummary: false, filter: () => true },
    Pending: {
      ...usual,
      screenTitle: getCategoryLabel('Pending'),
      filters: { paid: false, disputed: false },
      filter: ({ paidAt }) => !paidAt,
    },
    Disputed: {
      ...usual,
      screenTitle: 'Disputed',
      filters: { paid: false, disputed: true },
      orderBy: '-disputed_at',
      filter: ({ disputedAt, paidAt }) => Boolean(disputedAt) && !paidAt,
    },
    Paid: {
      ...usual,
      screenTitle: 'Paid',
      filters: { paid: true },
      ...(isMergedView && { orderBy: '-invoiced_at__date', groupBy: 'day' }),
      isEmailingSupported: true,
      filter: ({ paidAt }) => Boolean(paidAt),
    },
  };
}

export const getPartnerStatCategories = (
  stats: InvoiceStats | null | undefined,
  partnerName?: string,
) => toChipRows(getCategories(partnerName), stats);

/** The chips above a partner's invoices. */
export const getFilterOptions = (rows: ReturnType<typeof getPartnerStatCategories>) =>
  rows.map(({ title, count }) => ({ value: title, label: getCategoryLabel(title), total: count }));

export const getInvoiceStatusColor = ({ status }: Pick<Invoice, 'status'>) =>
  CATEGORY_COLORS[(status ?? 'Unsent').toLowerCase()];
