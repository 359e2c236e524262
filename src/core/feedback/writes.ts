import { GetFeedbackDocument } from '@/api/generated/GetFeedback';
import { RecordFeedbackActivityDocument } from '@/api/generated/RecordFeedbackActivity';
import { UpdateFeedbackActivityDocument } from '@/api/generated/UpdateFeedbackActivity';
import { errorReporter } from '@/device/errorReporter';
import type { DataClient } from '../data/client';
import { mainToasts } from '../toast';
import { findActivity } from './rule';
import type { FeedbackType } from './topics';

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
