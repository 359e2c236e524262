import { ApolloClient, ApolloLink, type DocumentNode } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { useState, type ReactNode } from 'react';
import { from } from 'rxjs';
import type { Resolvers } from '@/api/mockServer';
import { createInMemoryCache } from '@/core/data/cache';

type Props = {
  /** By type: as much of a record as the story needs to be certain. */
  sample: Resolvers;
  children: ReactNode;
};

/** For stories of what reads data: the app's sample server answers, also where nobody is signed in. */
export function StoryData({ sample, children }: Props) {
  const [client] = useState(
    () =>
      new ApolloClient({
        cache: createInMemoryCache(),
        link: new ApolloLink(({ query, variables }) => from(answer(query, variables, sample))),
      }),
  );
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}

async function answer(query: DocumentNode, variables: object, sample: Resolvers) {
  const { resolveQuery } = await import('@/api/mockServer');
  return resolveQuery(query, variables, sample);
}
