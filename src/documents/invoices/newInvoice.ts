import { formatISODay } from '@/core/time/dates';
import { toOpeningFields, type OpenedFor } from '../editor/useOpenedFor';
import { mapToLineItemInput } from '../lines/lineItems';
import type { NewInvoiceData } from './invoiceForm';

/** What an invoice starts with: from a quote, for a job or a customer, or empty. */
export function toNewInvoice(source: OpenedFor, today: Date): NewInvoiceData {
  const { quote } = source;
  return {
    ...toOpeningFields(source),
    paymentToDate: 0,
    invoicedAt: today.toISOString(),
    dueDate: formatISODay(today),
    lineItems: (quote?.lineItems ?? []).map(mapToLineItemInput),
    discountType: quote?.discountType,
    discountAmount: quote?.discountAmount,
    additionalComment: quote?.additionalComment,
    quoteId: quote?.id,
  };
}
