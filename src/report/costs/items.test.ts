import { expect, test } from 'vitest';
import {
  findLabourProblems,
  findPartProblems,
  isItemComplete,
  putItem,
  readLabour,
  readParts,
  sumPartsCost,
  totalHours,
} from './items';

test.each([
  [['0.4', '0.8', '0.3'], 1.5],
  [['0.3', '7.9', '1.8'], 10],
  [['0.1', 0.2, null, '', ' 1. '], 1.3],
  [['1.50000001'], 1.50000001],
  [['an hour', '1'], NaN],
])('%j add up to exactly %d', (amounts, total) => {
  expect(totalHours(amounts.map((hours) => ({ hours })))).toBe(total);
  expect(sumPartsCost(amounts.map((cost) => ({ cost })))).toBe(total);
});

const max = { value: 8, message: 'Too long' };
const tooLong = 'Labour description must be less than 50 characters';

test.each([
  [{ name: 'Fit pump', hours: '8' }, {}],
  [
    { name: '', hours: '' },
    { name: 'Enter a description', hours: 'ENTER HOURS' },
  ],
  [{ name: 'x'.repeat(50), hours: '8.1' }, { hours: 'Too long' }],
  [{ name: 'x'.repeat(51), hours: '0.' }, { name: tooLong }],
])('labour %j: %j', (item, problems) => {
  expect(findLabourProblems(item, max)).toEqual(problems);
});

test('a part needs its name and cost', () => {
  const problems = { name: 'Enter the part name', cost: 'ENTER COST' };
  expect(findPartProblems({ name: ' ', cost: '' })).toEqual(problems);
  expect(findPartProblems({ name: 'Pump', cost: '0' })).toEqual({});
});

test('saved items are read with numbers, and each once', () => {
  const saved = [
    { key: 'a', name: 'Pump', cost: '12.50' },
    { key: 'a', name: 'Pump', cost: 12.5 },
    { name: 'Washer', cost: 0 },
  ];
  expect(readParts(saved, () => 'new')).toEqual([
    { key: 'a', name: 'Pump', cost: 12.5 },
    { key: 'new', name: 'Washer', cost: null },
  ]);
  expect(readLabour(undefined, () => 'new')).toEqual([]);
});

test('an edited item keeps its place, a new one comes last', () => {
  const items = [{ key: 'a' }, { key: 'b' }];
  const edited = { key: 'a', name: 'Pump' };
  expect(putItem(items, edited)).toEqual([edited, { key: 'b' }]);
  expect(putItem(items, { key: 'c' }).map(({ key }) => key)).toEqual(['a', 'b', 'c']);
});

test.each([
  [{ name: 'Pump', cost: null }, false],
  [{ cost: 5 }, false],
  [{ name: '', cost: 0 }, true],
  [{ name: 'Fit pump', hours: 1 }, true],
  [{ name: 'Fit pump', hours: 0 }, false],
])('%j is complete: %s', (item, isComplete) => {
  expect(isItemComplete(item)).toBe(isComplete);
});
