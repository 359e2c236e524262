import type { ErrorLike } from '@apollo/client';
import type { AttachmentsPdfInput } from '@/api/types';
import { refetchActive } from '@/core/data/cache';
import type { DataClient } from '@/core/data/client';
import { ReplacedError } from '@/core/data/retry';
import { nextReconnect } from '@/core/data/useReconnect';
import { isUnanswered } from '@/core/writes/sendOnce';
import { errorReporter } from '@/device/errorReporter';
import { documentKinds } from '../kinds';

/**
 * Tells the gateway that these documents have gone, all at once and each for itself. The lists that show
 * them are fetched again once for all. Where no answer comes it tells again when the line is back:
 * nothing else would ever make them read "Sent".
 */
export async function markAttachmentsAsSent(
  attachments: AttachmentsPdfInput[],
  client: DataClient,
) {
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
