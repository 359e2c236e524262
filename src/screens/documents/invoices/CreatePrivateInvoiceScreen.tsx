import { useDataClient } from '@/core/data/useDataClient';
import { useParentScreen } from '@/core/navigation/useParentScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { trackEvent } from '@/core/services/analytics';
import { trackNewInvoice } from '@/documents/invoices/invoiceEvents';
import { InvoiceFields } from '@/documents/invoices/InvoiceFields';
import type { InvoiceData, NewInvoiceData } from '@/documents/invoices/invoiceForm';
import { invoices } from '@/documents/invoices/invoices';
import { toNewInvoice } from '@/documents/invoices/newInvoice';
import { NewPricedScreen } from '@/documents/priced/NewPricedScreen';

export function CreatePrivateInvoiceScreen() {
  const client = useDataClient();
  const previousScreen = useParentScreen();
  return (
    <NewPricedScreen<NewInvoiceData, InvoiceData>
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
