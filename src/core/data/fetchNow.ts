import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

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
    context: { queryDeduplication: false },
  });
  return data as Data | undefined;
}
