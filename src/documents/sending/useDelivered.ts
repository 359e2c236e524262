import type { ErrorLike } from '@apollo/client';
import type { AttachmentsPdfInput } from '@/api/types';
import { useDataClient, type DataClient } from '@/core/data/client';
import { refetchActive } from '@/core/data/refetch';
import { ReplacedError } from '@/core/data/retry';
import { nextReconnect } from '@/core/data/useReconnect';
import { useFeedback } from '@/core/feedback/useFeedback';
import { useNavigation } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { trackEvent } from '@/core/services/analytics';
import { waitMs } from '@/core/time/dates';
import { mainToasts } from '@/core/toast';
import { isUnanswered } from '@/core/writes/sendOnce';
import { errorReporter } from '@/device/errorReporter';
import { isE2E } from '@/device/launchArguments';
import { documentKinds } from '../kinds';
import { toSentEvent, type Delivery, type SendMethod } from './delivery';

/** The files have gone: on a bad connection nobody needs to wait any longer for the marks. */
const MARKS_AT_MOST_MS = 3000;

const topics = { email: 'multi-send-email', share: 'multi-share' } as const;

/**
 * What follows a delivery: the files that went are marked as sent, and the engineer is back where it began. The first
 * time the app asks how it went, in place of its message.
 */
export function useDelivered(method: SendMethod) {
  const client = useDataClient();
  const { rawNavigation, pop } = useNavigation();

  const { requestFeedback, askForFeedback } = useFeedback(topics[method]);
  const isAsking = requestFeedback && !(method === 'email' && isE2E());
  const tell = () => mainToasts.showToast('Success', { mode: 'success' });

  return async function finish(
    delivery: Delivery,
    attachments: AttachmentsPdfInput[],
    onMarked?: () => unknown,
  ) {
    if (!isAsking) tell();
    // A share that is asked about goes without its event.
    if (!isAsking || method === 'email') trackEvent(...toSentEvent(delivery, method));

    const marked = markAttachmentsAsSent(attachments, client).then(
      onMarked,
      errorReporter.captureException,
    );
    await Promise.race([marked, waitMs(MARKS_AT_MOST_MS)]);
    const isInFront = rawNavigation.isFocused();
    if (isAsking && !isInFront) tell();
    // The two screens of the delivery, unless the engineer has gone on.
    whenInFront(rawNavigation, () => {
      pop(2);
      if (isAsking && isInFront) askForFeedback();
    });
  };
}

/**
 * Tells the gateway that these documents have gone, all at once and each for itself. The lists that show
 * them are fetched again once for all. Where no answer comes it tells again when the connection is back:
 * nothing else would ever make them read "Sent".
 */
async function markAttachmentsAsSent(attachments: AttachmentsPdfInput[], client: DataClient) {
  const marks = await Promise.allSettled(
    attachments.map(({ type, attachmentId: id }) =>
      client.mutate({ mutation: documentKinds[type].markAsSent.document, variables: { id } }),
    ),
  );
  const stale = new Set(attachments.flatMap(({ type }) => documentKinds[type].stale));
  refetchActive(client, [...stale]).catch(errorReporter.captureException);

  const failures = marks.flatMap((mark, index) =>
    mark.status === 'rejected' && !(mark.reason instanceof ReplacedError)
      ? { attachment: attachments[index], reason: mark.reason as ErrorLike }
      : [],
  );
  if (failures.length === 0) return;
  const error = new Error('Failed to mark some attachments as sent');
  if (!failures.every(({ reason }) => isUnanswered(reason))) throw error;

  errorReporter.captureException(error);
  await nextReconnect();
  if (client.isStopped) throw error;
  await markAttachmentsAsSent(
    failures.map(({ attachment }) => attachment),
    client,
  );
}
