import type { ApolloClient, ErrorLike } from '@apollo/client';
import { now } from '@/device/clock';
import { gatewayErrors } from './data/gatewayErrors';
import { createErrorClass } from './errors';

/** The gateway said yes, but to nothing. */
export const EmptyAnswerError = createErrorClass('EmptyAnswerError');

/** Nobody knows yet whether the write worked: its answer got lost. A refusal is an answer, too. */
export const isUnanswered = (error: ErrorLike) =>
  gatewayErrors(error).length === 0 && !(error instanceof EmptyAnswerError);

/** The moment before a write, and what the app knew then: what is found afterwards may be older. */
export type Before = { at: Date; knew(thing: { __typename: string; id: string }): boolean };

export function takeStock({ cache }: Pick<ApolloClient, 'cache'>): Before {
  const known = cache.extract() as object;
  return { at: now(), knew: (thing) => (cache.identify(thing) ?? '') in known };
}

type Save<Data> = {
  /** Equal for equal content. */
  key: string;
  before: Before;
  send(): Promise<Data>;
  /** Looks for what this save has made since then. Rejects while the line is down. */
  findMade(before: Before): Promise<Data | undefined>;
  /** For a form: gives what an earlier save of it has made the content of this one. */
  change?(made: Data): Promise<Data>;
};

/** For the whole app: after a failure many leave the screen and try again on a new one. */
const unanswered = new Map<string, Before>();

/**
 * For writes that make something new. When an answer got lost the write may have worked all the same:
 * it is looked for at once, and again before the next save, so that nothing is made twice.
 */
export function createSendOnce<Data>() {
  let lost: Save<Data> | undefined;
  let made: Data | undefined;

  return async (save: Save<Data>) => {
    if (save.change && lost && lost.key !== save.key) {
      made = await settle(lost);
      lost = undefined;
    }
    if (save.change && made) return save.change(made);
    try {
      return (await settle(save)) ?? (await send(save));
    } catch (error) {
      if (isUnanswered(error as ErrorLike)) lost ??= save;
      throw error;
    }
  };
}

/** What an unanswered save has made after all. Whoever asks goes on from there. */
async function settle<Data>({ key, findMade }: Save<Data>) {
  const before = unanswered.get(key);
  const made = before && (await findMade(before));
  unanswered.delete(key);
  return made;
}

async function send<Data>({ key, before, send, findMade }: Save<Data>) {
  try {
    return await send();
  } catch (error) {
    if (!isUnanswered(error as ErrorLike)) throw error;
    const made = await findMade(before).catch(() => undefined);
    if (made) return made;
    unanswered.set(key, before);
    throw error;
  }
}
