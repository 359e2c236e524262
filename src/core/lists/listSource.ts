import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

export const PAGE_SIZE = 10;

type MaybeList<Item> = readonly (Item | null | undefined)[] | null;
type NumberedPage<Item> = { count?: number | null; results?: MaybeList<Item> } | null;
type CursorPage<Item> = {
  edges?: MaybeList<{ node?: Item | null }>;
  pageInfo?: { hasNextPage?: boolean | null; nextCursor?: string | null } | null;
} | null;

/** What of a list has been fetched, and which requests bring what comes after so many items. */
type Fetched<Item> = { items: Item[]; count?: number; next(shown: number): object[] };

/** Where a list comes from: one of the two ways in which the gateway hands out long lists. */
export type ListSource<Item> = {
  document: TypedDocumentNode<any, any>;
  /** For the first so many items. */
  variables(size: number): OperationVariables;
  read(data: any): Fetched<Item>;
};

type Asked<Variables> = Omit<Variables, 'paging'>;

/** A list that is asked for by page and says how many items there are. */
export const byPage = <Data, Variables extends OperationVariables, Item>(
  document: TypedDocumentNode<Data, Variables>,
  asked: Asked<Variables>,
  find: (data: Data) => NumberedPage<Item> | undefined,
): ListSource<Item> => ({
  document,
  variables: (size) => ({ ...asked, paging: { page: 1, pageSize: size } }),
  read(data) {
    const { results, count } = find(data) ?? {};
    return {
      items: withoutGaps(results),
      count: count ?? undefined,
      next: (shown) => pagesAfter(shown, count ?? 0).map((page) => ({ page, pageSize: PAGE_SIZE })),
    };
  },
});

/** A list that is asked for what comes after its last item. */
export const byCursor = <Data, Variables extends OperationVariables, Item>(
  document: TypedDocumentNode<Data, Variables>,
  asked: Asked<Variables>,
  find: (data: Data) => CursorPage<Item> | undefined,
): ListSource<Item> => ({
  document,
  variables: (size) => ({ ...asked, paging: { first: size } }),
  read(data) {
    const { edges, pageInfo } = find(data) ?? {};
    const items = withoutGaps(withoutGaps(edges).map(({ node }) => node));
    return {
      items,
      next(shown) {
        // What is known to follow may be old.
        if (shown < items.length) return [{ first: shown + PAGE_SIZE }];
        return pageInfo?.hasNextPage ? [{ first: PAGE_SIZE, after: pageInfo.nextCursor }] : [];
      },
    };
  },
});

const withoutGaps = <Item>(list: MaybeList<Item> = []) =>
  (list ?? []).filter((item) => item != null);

/** A page that has lost items is asked for again: what follows has moved up into it. */
export function pagesAfter(shown: number, count: number) {
  if (shown >= count) return [];
  const page = Math.floor(shown / PAGE_SIZE) + 1;
  const isTorn = shown % PAGE_SIZE > 0;
  return isTorn && count > page * PAGE_SIZE ? [page, page + 1] : [page];
}

/** How many items a list asks for once it has grown by these requests. */
export const sizeAfter = (shown: number, requests: number) =>
  (Math.floor(shown / PAGE_SIZE) + Math.max(requests, 1)) * PAGE_SIZE;

/**
 * How many items a list of this size asks for when it is fetched again: all that it shows, or some more.
 * The number grows in few steps, since after each the whole list is read anew.
 */
export function toAskedSize(size: number) {
  let asked = PAGE_SIZE;
  while (asked < size) asked = Math.ceil((asked * 1.5) / PAGE_SIZE) * PAGE_SIZE;
  return asked;
}
