import { randomUUID } from 'node:crypto';
import type {
  MutationCreateQuoteArgs,
  MutationUpdateQuoteArgs,
  QuoteFilter,
  TradespersonQuotesArgs,
  TradespersonQuotesV2Args,
} from '@/api/types';
import type { Quote, Store } from '../store';
import { findById, type Context, type Subject } from './context';
import { agrees, sortBy, toConnection, toNumberedPage } from './lists';
import {
  blankPaper,
  concerns,
  countOn,
  getPostcode,
  getTotal,
  hasDiscount,
  readPaper,
} from './papers';
import { learn } from './skills';

type Id = { id: string };

/** What the newer lists, and after them the older ones, are sorted by. */
const keys = {
  added: ({ createdAt }: Quote) => createdAt,
  sent: ({ sentAt }: Quote) => sentAt,
  postcode: getPostcode,
  quoted_at: ({ quotedAt }: Quote) => quotedAt,
};

const filterQuotes = ({ quotes }: Store, filter: QuoteFilter | null | undefined) =>
  quotes.filter(
    (quote) =>
      !filter ||
      (agrees(filter.sent, !!quote.sentAt) && concerns(quote, filter, quote.quoteNumber)),
  );

const findQuote = (id: string, { store }: Context) => findById(store.quotes, id, 'Quote');

const getStatus = ({ sentAt }: Quote) => (sentAt ? 'Sent' : 'Unsent');

export default {
  Tradesperson: {
    quote: (_, { id }: Id, { store }) => store.quotes.find((quote) => quote.id === id),
    quotes: (_, { filter, paging, orderBy }: TradespersonQuotesArgs, { store }) =>
      toConnection(sortBy(filterQuotes(store, filter), orderBy, keys), paging),
    quotesV2: (_, { filter, paging, orderBy }: TradespersonQuotesV2Args, { store }) =>
      toNumberedPage(sortBy(filterQuotes(store, filter), orderBy, keys), paging),
  },
  Quote: {
    jobId: ({ job }: Quote) => job?.id,
    total: getTotal,
    hasDiscount,
    status: getStatus,
    tags: (quote: Quote) => [
      { name: 'quote_number', label: `#${quote.quoteNumber}`, style: 'grey' },
      quote.sentAt
        ? { name: 'sent', label: getStatus(quote), style: 'teal' }
        : { name: 'unsent', label: getStatus(quote), style: 'blue' },
    ],
  },
  Mutation: {
    createQuote(_, { input }: MutationCreateQuoteArgs, context) {
      const { store, now } = context;
      const quote: Quote = {
        ...blankPaper,
        id: randomUUID(),
        createdAt: now().toISOString(),
        ...readPaper(input, store),
      };
      store.quotes.push(quote);
      learn('create_a_quote', context);
      countOn('quote', input.quoteNumber, store);
      return quote;
    },
    updateQuote(_, { id, input }: MutationUpdateQuoteArgs, context) {
      const quote = findQuote(id, context);
      return Object.assign(quote, readPaper(input, context.store, quote.lineItems));
    },
    deleteQuote(_, { id }: Id, context) {
      const quote = findQuote(id, context);
      context.store.quotes = context.store.quotes.filter((each) => each !== quote);
      return { id };
    },
    markQuoteAsSent: (_, { id }: Id, context) =>
      Object.assign(findQuote(id, context), { sentAt: context.now().toISOString() }),
    generateQuotePdf: (_, { id }: Id, context) => ({
      quoteUrl: context.pdfUrl('quotes', findQuote(id, context).id),
    }),
  },
} satisfies Subject;
