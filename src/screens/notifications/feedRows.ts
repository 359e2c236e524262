import { differenceInCalendarDays, format, formatISODay, parseISO } from '@/core/time/dates';
import { now } from '@/device/clock';
import { isKnown, type FeedItem } from './feed';

/** A day heads its notifications. */
export type FeedRow = FeedItem | { id: string; day: Date };

/** The feed by day, in the gateway's order. */
export function toFeedRows(feed: FeedItem[]): FeedRow[] {
  const days = new Map<string, FeedRow[]>();
  for (const item of feed.filter(isKnown)) {
    const day = parseISO(item.createdAt);
    const id = formatISODay(day);
    if (!days.has(id)) days.set(id, [{ id, day }]);
    days.get(id)!.push(item);
  }
  return [...days.values()].flat();
}

export const formatFeedDay = (day: Date) =>
  ['Today', 'Yesterday'][differenceInCalendarDays(now(), day)] ?? format(day, 'EEE d MMM');
