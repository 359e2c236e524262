import { doAnyLineItemsHaveTax } from '@/core/money';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { InvoiceFields } from '@/documents/invoices/InvoiceFields';
import { invoices } from '@/documents/invoices/invoices';
import { EditPricedScreen } from '@/documents/priced/EditPricedScreen';
import { useTradespersonTaxDetails } from '@/documents/priced/useInvoiceDetails';

export function EditPrivateInvoiceScreen() {
  const { isTaxEnabled, taxPercentage } = useTradespersonTaxDetails();
  return (
    <EditPricedScreen
      title="Edit Invoice"
      testID="edit-private-invoice-screen"
      scrollTestID="private-invoice-edit-view"
      kind={invoices}
      id={useRouteParams('EditPrivateInvoice').invoiceId}
      Fields={InvoiceFields}
      getTax={({ lineItems }) => ({
        isTaxEnabled: isTaxEnabled || doAnyLineItemsHaveTax(lineItems),
        taxPercentage,
      })}
      deletion="Delete Invoice"
      failure="Failed to load invoice details."
    />
  );
}
