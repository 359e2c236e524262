import { useDataClient } from '@/core/data/client';
import { useParentScreen, useRouteParams } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { formatISODay } from '@/core/time/dates';
import { toOpeningFields, type OpenedFor } from '@/documents/editor/useOpenedFor';
import { trackNewInvoice } from '@/documents/invoices/invoiceEvents';
import { InvoiceFields } from '@/documents/invoices/InvoiceFields';
import type { InvoiceData } from '@/documents/invoices/invoiceForm';
import { invoices } from '@/documents/invoices/invoices';
import { NewPricedScreen } from '@/documents/priced/NewPricedScreen';
import { toPrice } from '@/documents/priced/pricedForm';

export function CreatePrivateInvoiceScreen() {
  const client = useDataClient();
  const previousScreen = useParentScreen();
  return (
    <NewPricedScreen<InvoiceData>
      title="Create Invoice"
      testID="create-private-invoice-screen"
      scrollTestID="new-private-invoice-view"
      kind={invoices}
      params={useRouteParams('CreatePrivateInvoice')}
      toForm={toNewInvoice}
      withNumber={({ invoiceNumber, ...form }, next) => ({
        ...form,
        invoiceNumber: invoiceNumber ?? String(next.invoiceNumber ?? ''),
      })}
      Fields={InvoiceFields}
      onStart={() =>
        trackEvent('Invoice creation started', { selected_screen_name: previousScreen })
      }
      onCreated={(created) => void trackNewInvoice(created, client)}
      failure="Failed to load invoice details."
    />
  );
}

/** What an invoice starts with: from a quote, for a job or a customer, or empty. */
const toNewInvoice = (source: OpenedFor, today: Date): InvoiceData => ({
  ...toOpeningFields(source),
  ...toPrice(source.quote),
  paymentToDate: 0,
  invoicedAt: today.toISOString(),
  dueDate: formatISODay(today),
  quoteId: source.quote?.id,
});
