import type { GetFeedback } from '@/api/types';

export type FeedbackRecord = NonNullable<NonNullable<GetFeedback['tradesperson']>['feedback']>;

type Asked = {
  key: string;
  /** Asked at once and only once. */
  noDelay?: boolean;
  ignoreBlocking?: boolean;
};

type Situation = {
  /** What the gateway keeps of earlier requests; nothing for an engineer who had none. */
  record?: FeedbackRecord | null;
  loading: boolean;
  /** The feature flag. */
  allowFeedback: boolean;
  /** A product tour is under way. */
  isTouring: boolean;
  developer: {
    skipDelay: boolean;
    ignoreBlockingFeedback: boolean;
    forceRequestAllFeedback: boolean;
  };
};

export const findActivity = (record: FeedbackRecord | null | undefined, key: string) =>
  record?.activity?.find((activity) => activity?.key === key) ?? undefined;

/** Whether the engineer is to be asked about a topic now. */
export function shouldRequestFeedback(
  { key, noDelay, ignoreBlocking }: Asked,
  { record, loading, allowFeedback, isTouring, developer }: Situation,
): boolean {
  if (developer.forceRequestAllFeedback) return true;
  if (loading || !allowFeedback || isTouring) return false;

  const isBlocked = record?.blocked && !ignoreBlocking && !developer.ignoreBlockingFeedback;
  if (isBlocked || record?.pausedList?.includes(key)) return false;

  const activity = findActivity(record, key);
  if (noDelay || !activity) return Boolean(noDelay) && !activity;
  if (activity.completedAt) return false;
  return Boolean(activity.requestFeedback || (developer.skipDelay && activity.delay));
}
