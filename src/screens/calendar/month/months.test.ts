import { format } from 'date-fns';
import { expect, test } from 'vitest';
import { generateMonthCalendarMatrix, getCurrentHeader } from './months';

const now = new Date('2025-02-14T10:00');
// September 2025 begins on a Monday, August ends on a Sunday.
const grid = generateMonthCalendarMatrix(new Date('2025-01-15'), new Date('2025-09-02'), now);
const rows = grid.calendar2DArray.map((row) =>
  row.map((cell) => (cell instanceof Date ? format(cell, 'd') : (cell ?? '-'))).join(' '),
);

test('months follow one another, each under its name, in rows from Monday to Sunday', () => {
  expect(rows.slice(0, 2)).toEqual(['- - Jan - - - -', '- - 1 2 3 4 5']);
  expect(rows.slice(-8)).toEqual([
    '18 19 20 21 22 23 24',
    '25 26 27 28 29 30 31',
    'Sep - - - - - -',
    '1 2 3 4 5 6 7',
    '8 9 10 11 12 13 14',
    '15 16 17 18 19 20 21',
    '22 23 24 25 26 27 28',
    '29 30 - - - - -',
  ]);
});

test('the list opens at the current month, and the title follows the first row in sight', () => {
  expect(rows[grid.rowOfCurrentMonthStart]).toContain('Feb');
  const title = (...visible: { index: number }[]) =>
    getCurrentHeader(visible, grid.rowToMonthMap, now);
  expect(title({ index: rows.length - 1 }, { index: 0 })).toBe('September 2025');
  expect(title()).toBe('February 2025');
});
