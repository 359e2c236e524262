import { useState } from 'react';
import { useDataClient } from '@/core/data/client';
import { useParentScreen, useRouteParams } from '@/core/navigation/useNavigation';
import { toOpeningFields, type OpenedFor } from '@/documents/editor/useOpenedFor';
import { NewPricedScreen } from '@/documents/priced/NewPricedScreen';
import { toPrice } from '@/documents/priced/pricedForm';
import { trackQuote, trackQuoteStarted } from '@/documents/quotes/quoteEvents';
import { QuoteFields } from '@/documents/quotes/QuoteFields';
import { quotes, type QuoteData } from '@/documents/quotes/quotes';

export function CreateQuoteScreen() {
  const client = useDataClient();
  const selectedScreen = useParentScreen();
  const params = useRouteParams('CreateQuote');
  const [{ jobId }] = useState(params);
  return (
    <NewPricedScreen<QuoteData>
      title="Quote"
      testID="create-quote-screen"
      scrollTestID="new-quote-view"
      kind={quotes}
      params={params}
      toForm={toNewQuote}
      withNumber={({ quoteNumber, ...form }, next) => ({
        ...form,
        quoteNumber: quoteNumber ?? String(next.quoteNumber ?? ''),
      })}
      Fields={QuoteFields}
      onStart={() => void trackQuoteStarted({ jobId, selectedScreen }, client)}
      onCreated={(created) => void trackQuote('Quote created', created, jobId, client)}
      failure="Failed to load quote details."
    />
  );
}

/** What a quote starts with: for a job or a customer, or empty. */
const toNewQuote = (source: OpenedFor, today: Date): QuoteData => ({
  ...toOpeningFields(source),
  ...toPrice(),
  quotedAt: today.toISOString(),
});
