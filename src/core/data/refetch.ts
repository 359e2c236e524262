import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { QueryName } from '@/api/generated/operationNames';
import { useDataClient } from './client';
import { askAnew } from './lateAnswers';

/**
 * What the gateway has at this moment, to see whether a write got through. The same query may be on its
 * way already: asked before the write, it would answer with what was there then. With "no-cache" the screens
 * don't hear of the answer.
 */
export async function fetchNow<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  fetchPolicy: 'network-only' | 'no-cache' = 'network-only',
) {
  const { data } = await client.query<Data, OperationVariables>({
    query,
    variables,
    fetchPolicy,
    // What is asked for beside it would come in one answer with it: on a slow line that holds up both.
    context: { queryDeduplication: false, isUrgent: true },
  });
  return data as Data | undefined;
}

/** Fetches those of the queries again that a screen is showing now. */
export async function refetchActive(client: ApolloClient, queries: QueryName[]) {
  askAnew(queries);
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

/** What "retry" does. Where one query has failed others mostly have, too: all of them are asked for again. */
export function useRetry<Answer>(refetch: () => Answer) {
  const client = useDataClient();
  return () => {
    const answer = refetch();
    // What fails again shows it where it is needed.
    refetchFailed(client).catch(() => {});
    return answer;
  };
}
