import { toOpeningFields, type OpenedFor } from '../editor/useOpenedFor';
import { toPrice } from '../priced/pricedForm';
import type { QuoteData } from './quotes';

/** A new quote has no number until the gateway tells the next one, or the engineer types another. */
export type NewQuoteData = Omit<QuoteData, 'quoteNumber'> & { quoteNumber?: string };

/** What a quote starts with: for a job or a customer, or empty. */
export const toNewQuote = (source: OpenedFor, today: Date): NewQuoteData => ({
  ...toOpeningFields(source),
  ...toPrice(),
  quotedAt: today.toISOString(),
});
