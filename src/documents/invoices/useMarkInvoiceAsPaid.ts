import { useApolloClient } from '@apollo/client/react';
import { MarkInvoiceAsPaidDocument } from '@/api/generated/MarkInvoiceAsPaid';
import type { MarkInvoiceAsPaid } from '@/api/types';
import { formatAsMoney } from '@/core/money';
import { EmptyAnswerError } from '@/core/writes/sendOnce';
import { useWrite } from '@/core/writes/useWrite';
import { trackInvoice } from './invoiceEvents';
import { invoices } from './invoices';

/** The customer has paid the rest: it shows at once wherever the invoice does. */
export function useMarkInvoiceAsPaid(invoice: Parameters<typeof trackInvoice>[1]) {
  const client = useApolloClient();
  const [write, isBusy] = useWrite(MarkInvoiceAsPaidDocument, {
    success: toPaidText,
    failure: 'Failed to mark invoice as paid',
    check({ markInvoiceAsPaid }) {
      if (!markInvoiceAsPaid) throw new EmptyAnswerError('markInvoiceAsPaid');
    },
    refetch: invoices.stale,
    onDone: () => void trackInvoice('Invoice paid', invoice, client),
  });
  return [() => void write({ id: invoice.id }), isBusy] as const;
}

export function toPaidText({ markInvoiceAsPaid }: MarkInvoiceAsPaid) {
  const { total, paymentToDate } = markInvoiceAsPaid ?? {};
  const paid =
    typeof total === 'number'
      ? `${formatAsMoney(total - (paymentToDate ?? 0), '£')} Paid`
      : 'Invoice Paid';
  return `${paid} 🎉 Happy Days!`;
}
