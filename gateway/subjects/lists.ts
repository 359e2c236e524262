import type { PageNumberPaging, Paging } from '@/api/types';

/** One page of a list that is read on from a cursor: how many records are behind it. */
export function toConnection<T>(records: T[], paging?: Paging | null) {
  const start = Number(paging?.after ?? 0);
  const end = Math.min(start + (paging?.first ?? records.length), records.length);
  return {
    totalCount: records.length,
    edges: records
      .slice(start, end)
      .map((node, index) => ({ node, cursor: String(start + index + 1) })),
    pageInfo: {
      hasNextPage: end < records.length,
      hasPreviousPage: start > 0,
      startCursor: String(start),
      endCursor: String(end),
      nextCursor: String(end),
    },
  };
}

/** One page of a list whose pages are numbered from 1. A page size of 0 asks for the count alone. */
export const toNumberedPage = <T>(records: T[], { page, pageSize }: PageNumberPaging) => ({
  count: records.length,
  results: records.slice((page - 1) * pageSize, page * pageSize),
});

/** What a list can be sorted by; records without a value come last. */
type SortKeys<T> = Record<string, (record: T) => string | null | undefined>;

/** Sorts by an order such as `added_DESC` or, in the older lists, `-invoiced_at`. */
export function sortBy<T>(records: T[], order: string | null | undefined, keys: SortKeys<T>): T[] {
  const key = keys[order?.replace(/^-|_ASC$|_DESC$/g, '') ?? ''];
  if (!key) return records;

  const direction = /^-|_DESC$/.test(order!) ? -1 : 1;
  return records
    .map((record) => ({ record, value: key(record) }))
    .sort((a, b) => {
      if (!a.value || !b.value) return Number(!a.value) - Number(!b.value);
      return a.value < b.value ? -direction : Number(a.value > b.value) * direction;
    })
    .map(({ record }) => record);
}

/** Whether the moment lies between two others, both included. An absent bound lets all through. */
export function isBetween(
  moment: string | null | undefined,
  after: string | null | undefined,
  before: string | null | undefined,
) {
  if (!after && !before) return true;
  if (!moment) return false;
  const time = Date.parse(moment);
  return (!after || time >= Date.parse(after)) && (!before || time <= Date.parse(before));
}

/** Whether an expected value was not given or is met. */
export const agrees = <T>(expected: T | null | undefined, actual: T | null | undefined) =>
  expected === undefined || expected === null || expected === actual;

/** Whether every word of the search occurs in one of the texts. */
export function containsWords(search: string | null | undefined, texts: unknown[]) {
  const text = texts.join(' ').toLowerCase();
  return (search ?? '')
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.includes(word));
}
