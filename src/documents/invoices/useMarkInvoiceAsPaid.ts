import { GetInvoiceDocument } from '@/api/generated/GetInvoice';
import { MarkInvoiceAsPaidDocument } from '@/api/generated/MarkInvoiceAsPaid';
import type { MarkInvoiceAsPaid } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import { fetchNow } from '@/core/data/refetch';
import { formatAsMoney } from '@/core/money';
import { useAuth } from '@/core/session/AuthProvider';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { now } from '@/device/clock';
import { mayGoOn } from '../unsaved';
import { trackInvoice } from './invoiceEvents';
import { invoices } from './invoices';

/** The customer has paid the rest: it shows at once wherever the invoice does. */
export function useMarkInvoiceAsPaid(invoice: Parameters<typeof trackInvoice>[1] & { id: string }) {
  const client = useDataClient();
  const { owner } = useAuth();
  const [write] = useWrite(MarkInvoiceAsPaidDocument, {
    success: toPaidText,
    failure: 'Failed to mark invoice as paid',
    check({ markInvoiceAsPaid }) {
      if (!markInvoiceAsPaid) throw new EmptyAnswerError('markInvoiceAsPaid');
    },
    async findMade({ id }, _before, asking) {
      const invoice = (await fetchNow(asking, GetInvoiceDocument, { id }))?.tradesperson?.invoice;
      return invoice?.paidAt ? { markInvoiceAsPaid: invoice } : undefined;
    },
    refetch: invoices.stale,
    onDone: () => void trackInvoice('Invoice paid', invoice, client),
  });
  const [pay, isBusy] = useAsyncAction(async () => {
    const { id } = invoice;
    // A paid one can't be changed.
    if (await mayGoOn(owner, [{ name: invoices.name, id }], 'Mark as paid')) await write({ id });
  });
  function markAsPaid() {
    const sinceLast = now().getTime() - lastPress;
    lastPress = now().getTime();
    if (sinceLast > DOUBLE_TAP_MS) void pay();
  }
  return [markAsPaid, isBusy] as const;
}

/** A paid invoice can leave its list at once: the second tap of a double tap must not pay the next. */
const DOUBLE_TAP_MS = 500;
let lastPress = 0;

function toPaidText({ markInvoiceAsPaid }: MarkInvoiceAsPaid) {
  const { total, paymentToDate } = markInvoiceAsPaid ?? {};
  const paid =
    typeof total === 'number'
      ? `${formatAsMoney(total - (paymentToDate ?? 0), '£')} Paid`
      : 'Invoice Paid';
  return `${paid} 🎉 Happy Days!`;
}
