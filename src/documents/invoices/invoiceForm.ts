import type { GetInvoice, InvoiceInput, LineItemInput } from '@/api/types';
import { nullify } from '@/core/writes/nullify';
import type { DocumentForm } from '../description';
import { findLineProblem, mapToLineItemInput } from '../lines/lineItems';

export type StoredInvoice = NonNullable<NonNullable<GetInvoice['tradesperson']>['invoice']>;

export type InvoiceData = DocumentForm & {
  invoiceNumber: string;
  /** Pounds already paid. */
  paymentToDate: number;
  /** A moment. */
  invoicedAt: string;
  /** A day. */
  dueDate: string;
  lineItems: LineItemInput[];
  discountType?: string | null;
  /** Pounds or percent, by the type. */
  discountAmount?: number | null;
  additionalComment?: string | null;
  /** The quote that the invoice was made from. */
  quoteId?: string | null;
};

/** A new invoice has no number until the gateway tells the next one, or the engineer types another. */
export type NewInvoiceData = Omit<InvoiceData, 'invoiceNumber'> & { invoiceNumber?: string };

export const convertInvoiceToInvoiceInput = (invoice: StoredInvoice): InvoiceData => ({
  contactId: invoice.contact?.id ?? '',
  contactAddressId: invoice.contactAddress?.id,
  jobAddressId: invoice.jobAddress?.id,
  invoiceNumber: invoice.invoiceNumber ?? '',
  paymentToDate: invoice.paymentToDate ?? 0,
  invoicedAt: invoice.invoicedAt ?? '',
  dueDate: invoice.dueDate ?? '',
  lineItems: (invoice.lineItems ?? []).map(mapToLineItemInput),
  jobId: invoice.jobId,
  discountType: invoice.discountType,
  discountAmount: invoice.discountAmount,
  additionalComment: invoice.additionalComment,
  quoteId: invoice.quoteId,
});

/** Without addresses the stored ones stay as they are. */
export function mapInvoiceInputToServerInput(
  { contactAddressId, jobAddressId, ...form }: InvoiceData,
  { withAddresses }: { withAddresses: boolean },
): InvoiceInput {
  return nullify({
    ...form,
    // The gateway works it out from the lines.
    amount: 0,
    additionalComment: form.additionalComment || null,
    ...(withAddresses && { contactAddressId, jobAddressId }),
  });
}

export function findInvoiceProblem({ contactId, invoiceNumber, lineItems }: InvoiceData) {
  if (!contactId) return 'You must select a Contact';
  if (!invoiceNumber) return 'Please enter an invoice number';
  return findLineProblem(lineItems);
}
