import type { ApolloClient } from '@apollo/client';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { CreateQuoteDocument } from '@/api/generated/CreateQuote';
import { DeleteQuoteDocument } from '@/api/generated/DeleteQuote';
import { GenerateQuotePdfDocument } from '@/api/generated/GenerateQuotePdf';
import { GetQuoteDocument } from '@/api/generated/GetQuote';
import { GetQuotesV2Document } from '@/api/generated/GetQuotesV2';
import { MarkQuoteAsSentDocument } from '@/api/generated/MarkQuoteAsSent';
import { UpdateQuoteDocument } from '@/api/generated/UpdateQuote';
import {
  QuoteOrderBy,
  type EditQuoteScreenQuoteFragment,
  type LineItemInput,
  type QuoteInput,
} from '@/api/types';
import { parseISO } from '@/core/time/dates';
import { nullify } from '@/core/writes/nullify';
import type { Before } from '@/core/writes/sendOnce';
import type { DocumentDescription, DocumentForm } from '../description';
import { toOpeningFields, type OpenedFor } from '../editor/useOpenedFor';
import { findLineProblem, mapToLineItemInput } from '../lines/lineItems';

export type Quote = EditQuoteScreenQuoteFragment;

/** A quote while it is written. */
export type QuoteData = DocumentForm & {
  quoteNumber: string;
  /** The moment of a day. */
  quotedAt: string;
  lineItems: LineItemInput[];
  discountType?: string | null;
  discountAmount?: number | null;
  additionalComment?: string | null;
};

/** A new quote has no number until the gateway tells the next one, or the engineer types another. */
export type NewQuoteData = Omit<QuoteData, 'quoteNumber'> & { quoteNumber?: string };

export const toNewQuote = (source: OpenedFor, today: Date): NewQuoteData => ({
  ...toOpeningFields(source),
  quotedAt: today.toISOString(),
  lineItems: [],
  discountType: null,
  discountAmount: null,
});

export const quotes: DocumentDescription<Quote, QuoteData, QuoteInput> = {
  name: 'quotes',
  typename: 'Quote',
  word: 'quote',

  get: { document: GetQuoteDocument, field: 'quote' },
  create: { document: CreateQuoteDocument, field: 'createQuote' },
  update: { document: UpdateQuoteDocument, field: 'updateQuote' },
  remove: { document: DeleteQuoteDocument, field: 'deleteQuote' },
  markAsSent: { document: MarkQuoteAsSentDocument, field: 'markQuoteAsSent' },
  pdf: { document: GenerateQuotePdfDocument, field: 'generateQuotePdf', link: 'quoteUrl' },
  stale: ['GetQuote', 'GetQuotesV2', 'Quotes', 'GetQuoteStats', 'JobInfo', 'JobInfoNew'],

  openDetails: (navigation, quoteId) => navigation.navigate('QuoteDetails', { quoteId }),
  openEditor: (navigation, quoteId) => navigation.navigate('EditQuote', { quoteId }),

  toForm: ({ contact, contactAddress, jobAddress, jobId, lineItems, ...quote }) => ({
    contactId: contact?.id ?? '',
    contactAddressId: contactAddress?.id,
    jobAddressId: jobAddress?.id,
    jobId,
    quoteNumber: quote.quoteNumber ?? '',
    quotedAt: quote.quotedAt ?? '',
    lineItems: (lineItems ?? []).map(mapToLineItemInput),
    discountType: quote.discountType,
    discountAmount: quote.discountAmount,
    additionalComment: quote.additionalComment,
  }),
  toInput: ({ contactAddressId, jobAddressId, additionalComment, ...form }, { withAddresses }) =>
    nullify({
      ...form,
      ...(withAddresses && { contactAddressId, jobAddressId }),
      additionalComment: additionalComment || null,
    }),
  findProblem({ contactId, quoteNumber, lineItems }) {
    if (!contactId) return 'You must select a Contact';
    if (quoteNumber === '') return 'Please enter a quote number';
    return findLineProblem(lineItems);
  },
  findMade,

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

/** The newest quote with that number for the customer, if it was written just then. */
async function findMade(
  { contactId, quoteNumber, quotedAt }: QuoteInput,
  before: Before,
  client: ApolloClient,
) {
  const { data } = await client.query({
    query: GetQuotesV2Document,
    variables: {
      filters: { contactId, q: quoteNumber },
      orderBy: QuoteOrderBy.AddedDesc,
      paging: { page: 1, pageSize: 1 },
    },
    fetchPolicy: 'no-cache',
  });
  const newest = data?.tradesperson?.quotesV2?.results[0];
  if (!newest?.quotedAt || before.knew(newest)) return undefined;
  // A number may have been used before, and the search finds longer ones, too.
  const isSame = differenceInSeconds(parseISO(newest.quotedAt), parseISO(quotedAt)) === 0;
  return isSame ? newest : undefined;
}
