import { expect, test } from 'vitest';
import { toInvoicesByDay } from './invoicesByDay';

const invoice = (id: string, invoicedAt?: string, amounts = {}) =>
  ({ id, invoicedAt, ...amounts }) as Parameters<typeof toInvoicesByDay>[0][number];

const describe = (rows: ReturnType<typeof toInvoicesByDay>) =>
  rows.map(({ id, day }) => (day ? `${id}: ${day.total} / ${day.invoiceIds.length}` : id));

test('invoices stand below their day, wherever the list has them', () => {
  const invoices = [
    invoice('a', '2026-03-18T10:00:00Z', { amount: 10, total: 12 }),
    invoice('b', undefined, { amount: 1 }),
    invoice('c', '2026-03-17T10:00:00Z', { amount: 0, total: 5.5 }),
    invoice('d', '2026-03-18T08:00:00Z', { amount: 20 }),
  ];
  expect(describe(toInvoicesByDay(invoices))).toEqual([
    'Wed, 18 Mar 2026: 30 / 2',
    'a',
    'd',
    'Tue, 17 Mar 2026: 5.5 / 1',
    'c',
    'No date: 1 / 1',
    'b',
  ]);
  expect(describe(toInvoicesByDay(invoices, { folded: new Set(['Wed, 18 Mar 2026']) }))).toEqual([
    'Wed, 18 Mar 2026: 30 / 2',
    'Tue, 17 Mar 2026: 5.5 / 1',
    'c',
    'No date: 1 / 1',
    'b',
  ]);
});

test('while the list has more, its last day may lack some', () => {
  const invoices = [
    invoice('a'),
    invoice('b', '2026-03-18T10:00:00Z'),
    invoice('c', '2026-03-17T10:00:00Z'),
  ];
  const findPartial = (hasMore: boolean) =>
    toInvoicesByDay(invoices, { hasMore }).flatMap(({ id, day }) => (day?.isPartial ? id : []));
  expect([findPartial(true), findPartial(false)]).toEqual([['Tue, 17 Mar 2026'], []]);
});
