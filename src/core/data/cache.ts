import {
  InMemoryCache,
  type ApolloCache,
  type FieldPolicy,
  type FieldReadFunction,
} from '@apollo/client';
import { cacheSizes } from '@apollo/client/utilities';
import possibleTypes from '@/api/generated/possibleTypes';
import { noteGone } from './lateAnswers';
import { cursorPagination, knownEdges, pageNumberPagination } from './paging';

// What has been read once is read from memory. The usual room is full with 2,000 customers, and then
// every change reads the whole list anew.
Object.assign(cacheSizes, {
  'inMemoryCache.executeSelectionSet': 250_000,
  'inMemoryCache.executeSubSelectedArray': 50_000,
});

/** Objects stand once, under their type's name and id: what a write answers reaches every list. */
export const createInMemoryCache = () =>
  new InMemoryCache({
    ...possibleTypes,
    typePolicies: {
      Tradesperson: {
        fields: {
          customer: knownById('Customer'),
          invoices: cursorPagination(['filter', 'orderBy', 'groupBy']),
          invoicesV2: pageNumberPagination(['filter', 'orderBy', 'groupBy']),
          quotes: cursorPagination(['filter', 'orderBy', 'groupBy']),
          quotesV2: pageNumberPagination(['filter', 'orderBy', 'groupBy']),
          paginatedJobs: pageNumberPagination(toJobsKey),
          records: cursorPagination(['filter']),
          recordsV2: pageNumberPagination(['filter', 'orderBy']),
          // The polled feed and the list that the engineer scrolls differ in their key.
          notifications: cursorPagination(['filter', 'apolloQueryKey']),
        },
      },
      Connection: { fields: { edges: knownEdges } },
      JobsCompletedDay: { keyFields: false },
      // Two screens ask for different parts of the same figures: together they stay whole.
      JobStats: { keyFields: false, merge: true },
      InvoiceStats: { merge: true },
      InvoiceStatsTotalAmounts: { merge: true },
      // Few answers have it, and few addresses. A job that has moved to another address must not go
      // on showing the old one for want of it.
      Address: { fields: { referenceId: (known = null) => known } },
      Query: {
        fields: {
          // Each by its own: without a key a new job has all others read anew, a card at a time.
          job: { keyArgs: ['id'] },
          latestAppointment: { keyArgs: ['jobId'] },
          jobSheet: { keyArgs: ['id'], read: knownById('JobSheet') },
        },
      },
    },
  });

/**
 * What is booked and what is overdue is asked for as of now, each time another moment. What was known a
 * minute ago still shows at once.
 */
const toJobsKey: FieldPolicy['keyArgs'] = (args) =>
  JSON.stringify(
    { filter: args?.filter, orderBy: args?.orderBy, repairsFirst: args?.repairsFirst },
    (name, value) => (name.startsWith('fulfillmentWindow') && value ? 'now' : value),
  );

/** What a list has brought along opens at once, also without a connection; not what the gateway says is gone. */
function knownById(typename: string): FieldReadFunction {
  return (asked, { args, toReference, canRead }) => {
    const known = toReference({ __typename: typename, id: args?.id });
    return asked !== null && canRead(known) ? known : asked;
  };
}

export function deleteFromCache(typename: string, id: string, cache: ApolloCache) {
  noteGone({ __typename: typename, id });
  cache.evict({ id: cache.identify({ __typename: typename, id }) });
  cache.gc();
}
