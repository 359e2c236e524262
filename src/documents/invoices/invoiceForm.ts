import type { GetInvoice, InvoiceInput } from '@/api/types';
import { findItemProblem } from '../priced/lineItems';
import { toPricedForm, toPricedInput, type PricedForm } from '../priced/pricedForm';

export type StoredInvoice = NonNullable<NonNullable<GetInvoice['tradesperson']>['invoice']>;

export type InvoiceData = PricedForm & {
  /** A new one gets it as it is sent, unless the engineer types another. */
  invoiceNumber?: string;
  /** Pounds already paid. */
  paymentToDate: number;
  /** A moment. */
  invoicedAt: string;
  /** A day. */
  dueDate: string;
  /** The quote that the invoice was made from. */
  quoteId?: string | null;
};

export const convertInvoiceToInvoiceInput = (invoice: StoredInvoice): InvoiceData => ({
  ...toPricedForm(invoice),
  invoiceNumber: invoice.invoiceNumber ?? '',
  paymentToDate: invoice.paymentToDate ?? 0,
  invoicedAt: invoice.invoicedAt ?? '',
  dueDate: invoice.dueDate ?? '',
  quoteId: invoice.quoteId,
});

export const mapInvoiceInputToServerInput = (
  form: InvoiceData,
  options: { withAddresses: boolean },
): InvoiceInput => ({
  ...toPricedInput(form, options),
  invoiceNumber: form.invoiceNumber ?? '',
  // The gateway works it out from the line items.
  amount: 0,
});

export function findInvoiceProblem({ contactId, invoiceNumber, lineItems }: InvoiceData) {
  if (!contactId) return 'You must select a Contact';
  if (invoiceNumber === '') return 'Please enter an invoice number';
  return findItemProblem(lineItems);
}
