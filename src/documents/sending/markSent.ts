import type { DataClient } from '@/core/data/client';
import { refetchActive } from '@/core/data/refetch';
import { onReconnect } from '@/core/data/useReconnect';
import { errorReporter } from '@/device/errorReporter';
import { documentKinds } from '../kinds';
import { deliveriesOf } from './deliveries';

/**
 * Tells the gateway which documents have gone, all at once and each for itself. The lists that show them are
 * fetched again once for all. What fails is told again later: nothing else would ever make it read "Sent".
 */
export async function markSent(client: DataClient, owner: string) {
  const deliveries = deliveriesOf(owner);
  const files = await deliveries.findGone();
  if (files.length === 0) return;
  const marks = await Promise.allSettled(
    files.map(({ type, attachmentId: id }) =>
      client.mutate({ mutation: documentKinds[type].markAsSent.document, variables: { id } }),
    ),
  );
  // A logout has dropped them.
  if (client.isStopped) return;
  const marked = files.filter((_, index) => marks[index].status === 'fulfilled');
  await deliveries.marked(marked);

  const stale = new Set(files.flatMap(({ type }) => documentKinds[type].stale));
  refetchActive(client, [...stale]).catch(errorReporter.captureException);
  if (marked.length < files.length) throw new Error('Failed to mark some attachments as sent');
}

/** At the start of the app and whenever the connection is back. Returns what ends it. */
export function keepMarkingSent(client: DataClient, owner: string) {
  const mark = () => void markSent(client, owner).catch(errorReporter.captureException);
  mark();
  return onReconnect(mark);
}
