import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
// @ts-expect-error Its types are not installed: nothing else draws on a server.
import { renderToString } from 'react-dom/server';

/** For tests: what a hook gives to a screen that is drawn once. */
export function callHook<Result>(client: ApolloClient, useResult: () => Result): Result {
  let result: Result;
  function Caller() {
    result = useResult();
    return null;
  }
  renderToString(
    <ApolloProvider client={client}>
      <Caller />
    </ApolloProvider>,
  );
  return result!;
}
