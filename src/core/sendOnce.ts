import { now } from '@/device/clock';
import { gatewayErrors } from './data/gatewayErrors';

/** Looks for what a write has made since then. Rejects while the line is down. */
export type FindMade<Data> = (since: Date) => Promise<Data | undefined>;

/**
 * For writes that make something new. When an answer got lost the write may have worked all the same:
 * it is looked for at once, and again before the same is sent anew, so that nothing is made twice.
 */
export function createSendOnce() {
  const unanswered = new Map<string, Date>();

  return async <Data>(key: string, send: () => Promise<Data>, findMade: FindMade<Data>) => {
    const since = unanswered.get(key) ?? now();
    let data = unanswered.has(key) ? await findMade(since) : undefined;
    try {
      data ??= await send();
    } catch (error) {
      // A refusal is an answer too.
      const isAnswered = gatewayErrors(error).length > 0;
      if (!isAnswered) {
        unanswered.set(key, since);
        data = await findMade(since).catch(() => undefined);
      }
      if (!data) throw error;
    }
    unanswered.delete(key);
    return data;
  };
}
