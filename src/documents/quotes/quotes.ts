import type { ApolloClient } from '@apollo/client';
import { CreateQuoteDocument } from '@/api/generated/CreateQuote';
import { DeleteQuoteDocument } from '@/api/generated/DeleteQuote';
import { GenerateQuotePdfDocument } from '@/api/generated/GenerateQuotePdf';
import { GetQuoteDocument } from '@/api/generated/GetQuote';
import { GetQuotesV2Document } from '@/api/generated/GetQuotesV2';
import { MarkQuoteAsSentDocument } from '@/api/generated/MarkQuoteAsSent';
import { UpdateQuoteDocument } from '@/api/generated/UpdateQuote';
import { QuoteOrderBy, type EditQuoteScreenQuoteFragment, type QuoteInput } from '@/api/types';
import { fetchNow } from '@/core/data/refetch';
import type { Before } from '@/core/drafts/unanswered';
import { mutation, pdfMutation, query, type DocumentDescription } from '../description';
import { findItemProblem } from '../priced/lineItems';
import {
  isSameMoment,
  toPricedContent,
  toPricedForm,
  toPricedInput,
  type PricedForm,
} from '../priced/pricedForm';
import { trackQuote } from './quoteEvents';

export type Quote = EditQuoteScreenQuoteFragment;

/** A quote while it is written. */
export type QuoteData = PricedForm & {
  /** A new one gets it as it is sent, unless the engineer types another. */
  quoteNumber?: string;
  /** The moment of a day. */
  quotedAt: string;
};

export const quotes: DocumentDescription<Quote, QuoteData, QuoteInput> = {
  name: 'quotes',
  typename: 'Quote',
  word: 'quote',

  get: query(GetQuoteDocument, 'quote'),
  create: mutation(CreateQuoteDocument, 'createQuote'),
  update: mutation(UpdateQuoteDocument, 'updateQuote'),
  remove: mutation(DeleteQuoteDocument, 'deleteQuote'),
  markAsSent: mutation(MarkQuoteAsSentDocument, 'markQuoteAsSent'),
  pdf: pdfMutation(GenerateQuotePdfDocument, 'generateQuotePdf', 'quoteUrl'),
  stale: ['GetQuote', 'GetQuotesV2', 'Quotes', 'GetQuoteStats', 'JobInfo', 'JobInfoNew'],

  openDetails: (navigation, quoteId) => navigation.navigate('QuoteDetails', { quoteId }),
  openEditor: (navigation, quoteId) => navigation.navigate('EditQuote', { quoteId }),
  toJobPick: (quoteId) => ({ name: 'link-job-to-quote', params: { quoteId } }),

  toForm: (quote) => ({
    ...toPricedForm(quote),
    quoteNumber: quote.quoteNumber ?? '',
    quotedAt: quote.quotedAt ?? '',
  }),
  toInput: (form, options) => ({
    ...toPricedInput(form, options),
    quoteNumber: form.quoteNumber ?? '',
  }),
  findProblem({ contactId, quoteNumber, lineItems }) {
    if (!contactId) return 'You must select a Contact';
    if (quoteNumber === '') return 'Please enter a quote number';
    return findItemProblem(lineItems);
  },
  findMade,
  toContent: toPricedContent,
  numberField: 'quoteNumber',
  trackPreviewed: (id, quote, client) =>
    void trackQuote('Quote previewed', quote ?? { id }, quote?.jobId, client),

  date: 'quotedAt',
  moveTo: (_, day) => ({ quotedAt: day.toISOString() }),

  texts: {
    created: 'Quote created',
    notCreated: 'Failed to create quote',
    updated: 'Quote updated',
    notUpdated: 'Failed to update quote',
    deleted: 'Quote deleted',
    notDeleted: 'Failed to delete the quote',
    notPreviewed: 'An error occurred while trying to preview this quote',
    notLoaded: 'Failed to load quote',
    deletion: {
      title: 'Delete Quote',
      message: 'Are you sure you want to delete this quote?',
      no: 'Cancel',
      yes: 'Delete',
      isFinal: true,
    },
  },
};

/** The customer's new quote that was written just then. */
async function findMade({ contactId, quotedAt }: QuoteInput, before: Before, client: ApolloClient) {
  const asked = {
    filters: { contactId },
    orderBy: QuoteOrderBy.AddedDesc,
    paging: { page: 1, pageSize: 50 },
  };
  const data = await fetchNow(client, GetQuotesV2Document, asked, 'no-cache');
  return data?.tradesperson?.quotesV2?.results.find(
    (quote) => !before.knew(quote) && isSameMoment(quote.quotedAt, quotedAt),
  );
}
