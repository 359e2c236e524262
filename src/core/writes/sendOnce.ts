import type { ApolloClient, ErrorLike } from '@apollo/client';
import { differenceInHours } from 'date-fns/differenceInHours';
import { now } from '@/device/clock';
import { createErrorClass } from '@/device/errors';
import { gatewayErrors } from '../data/gatewayErrors';
import { waitMs } from '../time/dates';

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
  /** The open form, or whoever else saves. */
  sender: object;
  at: Date;
  send(): Promise<Data>;
  /** Looks for what this save has made. Rejects while there is no connection. */
  findMade(client: ApolloClient): Promise<Data | undefined>;
  /** The same for what was sent from this form before the phone ended the app. */
  findSent?(client: ApolloClient): Promise<Data | undefined>;
  /** For a form that makes one thing: gives it the content of this save. */
  change?(made: Data): Promise<Data>;
};

/** Saves whose answer got lost, with what was found of them since. */
const lost = new Set<Lost & Save<any>>();
type Lost = Pick<Save<any>, 'findMade'> & { made?: unknown };

/** For a "Logout": each holds all that the app knew of its user. */
export const forgetLost = () => lost.clear();

/** The save that began last, while it is on its way. */
let newest: { key: string; client: ApolloClient; answer: Promise<any> } | undefined;

/**
 * For writes that make something new. When an answer got lost the write may have worked all the same:
 * what it made is looked for at once, and again before the next save, so that nothing is made twice.
 * Nor is it when the engineer leaves a form that hangs and saves the same on a new one.
 */
export async function sendOnce<Data>(save: Save<Data>, client: ApolloClient): Promise<Data> {
  // Not after another save: that may have changed what this one sets again. Where the first fails, this
  // one looks for what it made, and else sends its own.
  if (newest?.key === save.key && newest.client === client)
    return newest.answer.catch(() => sendOnce(save, client));
  const attempt = { key: save.key, client, answer: sendUnlessMade(save, client) };
  newest = attempt;
  try {
    return await attempt.answer;
  } finally {
    if (newest === attempt) newest = undefined;
  }
}

async function sendUnlessMade<Data>(save: Save<Data>, client: ApolloClient): Promise<Data> {
  const { send, findMade, findSent, change } = save;
  const startedAt = now();
  const known = [...lost].find((other) => isSameAttempt(other, save));
  const earlier: Lost | undefined = known ?? (findSent && { findMade: findSent });
  if (earlier) {
    // Its own client may have ended with a sign-out, and would never answer.
    earlier.made ??= await inTime(earlier.findMade(client));
    const made = earlier.made as Data | undefined;
    const data = made && change ? await change(made) : made;
    if (known) lost.delete(known);
    if (data) return data;
  }
  try {
    return await send();
  } catch (error) {
    if (!isUnanswered(error as ErrorLike)) throw error;
    lost.add(save);
    const made = await inTime(findMade(client), startedAt).catch(() => undefined);
    if (!made) throw error;
    lost.delete(save);
    return made;
  }
}

const SAVE_AT_MOST_MS = 20_000;
const LOOK_AT_LEAST_MS = 3000;

/**
 * On a connection that hangs, a search with all its attempts takes over a minute. It gets what the save
 * that started then has left of its time; the next save looks again.
 */
export const inTime = <Data>(search: Promise<Data>, startedAt = now()) => {
  const spent = now().getTime() - startedAt.getTime();
  return Promise.race([
    search,
    waitMs(Math.max(SAVE_AT_MOST_MS - spent, LOOK_AT_LEAST_MS)).then((): never => {
      throw new Error('No answer in time');
    }),
  ]);
};

/**
 * A form may have been changed since. Many leave it after a failure and try again on a new one;
 * who asks for the same hours later wants it once more.
 */
const isSameAttempt = (earlier: Save<any>, { key, sender, at, change }: Save<any>) =>
  (change && earlier.sender === sender) ||
  (earlier.key === key && differenceInHours(at, earlier.at) < 1);
