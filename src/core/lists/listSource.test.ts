/*
 * Checks which requests extend a list, by page number or by cursor, and how large the list is when
 * fetched again.
 */
import { expect, test } from 'vitest';
import { InvoicesDocument } from '@/api/generated/Invoices';
import { pagesAfter, sizeAfter, byCursor, toAskedSize } from './listSource';

// With 15 of 30 shown, page 2 is torn and ends at 20, so pages 2 and 3 are asked for and the size
// becomes 30.
test.each([
  { shown: 0, count: 4, pages: [1], size: 10 },
  { shown: 10, count: 25, pages: [2], size: 20 },
  { shown: 20, count: 25, pages: [3], size: 30 },
  { shown: 25, count: 25, pages: [], size: 30 },
  { shown: 5, count: 8, pages: [1], size: 10 },
  { shown: 15, count: 18, pages: [2], size: 20 },
  { shown: 15, count: 30, pages: [2, 3], size: 30 },
  { shown: 0, count: 0, pages: [], size: 10 },
])('after $shown of $count come pages $pages', ({ shown, count, pages, size }) => {
  expect(pagesAfter(shown, count)).toEqual(pages);
  expect(sizeAfter(shown, pages.length)).toBe(size);
});

test.each([
  { shown: 2, hasNextPage: true, next: [{ first: 10, after: 'b' }] },
  { shown: 2, hasNextPage: false, next: [] },
  // The second is known already, but may be old.
  { shown: 1, hasNextPage: true, next: [{ first: 11 }] },
])('after $shown of two known items, more: $hasNextPage', ({ shown, hasNextPage, next }) => {
  // A missing edge and an edge without a node are skipped, leaving two items.
  const invoices = byCursor(InvoicesDocument, {}, () => ({
    edges: [{ node: 'a' }, null, { node: null }, { node: 'b' }],
    pageInfo: { hasNextPage, nextCursor: 'b' },
  }));
  const { items, next: after } = invoices.read({});
  expect(items).toEqual(['a', 'b']);
  expect(after(shown)).toEqual(next);
});

test('a list is never asked for less than it shows, nor in many different sizes', () => {
  const sizes = Array.from({ length: 100 }, (_, index) => (index + 1) * 10);
  expect(sizes.filter((size) => toAskedSize(size) < size)).toEqual([]);
  // Growing by half and rounding up to tens gives 10, 20, 30, 50, 80 and so on: twelve sizes up to
  // 1400 serve all hundred.
  expect(new Set(sizes.map(toAskedSize)).size).toBeLessThan(15);
  expect(toAskedSize(10)).toBe(10);
});
