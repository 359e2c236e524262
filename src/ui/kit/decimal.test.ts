import { expect, test } from 'vitest';
import { ensureTwoDecimalPlaces, parseDecimalInput, withPoint } from './decimal';

test.each([
  ['12.345', '12.34', 12.34],
  ['1,234.5', '1234.5', 1234.5],
  ['1,250', '1250', 1250],
  ['1,250,000', '1250000', 1250000],
  ['1,250 + VAT', '1250', 1250],
  ['£1,250.00 + 20% VAT', '1250.00', 1250],
  ['£12,50', '12,50', 12.5],
  ['1 250,50', '1250,50', 1250.5],
  ['1,250,50', '1250,50', 1250.5],
  ['£1.234.567,5', '1234567,5', 1234567.5],
  ['12,50 inc VAT', '12,50', 12.5],
  ['12,', '12,', 12],
  [',5', '0,5', 0.5],
  ['£,50', '0,50', 0.5],
  ['0,500', '0,50', 0.5],
  ['£ 7', '7', 7],
  ['-3', '3', 3],
  ['1.2.3', '1.23', 1.23],
  ['10.', '10.', 10],
  ['.5', '0.5', 0.5],
  [' .999', '0.99', 0.99],
  ['.', '0.', 0],
  ['.abc', '0.', 0],
  ['£.50', '0.50', 0.5],
  ['abc', '', 0],
  ['', '', 0],
])('typing "%s" shows "%s" and reads as %d', (typed, shown, amount) => {
  const cleaned = parseDecimalInput(typed);
  expect([cleaned, Number(withPoint(cleaned))]).toEqual([shown, amount]);
});

test.each([
  ['1,250', '1250'],
  ['1,250.50', '1250.50'],
  ['12,50', '12,50'],
  [',75', '0,75'],
])('typing "%s" key by key ends with "%s"', (typed, shown) => {
  expect([...typed].reduce((before, key) => parseDecimalInput(before + key), '')).toBe(shown);
});

test.each([
  [12.5, '12.50'],
  [0.125, '0.13'],
  ['12.5', '12.50'],
  ['7 pounds', '7.00'],
  ['pounds', ''],
  ['', ''],
  [0, ''],
  [NaN, ''],
  [undefined, ''],
  [null, ''],
])('%s starts as "%s"', (value, shown) => {
  expect(ensureTwoDecimalPlaces(value)).toBe(shown);
});
