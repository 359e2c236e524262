import {
  addDays,
  differenceInCalendarDays,
  format,
  formatISODay,
  parseISO,
} from '@/core/time/dates';
import { now } from '@/device/clock';
import { counted } from '@/ui/counted';

type Dates = { invoicedAt: string; dueDate: string };

/** Days after the invoice's own. */
export const dueDateChoices = [0, 7, 14, 21, 30, 45, 60, 90];

/** How long the customer has, in whole days whatever the time of day. */
export const getDaysToPay = ({ invoicedAt, dueDate }: Dates) =>
  invoicedAt && dueDate
    ? Math.max(differenceInCalendarDays(parseISO(dueDate), parseISO(invoicedAt)), 0)
    : 0;

/** An invoice that was stored without a date counts from today. */
export const toDueDate = (invoicedAt: string, days: number) =>
  formatISODay(addDays(invoicedAt ? parseISO(invoicedAt) : now(), days));

/** The invoice moves to another day, and the customer has as long as before. */
export const moveInvoice = (dates: Dates, invoicedAt: string): Dates => ({
  invoicedAt,
  dueDate: toDueDate(invoicedAt, getDaysToPay(dates)),
});

export const describeDays = (days: number) => (days === 0 ? 'Same day' : counted(days, 'day'));

/** "7 days (17 Mar)" */
export const getDueDateLabel = (dates: Dates) =>
  dates.dueDate &&
  `${describeDays(getDaysToPay(dates))} (${format(parseISO(dates.dueDate), 'd MMM')})`;
