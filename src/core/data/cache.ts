import {
  InMemoryCache,
  type ApolloCache,
  type ApolloClient,
  type FieldPolicy,
  type FieldReadFunction,
} from '@apollo/client';
import { cacheSizes } from '@apollo/client/utilities';
import type { QueryName } from '@/api/generated/operationNames';
import possibleTypes from '@/api/generated/possibleTypes';
import { waitMs } from '../time/dates';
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

/** What a list has brought along opens at once, also without a line. */
function knownById(typename: string): FieldReadFunction {
  return (asked, { args, toReference, canRead }) => {
    const known = toReference({ __typename: typename, id: args?.id });
    return canRead(known) ? known : asked;
  };
}

export function deleteFromCache(typename: string, id: string, cache: ApolloCache) {
  cache.evict({ id: cache.identify({ __typename: typename, id }) });
  cache.gc();
}

/** Fetches those of the queries again that a screen is showing now. */
export async function refetchActive(client: ApolloClient, queries: QueryName[]) {
  // A query that is being fetched hears nothing of the cache: first it learns what has just gone.
  await waitMs(0);
  const wanted = new Set<string | undefined>(queries);
  const shown = [...client.getObservableQueries('active')].filter((query) =>
    wanted.has(query.queryName),
  );
  await Promise.all(shown.map((query) => query.refetch().catch(ignoreAbort)));
}

/** Asks again for everything that the open screens failed to load. */
export async function refetchFailed(client: ApolloClient) {
  const failed = [...client.getObservableQueries('active')].filter(
    (query) => query.getCurrentResult().error,
  );
  await Promise.all(failed.map((query) => query.refetch().catch(ignoreAbort)));
}

/** The screen that showed the query has closed. */
function ignoreAbort(error: Error) {
  if (error.name !== 'AbortError') throw error;
}
