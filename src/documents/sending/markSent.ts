import type { DataClient } from '@/core/data/client';
import { gatewayErrors, hasStatus } from '@/core/data/gatewayErrors';
import { refetchActive } from '@/core/data/refetch';
import { onReconnect } from '@/core/data/useReconnect';
import { errorReporter } from '@/device/errorReporter';
import { documentKinds } from '../kinds';
import { deliveriesOf } from './deliveries';

/**
 * Tells the gateway which documents have gone, all at once and each for itself. The lists that show them are
 * fetched again once for all. What fails is told again later: nothing else would ever make it read "Sent". Only
 * what was deleted meanwhile needs no mark.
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
  const isDone = (mark: PromiseSettledResult<unknown>) =>
    mark.status === 'fulfilled' || hasStatus(gatewayErrors(mark.reason), 404);
  const done = files.filter((_, index) => isDone(marks[index]));
  await deliveries.marked(done);

  const stale = new Set(files.flatMap(({ type }) => documentKinds[type].stale));
  refetchActive(client, [...stale]).catch(errorReporter.captureException);
  if (done.length < files.length) throw new Error('Failed to mark some attachments as sent');
}

/** At the start of the app and whenever the connection is back. Returns what ends it. */
export function keepMarkingSent(client: DataClient, owner: string) {
  const mark = () => void markSent(client, owner).catch(errorReporter.captureException);
  mark();
  return onReconnect(mark);
}
