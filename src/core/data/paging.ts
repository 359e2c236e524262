import type { FieldPolicy, Reference } from '@apollo/client';

type Edge = { node: Reference };
type Connection = { __typename?: string; edges?: Edge[]; pageInfo?: { hasNextPage?: boolean } };
type Page = { count?: number; results?: Reference[] };

/** An edge to what was deleted would make the whole list count as unknown. */
export const knownEdges: FieldPolicy<(Edge | null)[]> = {
  read: (edges, { canRead }) => edges && edges.filter((edge) => canRead(edge?.node)),
};

/**
 * Lists that are asked for what comes `after` the last item. Asked for its beginning, a list keeps what is
 * known to follow: the two may be asked for side by side, and answered in any order.
 */
export const cursorPagination = (keyArgs: string[]): FieldPolicy<Connection> => ({
  keyArgs,
  merge(known, incoming, { args, readField }) {
    const idOf = ({ node }: Edge) => readField('id', node);
    const without = (edges: Edge[], others: Edge[]) => {
      const ids = new Set(others.map(idOf));
      return edges.filter((edge) => !ids.has(idOf(edge)));
    };
    const before = known?.edges ?? [];
    const received = incoming.edges ?? [];
    if (args?.paging?.after)
      return { ...incoming, edges: [...before, ...without(received, before)] };

    const last = received.at(-1);
    const joint = last ? before.findIndex((edge) => idOf(edge) === idOf(last)) : -1;
    const following = joint < 0 ? [] : without(before.slice(joint + 1), received);
    return incoming.pageInfo?.hasNextPage && following.length
      ? { ...incoming, edges: [...received, ...following], pageInfo: known?.pageInfo }
      : incoming;
  },
});

/**
 * Lists that are asked for by page: all pages of one list stand together. An answer takes the places
 * that it was asked for; what was known beyond them stays.
 */
export const pageNumberPagination = (keyArgs: FieldPolicy['keyArgs']): FieldPolicy<any> => ({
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
