import {
  NetworkStatus,
  type DocumentNode,
  type ErrorLike,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useQuery as useClientQuery, useReactiveVar } from '@apollo/client/react';
import { useEffect, useMemo, useRef } from 'react';
import { operationName } from './doc';
import { isFresh } from './freshness';
import type { Resolvers } from './mockServer';
import { useRegisterQueryForPullToRefresh } from './pullToRefresh';
import { mockQueryStore, useGetMockData } from './useGetMockData';

export type QueryHookOptions<
  Data = any,
  Variables extends OperationVariables = OperationVariables,
> = useClientQuery.Options<Data, Variables> & {
  /** Once for each answer that was waited for: the first, and one for each change of variables. */
  onCompleted?(data: Data): void;
  onError?(error: ErrorLike): void;
  /** Decides alone whether sample data answers; without it, the product tour does. */
  useMock?: boolean;
  mocks?: Resolvers;
  /** With "cache-and-network": what was fetched a moment ago, for a swipe or another card, isn't fetched again. */
  sparing?: boolean;
  /** A pull on the screen fetches this query again. */
  shouldUsePullToRefresh?: boolean;
};

/** Data is whole or absent: the app never asks for partial answers. */
export type QueryResult<
  Data,
  Variables extends OperationVariables = OperationVariables,
> = useClientQuery.Result<Data, Variables, 'empty' | 'complete'>;

export function useQuery<Data = any, Variables extends OperationVariables = OperationVariables>(
  document: DocumentNode | TypedDocumentNode<Data, Variables>,
  options: QueryHookOptions<Data, Variables> = {} as QueryHookOptions<Data, Variables>,
): QueryResult<Data, Variables> {
  const { onCompleted, onError, useMock, mocks, sparing, shouldUsePullToRefresh, ...own } = options;
  const freshAnswer = useFreshAnswer(document, own.variables, { skip: !sparing });
  const isMocked = shouldUseMockQuery(
    useReactiveVar(mockQueryStore).has(operationName(document) ?? ''),
    useMock,
  );
  const skip = isMocked || own.skip;

  const result: QueryResult<Data, Variables> = useSteadyResult(
    useClientQuery(document, { ...own, ...freshAnswer, skip } as any) as any,
  );
  const mockResult = useGetMockData(document, { skip: !isMocked, variables: own.variables, mocks });
  useRegisterQueryForPullToRefresh(result, shouldUsePullToRefresh);
  useAnswerCallbacks(result, { onCompleted, onError });

  return isMocked ? (mockResult as unknown as typeof result) : result;
}

/** While a query is fetched again its screen stays as it is, but for what is written meanwhile. */
function useSteadyResult<Result extends QueryResult<any, any>>(result: Result): Result {
  useEffect(() => hearOfWrites(result));
  // Told of a write, the client calls the query loading, though nobody waits.
  return useMemo(
    () => (isBehindScreen(result.networkStatus) ? { ...result, loading: false } : result),
    [result],
  );
}

/** The client tells a query on its way only with this policy, and before the first answer also of parts. */
function hearOfWrites({ data, observable: { options } }: QueryResult<any, any>) {
  if (data && options.fetchPolicy === 'cache-first') options.fetchPolicy = 'cache-and-network';
}

const isBehindScreen = (status: NetworkStatus) =>
  [NetworkStatus.refetch, NetworkStatus.fetchMore, NetworkStatus.poll].includes(status);

const answerFromCache = { fetchPolicy: 'cache-first', nextFetchPolicy: 'cache-and-network' };

function useFreshAnswer(document: DocumentNode, variables: unknown, { skip }: { skip: boolean }) {
  const asked = JSON.stringify(variables);
  const isKnown = useMemo(
    () => !skip && isFresh(document, variables),
    // oxlint-disable-next-line react/exhaustive-deps
    [document, asked, skip],
  );
  return isKnown && answerFromCache;
}

export const shouldUseMockQuery = (isInStore: boolean, useMock?: boolean | null) =>
  useMock === undefined ? isInStore : Boolean(useMock);

type Answer<Data> = { loading: boolean; data?: Data; error?: ErrorLike; variables?: unknown };

function useAnswerCallbacks<Data>(
  { loading, data, error, variables }: Answer<Data>,
  callbacks: Pick<QueryHookOptions<Data>, 'onCompleted' | 'onError'>,
) {
  const latest = useRef({ data, ...callbacks });
  useEffect(() => {
    latest.current = { data, ...callbacks };
  });

  // New data alone is no answer: another screen's write may have changed the cache.
  const hasData = data !== undefined;
  const asked = JSON.stringify(variables);
  useEffect(() => {
    const { onCompleted, onError } = latest.current;
    if (loading) return;
    if (error) onError?.(error);
    else if (hasData) onCompleted?.(latest.current.data as Data);
  }, [loading, error, hasData, asked]);
}
