import { endOfWeek } from 'date-fns/endOfWeek';
import { format as write } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameYear } from 'date-fns/isSameYear';
import { parseISO as parse } from 'date-fns/parseISO';
import { startOfWeek } from 'date-fns/startOfWeek';
import { now, toUKDate } from '@/device/clock';

// What the whole app does with dates; what one screen alone needs it takes from the library.
export { add } from 'date-fns/add';
export { addDays } from 'date-fns/addDays';
export { addWeeks } from 'date-fns/addWeeks';
export { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
export { differenceInCalendarWeeks } from 'date-fns/differenceInCalendarWeeks';
export { endOfDay } from 'date-fns/endOfDay';
export { formatISO } from 'date-fns/formatISO';
export { startOfDay } from 'date-fns/startOfDay';
export { isSameDay };

/** By the clock of the UK, also a date that was made without it. */
export const format = (date: Date, pattern: string) => write(date, pattern, { in: toUKDate });

/** What says no zone of its own is meant as in the UK. */
export const parseISO = (text: string) => parse(text, { in: toUKDate });

export const TimePeriod = { Today: 'today', Past: 'Past', Future: 'Future' } as const;
export type TimePeriod = (typeof TimePeriod)[keyof typeof TimePeriod];

/** The whole of today is today, also what lies behind. */
export function getTimePeriod(date: Date): TimePeriod {
  if (isSameDay(date, now())) return TimePeriod.Today;
  return date > now() ? TimePeriod.Future : TimePeriod.Past;
}

const fromMonday = { weekStartsOn: 1 } as const;
export const getStartOfWeek = (date: Date) => startOfWeek(date, fromMonday);
export const getEndOfWeek = (date: Date) => endOfWeek(date, fromMonday);

/** "2026-02-05": a day as the gateway writes it, whatever the time. */
export const formatISODay = (date: Date) => format(date, 'yyyy-MM-dd');

type MaybeDate = Date | string | null | undefined;

/** "Mon 5 Feb"; with the year when it isn't this one. */
export const formatDate = (date: MaybeDate) => formatDay(date, 'EEE d MMM');

/** "Mon, 5 Feb"; with the year when it isn't this one. */
export const formatDateWithComma = (date: MaybeDate) => formatDay(date, 'EEE, d MMM');

/** The day in that pattern; with the year when it isn't this one. */
export function formatDay(value: MaybeDate, pattern: string) {
  if (!value) return undefined;
  // Without a time, an ISO date is a day here and not midnight in London.
  const date = typeof value === 'string' ? parseISO(value) : value;
  return format(date, isSameYear(date, now()) ? pattern : `${pattern} yyyy`);
}

export const waitMs = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
