import type { ApolloClient, WatchQueryFetchPolicy } from '@apollo/client';
import { useCallback } from 'react';
import { useParseQuery, type Query } from '@/api/queryResults';
import { useQuery } from '@/api/useQuery';
import { fetchNow } from '@/core/data/refetch';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { readDocument, type DocumentDescription, type StoredDocument } from './description';

/** What the gateway has of a document at this moment; nothing once it is gone. */
export const fetchDocument = async <Stored extends StoredDocument>(
  { get }: DocumentDescription<Stored>,
  id: string,
  client: ApolloClient,
  fetchPolicy?: Parameters<typeof fetchNow>[3],
): Promise<Stored | undefined> =>
  readDocument(get, await fetchNow(client, get.document, { id }, fetchPolicy));

/** One document, as it is known now. One that is gone is an error. */
export function useDocument<Stored extends StoredDocument>(
  kind: DocumentDescription<Stored>,
  id: string,
  { fetchPolicy = 'cache-and-network' }: { fetchPolicy?: WatchQueryFetchPolicy } = {},
): Query<Stored> {
  const query = useQuery(kind.get.document, { variables: { id }, fetchPolicy });
  // A change without an answer may have got through, though its form was given up.
  useRefetchOnFocus(query);
  const read = useCallback(
    (data: unknown): Stored => {
      const stored = readDocument(kind.get, data);
      if (!stored) throw new Error(`There is no such ${kind.word}`);
      return stored;
    },
    [kind],
  );
  return useParseQuery(query, read);
}
