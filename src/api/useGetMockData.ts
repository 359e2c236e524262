import { makeVar, NetworkStatus, type DocumentNode, type ErrorLike } from '@apollo/client';
import { useEffect, useState } from 'react';
import type { Resolvers } from './mockServer';

/** The queries, by name, that are answered from sample data while the product tour runs. */
export const mockQueryStore = makeVar<ReadonlySet<string>>(new Set());

const nothing = async () => {};

/** Has the members of a query's result; sample data is never fetched again, paged or polled. */
const mockQueryResult = {
  networkStatus: NetworkStatus.ready,
  called: true,
  client: {},
  previousData: undefined,
  variables: {},
  refetch: nothing,
  fetchMore: nothing,
  updateQuery: nothing,
  startPolling: nothing,
  stopPolling: nothing,
  subscribeToMore: nothing,
};

type Options = { skip: boolean; variables?: object; mocks?: Resolvers };
type Answer = { data?: unknown; loading: boolean; error?: ErrorLike };

/** Answers a query from sample data. What makes it is loaded when it is first needed. */
export function useGetMockData(document: DocumentNode, { skip, variables, mocks }: Options) {
  const [answer, setAnswer] = useState<Answer>({ loading: false });

  useEffect(() => {
    async function resolve() {
      setAnswer((last) => ({ ...last, loading: true }));
      try {
        const { resolveQuery } = await import('./mockServer');
        const { data } = await resolveQuery(document, variables, mocks);
        setAnswer({ data, loading: false });
      } catch (error) {
        setAnswer((last) => ({ ...last, loading: false, error: error as ErrorLike }));
      }
    }
    if (!skip) void resolve();
    // Other variables get the same sample.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [document, skip]);

  return { ...mockQueryResult, ...answer };
}
