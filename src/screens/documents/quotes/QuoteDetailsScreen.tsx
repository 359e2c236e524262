import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { DocumentDetailsScreen } from '@/documents/details/DocumentDetailsScreen';
import { AdditionalComment } from '@/documents/priced/AdditionalComment';
import { TotalInvoiceCost } from '@/documents/priced/TotalInvoiceCost';
import { useTradespersonTaxDetails } from '@/documents/priced/useInvoiceDetails';
import { quotes, type Quote } from '@/documents/quotes/quotes';
import { QuoteCard } from '@/documents/summary/QuoteCard';
import { CTAButton } from '@/ui/kit/CTAButton';

/** One quote, and what can be done with it: in the end it becomes an invoice. */
export function QuoteDetailsScreen() {
  const { quoteId } = useRouteParams('QuoteDetails');
  const { navigate } = useNavigation();

  return (
    <DocumentDetailsScreen
      testID="quote-details-screen"
      scrollTestID="quote-details-view"
      title="Quote"
      kind={quotes}
      id={quoteId}
      deletion="Delete Quote"
      actions={({ id }) => (
        <CTAButton
          variant="white"
          testID="convert-to-invoice-button"
          onPress={() => navigate('CreatePrivateInvoice', { quoteId: id })}
        >
          Convert to Invoice
        </CTAButton>
      )}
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
