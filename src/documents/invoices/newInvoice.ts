import { formatISODay } from '@/core/time/dates';
import { toOpeningFields, type OpenedFor } from '../editor/useOpenedFor';
import { toPrice } from '../priced/pricedForm';
import type { NewInvoiceData } from './invoiceForm';

/** What an invoice starts with: from a quote, for a job or a customer, or empty. */
export const toNewInvoice = (source: OpenedFor, today: Date): NewInvoiceData => ({
  ...toOpeningFields(source),
  ...toPrice(source.quote),
  paymentToDate: 0,
  invoicedAt: today.toISOString(),
  dueDate: formatISODay(today),
  quoteId: source.quote?.id,
});
