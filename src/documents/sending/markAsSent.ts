import type { ApolloClient } from '@apollo/client';
import type { AttachmentsPdfInput } from '@/api/types';
import { refetchActive } from '@/core/data/cache';
import { ReplacedError } from '@/core/data/retry';
import { errorReporter } from '@/device/errorReporter';
import { documentKinds } from '../kinds';

/**
 * Tells the gateway that these documents have gone, all at once and each for itself. The lists that show
 * them are fetched again once for all.
 */
export async function markAttachmentsAsSent(
  attachments: AttachmentsPdfInput[],
  client: ApolloClient,
) {
  const marks = await Promise.allSettled(
    attachments.map(({ type, attachmentId: id }) =>
      client.mutate({ mutation: documentKinds[type].markAsSent.document, variables: { id } }),
    ),
  );
  const stale = new Set(attachments.flatMap(({ type }) => documentKinds[type].stale));
  refetchActive(client, [...stale]).catch(errorReporter.captureException);

  const hasFailed = marks.some(
    (mark) => mark.status === 'rejected' && !(mark.reason instanceof ReplacedError),
  );
  if (hasFailed) throw new Error('Failed to mark some attachments as sent');
}
