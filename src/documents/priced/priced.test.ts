import { expect, test } from 'vitest';
import { getDueDateLabel, moveInvoice, toDueDate } from './dueDate';
import { calculateTotals, editQuantity, generateDiscountLabel, getPaid } from './lineItems';
import { readOpenItem } from './pricedForm';

test.each([
  ['2026-03-10T09:00:00Z', '2026-03-17', '7 days (17 Mar)'],
  ['2026-03-10T00:00:00Z', '2026-03-17', '7 days (17 Mar)'],
  ['2026-03-10T23:30:00Z', '2026-03-11', '1 day (11 Mar)'],
  ['2026-03-10T09:00:00Z', '2026-03-10', 'Same day (10 Mar)'],
  ['2026-03-10T09:00:00Z', '2026-03-01', 'Same day (1 Mar)'],
  ['2026-03-10T09:00:00Z', '', ''],
])('an invoice of %s, due on %s: "%s"', (invoicedAt, dueDate, label) => {
  expect(getDueDateLabel({ invoicedAt, dueDate })).toBe(label);
});

test.each([
  ['2026-04-03', '2026-04-19'],
  ['2026-03-04', '2026-03-20'],
  ['', '2026-03-20'],
])('an invoice due on "%s" keeps its days when it moves on from 4 March', (dueDate, moved) => {
  const dates = { invoicedAt: '2026-03-04T09:00:00Z', dueDate };
  expect(moveInvoice(dates, '2026-03-20T23:00:00Z').dueDate).toBe(moved);
});

test('an invoice without a date can still be given time to pay', () => {
  expect(toDueDate('', 7)).toMatch(/^\d{4}-\d\d-\d\d$/);
});

test.each([
  [['12'], '12', 12],
  [[''], '0', 0],
  [['', '03'], '3', 3],
  [['1.', '1.5', '1.50'], '1.', 1],
  [['1,', '1,5'], '1,', 1],
  [['1.', '1', '15'], '15', 15],
  [['1-', '1-2'], '1-', 1],
  [['12', '1.', '1.5'], '1.', 1],
  [['.', '0.5'], '0.', 0],
  [['2.5'], '1', 1],
  [['-2'], '1', 1],
])('over a quantity of 1, typing %j shows "%s"', (edits, shown, quantity) => {
  const text = edits.reduce((before, typed) => editQuantity(typed, before), '1');
  expect([text, parseInt(text, 10)]).toEqual([shown, quantity]);
});

test.each([
  [{ amount: 10, quantity: 3, taxPercentage: 20 }, true, [30, 6, 36]],
  [{ amount: 10, quantity: 3, taxPercentage: 20 }, false, [30, 0, 30]],
  [{ amount: 0.35, quantity: 3, taxPercentage: 5 }, true, [1.05, 0.05, 1.1]],
  [{ amount: 33.33, quantity: 1, taxPercentage: null }, true, [33.33, 0, 33.33]],
])('the item %o, VAT %s, comes to %o', (item, isTaxEnabled, sums) => {
  const { subTotal, vat, total } = calculateTotals({ description: '', ...item }, isTaxEnabled);
  expect([subTotal, vat, total]).toEqual(sums);
});

test.each([
  ['fixed', 5, 5, '-£5.00'],
  ['percent', 10, 12.5, '- 10% (£12.50)'],
  ['percent', 12.5, 1.005, '- 12.5% (£1.01)'],
  [null, null, 0, ''],
])('a %s discount of %s reads "%s"', (type, amount, total, label) => {
  expect(generateDiscountLabel(type, amount, total)).toBe(label);
});

const paidAt = '2026-03-18T08:30:00Z';

test.each([
  [{ paymentToDate: null }, 0],
  [{ paymentToDate: 20 }, 20],
  [{ paymentToDate: 0, paidAt }, 114],
  [{ paymentToDate: 20, paidAt }, 114],
  [{ paymentToDate: 120, paidAt }, 120],
])('of £114 with %j, £%d are paid', (invoice, paid) => {
  expect(getPaid(114, invoice)).toBe(paid);
});

const tap = { id: 'tap', description: 'Tap', amount: 10, quantity: 1 };
const valve = { ...tap, id: 'valve', description: 'Valve' };
const fee = { description: 'Call-out', amount: 60, quantity: 1 };
const [dearTap, twoTaps] = [
  { ...tap, amount: 12 },
  { ...tap, quantity: 2 },
];
test.each([
  ['a new one, where others were added', -1, fee, fee, [tap, valve], undefined, fee],
  ['one behind another that went', 1, valve, valve, [valve], valve, valve],
  ['one that went itself', 1, valve, valve, [tap], undefined, { ...valve, id: undefined }],
  ['one that was changed', 0, tap, twoTaps, [dearTap], dearTap, { ...dearTap, quantity: 2 }],
])('of the items elsewhere, the open one is %s', (_, at, from, item, items, stored, shown) => {
  expect(readOpenItem({ at, from, item }, items)).toEqual({ stored, item: shown });
});
