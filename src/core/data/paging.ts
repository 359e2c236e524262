import type { FieldPolicy, Reference } from '@apollo/client';

type Edge = { node: Reference };
type Connection = { __typename?: string; edges?: Edge[]; pageInfo?: object };
type Page = { count?: number; results?: Reference[] };

/** An edge to what was deleted would make the whole list count as unknown. */
export const knownEdges: FieldPolicy<(Edge | null)[]> = {
  read: (edges, { canRead }) => edges && edges.filter((edge) => canRead(edge?.node)),
};

/** Lists that are asked for what comes `after` the last item. A first page starts afresh. */
export const cursorPagination = (keyArgs: string[]): FieldPolicy<Connection> => ({
  keyArgs,
  merge(known, incoming, { args, readField }) {
    if (!args?.paging?.after) return incoming;
    const edges = known?.edges ?? [];
    const ids = new Set(edges.map(({ node }) => readField('id', node)));
    const added = incoming.edges?.filter(({ node }) => !ids.has(readField('id', node))) ?? [];
    return {
      __typename: incoming.__typename,
      edges: [...edges, ...added],
      pageInfo: incoming.pageInfo ?? {},
    };
  },
});

/**
 * Lists that are asked for by page: all pages of one list stand together. An answer takes the places
 * that it was asked for; what was known beyond them stays.
 */
export const pageNumberPagination = (keyArgs: string[]): FieldPolicy<any> => ({
  keyArgs,
  merge(cached: Page | undefined, incoming: Page, { args, readField }) {
    const idOf = (item: Reference) => readField<string>('id', item);
    const { page = 1, pageSize = 0 } = args?.paging ?? {};
    const received = incoming.results ?? [];
    // What was deleted has no id any more.
    const known = (cached?.results ?? []).filter(idOf);

    const before = known.slice(0, Math.max(page - 1, 0) * pageSize);
    const after = known.slice(before.length + received.length);
    const seen = new Set<unknown>();
    const results = [...before, ...received, ...after].filter((item) => {
      const isNew = !seen.has(idOf(item));
      seen.add(idOf(item));
      return isNew;
    });
    return { ...incoming, results: results.slice(0, incoming.count) };
  },
});
