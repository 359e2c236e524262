import { expect, test } from 'vitest';
import { maskDay, typedTexts } from './typedTexts';
import { findProblem } from './valueRules';

test.each([
  ['2', '', '2'],
  ['251', '25', '25-1'],
  ['25-12-2026', '25-12-202', '25-12-2026'],
  ['5/3/2026', '', '05-03-2026'],
  ['25-12-202', '25-12-2026', '25-12-202'],
  ['25-', '25-1', '25-'],
  ['07-1-2026', '07--2026', '07-1-2026'],
  ['07-12-2026', '07-1-2026', '07-12-2026'],
  ['0712-2026', '071-2026', '07-12-2026'],
  ['07-011-2026', '07-01-2026', '07-011-2026'],
  ['07-01-20260', '07-01-2026', '0'],
  ['07-01-2026 ', '07-01-2026', '07-01-2026'],
])('typing "%s" over "%s" gives "%s"', (typed, before, day) => {
  expect(maskDay(typed, before)).toBe(day);
});

test.each([
  ['29-02-2028', true],
  ['29-02-2027', false],
  ['31-04-2026', false],
  ['05-03-21', true],
  ['25-12-202', false],
  ['25-12-0206', false],
])('the date "%s" can be saved: %s', (day, isFine) => {
  expect(typedTexts.isodate.rules.check(day) === undefined).toBe(isFine);
});

test.each([
  ['number', '12', true],
  ['number', '12.', false],
  ['reading', '-0.5', true],
  ['reading', '12,5', false],
  ['money', '12.345', false],
] as const)('as a %s, "%s" can be saved: %s', (type, value, isFine) => {
  expect(findProblem(value, typedTexts[type].rules ?? {}) === undefined).toBe(isFine);
});
