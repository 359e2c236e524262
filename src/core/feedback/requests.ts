import { GetFeedbackDocument } from '@/api/generated/GetFeedback';
import { RecordFeedbackActivityDocument } from '@/api/generated/RecordFeedbackActivity';
import { UpdateFeedbackActivityDocument } from '@/api/generated/UpdateFeedbackActivity';
import type { GetFeedback } from '@/api/types';
import { errorReporter } from '@/device/errorReporter';
import type { DataClient } from '../data/client';
import { mainToasts } from '../toast';
import type { FeedbackType } from './topics';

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

const findActivity = (record: FeedbackRecord | null | undefined, key: string) =>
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

/**
 * Has the engineer asked about something that was just tried: once, some time later, when the gateway
 * finds it right. It goes on in the background: where it fails the engineer needn't know.
 */
export async function triggerFeedbackRequest(key: FeedbackType, client: DataClient) {
  try {
    const { activity, hasRecord } = await read(key, client);
    if (activity) return;
    const feedback = [{ key, complete: false, feedbackGiven: false }];
    await client.mutate({ mutation: RecordFeedbackActivityDocument, variables: { feedback } });
    if (!hasRecord) readAgain(client);
  } catch (error) {
    report(error, client);
  }
}

/** The engineer has answered or doesn't want to. Resolves to whether the gateway knows. */
export async function completeFeedbackRequest(
  key: string,
  feedbackGiven: boolean,
  client: DataClient,
) {
  const answer = { complete: true, feedbackGiven };
  try {
    const { activity, hasRecord } = await read(key, client);
    await (activity
      ? client.mutate({
          mutation: UpdateFeedbackActivityDocument,
          variables: { feedback: [{ id: activity.id, ...answer }] },
        })
      : client.mutate({
          mutation: RecordFeedbackActivityDocument,
          variables: { feedback: [{ key, ...answer }] },
        }));
    if (!hasRecord) readAgain(client);
    return true;
  } catch (error) {
    if (report(error, client)) mainToasts.showToast('Error giving feedback', { mode: 'error' });
    return false;
  }
}

/** What is not known yet is asked for first: a new request would open an answered topic again. */
async function read(key: string, client: DataClient) {
  const { data } = await client.query({ query: GetFeedbackDocument });
  const record = data?.tradesperson?.feedback;
  return { activity: findActivity(record, key), hasRecord: Boolean(record) };
}

/** An answer changes the engineer's record. The first one makes it, and nothing on the phone leads there. */
const readAgain = (client: DataClient) =>
  void client
    .query({ query: GetFeedbackDocument, fetchPolicy: 'network-only' })
    .catch(errorReporter.captureException);

/** After a sign-out nobody is left to be told. */
function report(error: unknown, client: DataClient) {
  const isSignedIn = !client.isStopped;
  if (isSignedIn) errorReporter.captureException(error);
  return isSignedIn;
}
