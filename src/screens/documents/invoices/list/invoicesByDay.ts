import type { InvoiceCardInvoiceFragment } from '@/api/types';
import { format, parseISO } from '@/core/time/dates';

type Invoice = InvoiceCardInvoiceFragment;

/** What stands above the invoices of a day. */
export type InvoiceDay = {
  label: string;
  invoiceIds: string[];
  total: number;
  /** Some of its invoices may not be loaded yet. */
  isPartial: boolean;
};

export type InvoiceRow =
  | { id: string; invoice: Invoice; day?: undefined }
  | { id: string; day: InvoiceDay };

export const toInvoiceRows = (invoices: readonly Invoice[]): InvoiceRow[] =>
  invoices.map((invoice) => ({ id: invoice.id, invoice }));

type Options = { folded?: ReadonlySet<string>; hasMore?: boolean };

/** Each day stands where its first invoice does; what has no day stands last. */
export function toInvoicesByDay(
  invoices: readonly Invoice[],
  { folded, hasMore = false }: Options = {},
): InvoiceRow[] {
  const days = new Map<string, Invoice[]>();
  const undated: Invoice[] = [];
  for (const invoice of invoices) {
    const label = invoice.invoicedAt && format(parseISO(invoice.invoicedAt), 'EEE, dd MMM yyyy');
    const ofDay = label ? (days.get(label) ?? []) : undated;
    ofDay.push(invoice);
    if (label) days.set(label, ofDay);
  }
  if (undated.length > 0) days.set('No date', undated);

  const toDay = (label: string, ofDay: Invoice[]): InvoiceDay => ({
    label,
    invoiceIds: ofDay.map(({ id }) => id),
    total: sum(ofDay),
    isPartial: hasMore && ofDay.includes(invoices.at(-1)!),
  });
  return [...days].flatMap(([label, ofDay]) => [
    { id: label, day: toDay(label, ofDay) },
    ...(folded?.has(label) ? [] : toInvoiceRows(ofDay)),
  ]);
}

const sum = (invoices: readonly Invoice[]) =>
  invoices.reduce((total, invoice) => total + (invoice.amount || invoice.total || 0), 0);
