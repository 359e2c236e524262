import type { InvoiceCardInvoiceFragment } from '@/api/types';
import { format, parseISO } from '@/core/time/dates';

type Invoice = InvoiceCardInvoiceFragment;

/** What stands above the invoices of a day. */
export type InvoiceDay = { label: string; invoiceIds: string[]; total: number };

export type InvoiceRow =
  | { id: string; invoice: Invoice; day?: undefined }
  | { id: string; day: InvoiceDay };

export const toInvoiceRows = (invoices: readonly Invoice[]): InvoiceRow[] =>
  invoices.map((invoice) => ({ id: invoice.id, invoice }));

/** Each day stands where its first invoice does; what has no day stands last. */
export function toInvoicesByDay(
  invoices: readonly Invoice[],
  folded: ReadonlySet<string> = new Set(),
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

  return [...days].flatMap(([label, ofDay]) => [
    { id: label, day: { label, invoiceIds: ofDay.map(({ id }) => id), total: sum(ofDay) } },
    ...(folded.has(label) ? [] : toInvoiceRows(ofDay)),
  ]);
}

const sum = (invoices: readonly Invoice[]) =>
  invoices.reduce((total, invoice) => total + (invoice.amount || invoice.total || 0), 0);
