import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { useAuth } from '@/core/session/AuthProvider';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { DocumentDetailsScreen } from '@/documents/details/DocumentDetailsScreen';
import { AdditionalComment } from '@/documents/priced/AdditionalComment';
import { TotalInvoiceCost } from '@/documents/priced/TotalInvoiceCost';
import { useTradespersonTaxDetails } from '@/documents/priced/useInvoiceDetails';
import { quotes, type Quote } from '@/documents/quotes/quotes';
import { QuoteCard } from '@/documents/summary/QuoteCard';
import { mayGoOn } from '@/documents/unsaved';
import { CTAButton } from '@/ui/kit/CTAButton';

/** One quote, and what can be done with it: in the end it becomes an invoice. */
export function QuoteDetailsScreen() {
  const { quoteId } = useRouteParams('QuoteDetails');

  return (
    <DocumentDetailsScreen
      testID="quote-details-screen"
      scrollTestID="quote-details-view"
      title="Quote"
      kind={quotes}
      id={quoteId}
      deletion="Delete Quote"
      actions={({ id }) => <ConvertToInvoice quoteId={id} />}
      hidesRendering
    >
      {(quote) => <QuoteSummary quote={quote} />}
    </DocumentDetailsScreen>
  );
}

function QuoteSummary({ quote }: { quote: Quote }) {
  const { isTaxEnabled } = useTradespersonTaxDetails();
  return (
    <>
      <QuoteCard item={quote} />
      <TotalInvoiceCost {...quote} showLineItems isTaxEnabled={isTaxEnabled} isQuote />
      <AdditionalComment word="quote" comment={quote.additionalComment} />
    </>
  );
}

function ConvertToInvoice({ quoteId }: { quoteId: string }) {
  const { owner } = useAuth();
  const { navigate, rawNavigation } = useNavigation();
  const [convert, isBusy] = useAsyncAction(async () => {
    // The invoice is made of what is stored.
    const mayConvert = await mayGoOn(owner, [{ name: quotes.name, id: quoteId }], 'Convert');
    if (mayConvert && rawNavigation.isFocused()) navigate('CreatePrivateInvoice', { quoteId });
  });
  return (
    <CTAButton variant="white" testID="convert-to-invoice-button" onPress={convert} busy={isBusy}>
      Convert to Invoice
    </CTAButton>
  );
}
