import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { EditPricedScreen } from '@/documents/priced/EditPricedScreen';
import { getTaxDetails } from '@/documents/priced/useInvoiceDetails';
import { QuoteFields } from '@/documents/quotes/QuoteFields';
import { quotes } from '@/documents/quotes/quotes';

export function EditQuoteScreen() {
  const profile = useTradespersonDetails().data?.tradesperson;
  return (
    <EditPricedScreen
      title="Quote"
      testID="edit-quote-screen"
      kind={quotes}
      id={useRouteParams('EditQuote').quoteId}
      Fields={QuoteFields}
      getTax={() => getTaxDetails(profile)}
      failure="Failed to load quote details."
    />
  );
}
