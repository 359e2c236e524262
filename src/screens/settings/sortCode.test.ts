import { expect, test } from 'vitest';
import { editSortCode, formatSortCodeInput, readDigits } from './sortCode';

test.each([
  ['', ''],
  ['12', '12'],
  ['123', '12-3'],
  ['1234', '12-34'],
  ['12 34 56', '12-34-56'],
  ['12-34-56', '12-34-56'],
  // The last digit behind a hyphen was deleted.
  ['12-34-', '12-34'],
])('%j typed becomes %j', (typed, shown) => {
  expect(formatSortCodeInput(typed)).toBe(shown);
});

test.each([
  ['1234 5678', '', '12345678'],
  ['1234 5678', '12345678', '12345678'],
  ['12-34-56 12345678', '', ''],
  ['1234567', '12345678', '1234567'],
  ['192345678', '12345678', '12345678'],
  ['1234 56789', '1234 5678', '12345678'],
])('the account number %j, typed over %j, is %j', (typed, before, number) => {
  expect(readDigits(typed, before, 8)).toBe(number);
});

test.each([
  ['pasted', '', [' 12-34-56'], '12-34-56'],
  ['pasted over another', '10-20-30', ['12 34 56'], '12-34-56'],
  ['typed', '', ['1', '12', '123', '12-34', '12-345', '12-34-56'], '12-34-56'],
  ['with its first digit replaced', '10-20-30', ['0-20-30', '90-20-30'], '90-20-30'],
  ['with a digit too many', '10-20-30', ['190-20-30'], '10-20-30'],
  ['with a hyphen deleted', '12-34', ['1234', '134'], '134'],
  ['typed on after that', '134', ['1345'], '13-45'],
])('a sort code %s', (_, before, edits, shown) => {
  expect(edits.reduce((text, typed) => editSortCode(typed, text), before)).toBe(shown);
});
