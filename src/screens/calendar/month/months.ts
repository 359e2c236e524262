import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { eachMonthOfInterval } from 'date-fns/eachMonthOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { isSameMonth } from 'date-fns/isSameMonth';
import { format } from '@/core/time/dates';

/** A day, the name of the month that begins below it, or nothing. */
export type MonthCell = Date | string | undefined;

const DAYS = 7;

export const formatDateToTitle = (date: Date) => format(date, 'MMMM yyyy');

/**
 * The month view's rows, Monday to Sunday. Each month has a row for its name, which stands over
 * its first day, so that every row is equally high and the list can open at the current month.
 */
export function generateMonthCalendarMatrix(start: Date, end: Date, now: Date) {
  const calendar2DArray: MonthCell[][] = [];
  const rowToMonthMap: Date[] = [];
  let rowOfCurrentMonthStart = 0;

  for (const month of eachMonthOfInterval({ start, end })) {
    if (isSameMonth(month, now)) rowOfCurrentMonthStart = calendar2DArray.length;

    const daysBefore: MonthCell[] = Array(Number(format(month, 'i')) - 1).fill(undefined);
    const days = eachDayOfInterval({ start: month, end: endOfMonth(month) });
    const cells = [...daysBefore, ...days];

    addRow([...daysBefore, format(month, 'MMM')]);
    for (let first = 0; first < cells.length; first += DAYS)
      addRow(cells.slice(first, first + DAYS));

    function addRow(row: MonthCell[]) {
      rowToMonthMap.push(month);
      calendar2DArray.push(Array.from({ length: DAYS }, (_, column) => row[column]));
    }
  }

  return { calendar2DArray, rowToMonthMap, rowOfCurrentMonthStart };
}

/** The title over a scrolled month view: the month of the first row in sight. */
export function getCurrentHeader(
  visibleItems: { index?: number }[],
  rowToMonthMap: Date[],
  now: Date,
) {
  const row = visibleItems[0]?.index ?? -1;
  return formatDateToTitle(rowToMonthMap[row] ?? now);
}
