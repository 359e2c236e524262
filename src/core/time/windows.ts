import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subMonths } from 'date-fns/subMonths';
import { now } from '@/device/clock';
import { addWeeks, endOfDay, formatISO, getStartOfWeek, startOfDay } from './dates';

/** From when to when a statistic counts, as the gateway takes it. */
type TimeWindow = { fulfillmentWindowStartAfter: string; fulfillmentWindowEndBefore: string };

const toWindow = (start: Date, end: Date): TimeWindow => ({
  fulfillmentWindowStartAfter: formatISO(start),
  fulfillmentWindowEndBefore: formatISO(end),
});

const getDayTimeWindow = (day = now()) => toWindow(startOfDay(day), endOfDay(day));

export function getWeekTimeWindow(day = now()) {
  const monday = getStartOfWeek(day);
  return toWindow(monday, addWeeks(monday, 1));
}

export const getMonthTimeWindow = (day = now()) => toWindow(startOfMonth(day), endOfMonth(day));

/** As much of last month as has passed of this one; a shorter month counts to its end. */
export function getTimeWindowUpToCurrentDayForPreviousMonth(day = now()) {
  const sameDay = subMonths(day, 1);
  return toWindow(startOfMonth(sameDay), endOfDay(sameDay));
}

const windowTypeToFulfillmentWindowMapping = {
  Day: getDayTimeWindow,
  Week: getWeekTimeWindow,
  Month: getMonthTimeWindow,
};
export type WindowType = keyof typeof windowTypeToFulfillmentWindowMapping;

export const getTimeWindow = (type: WindowType, day?: Date) =>
  windowTypeToFulfillmentWindowMapping[type](day);

/** The same window for what was sent in it. */
export function getSentAtWindow(type: WindowType, day?: Date) {
  const { fulfillmentWindowStartAfter, fulfillmentWindowEndBefore } = getTimeWindow(type, day);
  return { sentAtAfter: fulfillmentWindowStartAfter, sentAtBefore: fulfillmentWindowEndBefore };
}
