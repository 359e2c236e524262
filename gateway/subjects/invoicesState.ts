import type { InvoiceFilter } from '@/api/generated/types';
import type { Invoice } from '../store';
import { toDay } from './availabilitySlots';
import { agrees } from './lists';
import { concerns } from './papers';

export type InvoiceState = 'unsent' | 'unpaid' | 'overdue' | 'paid' | 'pending' | 'disputed';

/** An invoice is in one state only, so that the counts of all states add up to all invoices. */
export function getInvoiceState(
  { partner, paidAt, sentAt, disputedAt, dueDate }: Invoice,
  now: Date,
): InvoiceState {
  if (paidAt) return 'paid';
  if (partner.slug !== 'private') return disputedAt ? 'disputed' : 'pending';
  if (!sentAt) return 'unsent';
  return dueDate < toDay(now) ? 'overdue' : 'unpaid';
}

export const filterInvoices = (
  invoices: Invoice[],
  filter: InvoiceFilter | null | undefined,
  now: Date,
) =>
  invoices.filter((invoice) => {
    const state = getInvoiceState(invoice, now);
    return (
      !filter ||
      ((['paid', 'disputed', 'unpaid', 'overdue', 'unsent'] as const).every((name) =>
        agrees(filter[name], state === name),
      ) &&
        agrees(filter.partnerId, invoice.partner.partnerId) &&
        concerns(invoice, filter, invoice.invoiceNumber, invoice.jobReferenceId))
    );
  });
