import type { StatCategory } from '@/documents/categories';
import { getCategoryLabel, type InvoiceCategory } from '@/documents/invoices/invoiceCategories';
import { CategorySummary } from '@/documents/lists/CategorySummary';
import { usePaidThisMonth } from './useInvoiceStats';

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
