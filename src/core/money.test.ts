import { expect, test } from 'vitest';
import {
  commaSeparatedCurrency,
  formatAsMoney,
  fullyFormatAsMoney,
  getInvoiceTotals,
  roundNumberTo2DP,
  stringIsInteger,
} from './money';

test.each([
  [1.005, 1.01],
  [2.675, 2.68],
  [1234.565, 1234.57],
  [-0.025, -0.02],
  [-1.005, -1],
])('£%d rounds to £%d', (pounds, rounded) => {
  expect(roundNumberTo2DP(pounds)).toBe(rounded);
});

test.each([
  [1000000, '1,000,000'],
  [-1234, '-1,234'],
  [1234.5, '1,234.5'],
  [999, '999'],
])('%d reads %s', (amount, text) => {
  expect(commaSeparatedCurrency(amount)).toBe(text);
});

test.each([
  [1234.5, '£1234.50', '£1,234.50'],
  [1.005, '£1.00', '£1.01'],
  [0.125, '£0.13', '£0.13'],
  [-1234.5, '£-1234.50', '£-1,234.50'],
])('%d is %s in a form and %s in a sum', (pounds, plain, full) => {
  expect([formatAsMoney(pounds, '£'), fullyFormatAsMoney(pounds, '£')]).toEqual([plain, full]);
});

const item = (amount: number, quantity: number, taxPercentage?: number) => ({
  amount,
  quantity,
  taxPercentage,
});
const half = [item(100, 1, 20), item(50, 2)];

test.each([
  ['no items', [], 'percent', 10, [0, 0, 0, 0]],
  ['a percentage off', half, 'percent', 10, [200, 20, 18, 198]],
  ['pounds off', half, 'fixed', 30, [200, 30, 17, 187]],
  ['odd pence', [item(19.99, 3, 20), item(5.5, 1, 5)], 'percent', 15, [65.47, 9.82, 10.43, 66.08]],
  ['items that cancel out', [item(10, 1, 20), item(-10, 1, 20)], undefined, 5, [0, 0, 0, 0]],
  ['more off than there is', [item(100, 1, 20)], 'fixed', 120, [100, 120, -4, -24]],
])('totals with %s', (_, items, type, amount, [subTotal, totalDiscount, totalVAT, total]) => {
  expect(getInvoiceTotals(items, type, amount)).toEqual({
    subTotal,
    totalDiscount,
    totalVAT,
    total,
  });
});

test.each([
  ['007', true],
  ['', false],
  ['-1', false],
  ['1.5', false],
  ['1 ', false],
])('"%s" is an integer: %s', (text, isInteger) => {
  expect(stringIsInteger(text)).toBe(isInteger);
});
