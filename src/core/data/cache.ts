import type { ApolloCache, ApolloClient, DocumentNode } from '@apollo/client';

/** A query to fetch again: its document, or its operation's name. */
export type Refetch = DocumentNode | string;

export function deleteFromCache(typename: string, id: string, cache: ApolloCache) {
  cache.evict({ id: cache.identify({ __typename: typename, id }) });
  cache.gc();
}

/** Fetches those of the queries again that a screen is showing now. */
export async function refetchActive(client: ApolloClient, queries: Refetch[]) {
  const wanted = new Set(queries.map((query) => (typeof query === 'string' ? query : name(query))));
  const shown = [...client.getObservableQueries('active')].filter(
    (query) => query.queryName && wanted.has(query.queryName),
  );
  await Promise.all(shown.map((query) => query.refetch()));
}

function name(document: DocumentNode) {
  const [operation] = document.definitions;
  return operation.kind === 'OperationDefinition' ? operation.name?.value : undefined;
}
