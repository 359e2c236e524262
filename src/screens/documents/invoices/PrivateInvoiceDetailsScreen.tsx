import { getInvoiceTotals } from '@/core/money';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { DocumentDetailsScreen } from '@/documents/details/DocumentDetailsScreen';
import type { StoredInvoice } from '@/documents/invoices/invoiceForm';
import { invoices } from '@/documents/invoices/invoices';
import { useMarkInvoiceAsPaid } from '@/documents/invoices/useMarkInvoiceAsPaid';
import { AdditionalComment } from '@/documents/priced/AdditionalComment';
import { TotalInvoiceCost } from '@/documents/priced/TotalInvoiceCost';
import { useTradespersonTaxDetails } from '@/documents/priced/useInvoiceDetails';
import { InvoiceCard } from '@/documents/summary/InvoiceCard';
import { TourGuideZone } from '@/ui/connected/TourGuideZone';
import { CTAButton } from '@/ui/kit/CTAButton';

/** One of the engineer's own invoices, and what can be done with it. */
export function PrivateInvoiceDetailsScreen() {
  const { invoiceId } = useRouteParams('PrivateInvoiceDetails');

  return (
    <DocumentDetailsScreen
      testID="private-invoice-details-screen"
      scrollTestID="private-invoice-details-view"
      title="Invoice"
      kind={invoices}
      id={invoiceId}
      deletion="Delete Invoice"
      actions={(invoice) => !invoice.paidAt && <MarkAsPaid invoice={invoice} />}
    >
      {(invoice) => <Invoice invoice={invoice} />}
    </DocumentDetailsScreen>
  );
}

function Invoice({ invoice }: { invoice: StoredInvoice }) {
  const { isTaxEnabled } = useTradespersonTaxDetails();
  const { lineItems, discountType, discountAmount } = invoice;
  // A save answers the line items, but not what they come to.
  const { total } = getInvoiceTotals(lineItems ?? [], discountType, discountAmount);
  return (
    <>
      <InvoiceCard item={{ ...invoice, total }} />
      <TourGuideZone zoneKey="private-invoice-details">
        <TotalInvoiceCost {...invoice} showLineItems isTaxEnabled={isTaxEnabled} />
      </TourGuideZone>
      <AdditionalComment word="invoice" comment={invoice.additionalComment} />
    </>
  );
}

function MarkAsPaid({ invoice }: { invoice: StoredInvoice }) {
  const [markAsPaid, isBusy] = useMarkInvoiceAsPaid(invoice);
  return (
    <CTAButton variant="white" onPress={markAsPaid} busy={isBusy} testID="mark-as-paid-button">
      Mark as paid
    </CTAButton>
  );
}
