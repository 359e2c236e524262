import { expect, test } from 'vitest';
import { findLabourProblems, findPartProblems } from './lines';
import { isLineComplete, putLine, readLabour, readParts } from './reportLines';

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
])('labour %j: %j', (line, problems) => {
  expect(findLabourProblems(line, max)).toEqual(problems);
});

test('a part needs its name and cost', () => {
  const problems = { name: 'Enter the part name', cost: 'ENTER COST' };
  expect(findPartProblems({ name: ' ', cost: '' })).toEqual(problems);
  expect(findPartProblems({ name: 'Pump', cost: '0' })).toEqual({});
});

test('saved lines are read with numbers, and each once', () => {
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

test('an edited line keeps its place, a new one comes last', () => {
  const lines = [{ key: 'a' }, { key: 'b' }];
  const edited = { key: 'a', name: 'Pump' };
  expect(putLine(lines, edited)).toEqual([edited, { key: 'b' }]);
  expect(putLine(lines, { key: 'c' }).map(({ key }) => key)).toEqual(['a', 'b', 'c']);
});

test.each([
  [{ name: 'Pump', cost: null }, false],
  [{ cost: 5 }, false],
  [{ name: '', cost: 0 }, true],
  [{ name: 'Fit pump', hours: 1 }, true],
])('%j is complete: %s', (line, isComplete) => {
  expect(isLineComplete(line)).toBe(isComplete);
});
