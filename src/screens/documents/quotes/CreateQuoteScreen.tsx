import { useState } from 'react';
import { useDataClient } from '@/core/data/useDataClient';
import { useParentScreen } from '@/core/navigation/useParentScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { NewPricedScreen } from '@/documents/priced/NewPricedScreen';
import { toNewQuote, type NewQuoteData } from '@/documents/quotes/newQuote';
import { trackQuote, trackQuoteStarted } from '@/documents/quotes/quoteEvents';
import { QuoteFields } from '@/documents/quotes/QuoteFields';
import { quotes, type QuoteData } from '@/documents/quotes/quotes';

export function CreateQuoteScreen() {
  const client = useDataClient();
  const selectedScreen = useParentScreen();
  const params = useRouteParams('CreateQuote');
  const [{ jobId }] = useState(params);
  return (
    <NewPricedScreen<NewQuoteData, QuoteData>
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
