import { differenceInHours } from 'date-fns/differenceInHours';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import { keptPictures } from '@/device/keptPictures';
import { randomUUID } from '@/device/randomUUID';
import { storage } from '@/device/storage';
import { parseISO } from '../time/dates';
import type { DraftStore } from './draft';
import { findDraft } from './drawer';

/** The form whose content a write sends. */
export type SentForm = Pick<
  DraftStore,
  'getState' | 'getSent' | 'isTried' | 'isSavedAnew' | 'loseAnswer' | 'becomeStored'
>;

/** The moment before a write, and what the app knew then: what is found afterwards may be older. */
export type Before = { at: Date; knew(thing: { __typename: string; id: string }): boolean };

/** A write that is on its way, or whose answer got lost: it may have worked all the same. */
export type Unanswered = {
  id: string;
  /** Who has sent it. */
  owner: string;
  /** The mutation's name. */
  name: string;
  variables: any;
  at: string;
  /** For something new: what the app knew of the kind. The phone keeps only such writes: others can be repeated. */
  known?: string[];
  /** The form that it came from, as it was then. */
  form?: { id: string; values: object };
  /** What it has made, once the engineer knows. */
  found?: unknown;
  madeId?: string;
  /** It was looked for when it should have arrived, and isn't there. */
  isMissing?: boolean;
};

const START = 'unanswered/';
const MADE = 'madeLately';
const list = new Map<string, Unanswered>();
let owner = '';
/** What this phone is known to have made today: no save without an answer has made that. */
let madeLately: { key: string; at: string }[] = [];

/** What only this run of the app knows of one. */
type Run = {
  before: Before;
  /** Any object that only the screen has that has sent it. */
  sender?: object;
  form?: SentForm;
  /** While it is on its way. */
  answer?: Promise<unknown>;
};
const runs = new WeakMap<Unanswered, Run>();

const lookouts = new Set<() => void>();

const isOlder = ({ at }: { at: string }, hours: number) =>
  differenceInHours(now(), parseISO(at)) >= hours;

/** Once it is known what became of it, it is of use while its form is there or somebody may do the same again. */
const isOver = (sent: Unanswered) =>
  isOlder(sent, 1) &&
  (!sent.known || Boolean(sent.found) || Boolean(sent.isMissing)) &&
  !(sent.form && findDraft(sent.form.id));

const toBefore = ({ at, known }: Pick<Unanswered, 'at' | 'known'>): Before => ({
  at: parseISO(at),
  knew({ __typename, id }) {
    const key = `${__typename}:${id}`;
    return Boolean(known?.includes(key)) || madeLately.some((made) => made.key === key);
  },
});

function keep(sent: Unanswered) {
  list.set(sent.id, sent);
  if (!sent.known) return;
  storage.write(START + sent.id, keptPictures.toText(sent)).catch(errorReporter.captureException);
}

function drop({ id, known }: Unanswered) {
  list.delete(id);
  if (known) storage.remove(START + id).catch(errorReporter.captureException);
}

/** All that was sent and has no answer yet: one list, on the phone. */
export const unanswered = {
  /** Takes out what the phone has kept since the app last ended. By then the drawer of drafts is open. */
  async open() {
    const texts = await storage.readAll(START);
    for (const sent of texts.map(keptPictures.fromText)) list.set(sent.id, sent);
    madeLately = JSON.parse((await storage.read(MADE)) ?? '[]');
  },
  /** A session may end without a "Logout", and another user may begin one. */
  belongTo(userId = '') {
    owner = userId;
  },
  /** Of one mutation or of all; the oldest comes first. */
  find(name?: string) {
    for (const sent of list.values()) if (isOver(sent)) drop(sent);
    return [...list.values()]
      .filter((sent) => sent.owner === owner && (!name || sent.name === name))
      .sort((one, other) => one.at.localeCompare(other.at));
  },
  has: ({ id }: Unanswered) => list.has(id),
  add(sent: Pick<Unanswered, 'name' | 'variables' | 'known' | 'form'>, run: Run) {
    const added = { ...sent, id: randomUUID(), owner, at: run.before.at.toISOString() };
    runs.set(added, sent.known ? { ...run, before: toBefore(added) } : run);
    keep(added);
    return added;
  },
  /** From now on, for an hour, the same isn't made again without a question. */
  noteFound(sent: Unanswered, found: unknown, madeId: string) {
    keep(Object.assign(sent, { found, madeId, form: undefined, at: now().toISOString() }));
  },
  /** Looked for in vain. That counts after a minute: until then it may still arrive. */
  noteMissing(sent: Unanswered) {
    if (differenceInMinutes(now(), parseISO(sent.at)) >= 1)
      keep(Object.assign(sent, { isMissing: true }));
  },
  noteMade(typename: string, id: string) {
    const made = { key: `${typename}:${id}`, at: now().toISOString() };
    madeLately = [...madeLately.filter((each) => !isOlder(each, 24)), made];
    storage.write(MADE, JSON.stringify(madeLately)).catch(errorReporter.captureException);
  },
  drop,
  /** "Logout" leaves nothing behind, nor does a staff member who acted as an engineer. */
  dropOf(userId: string) {
    for (const sent of list.values()) if (sent.owner === userId) drop(sent);
    madeLately = [];
    storage.remove(MADE).catch(errorReporter.captureException);
  },
  /** What was deleted can be made again. */
  dropMade(id: string) {
    for (const sent of list.values()) if (sent.madeId === id) drop(sent);
  },

  getRun: (sent: Unanswered): Run => runs.get(sent) ?? { before: toBefore(sent) },
  async awaitAnswer<Data>(sent: Unanswered, answer: Promise<Data>) {
    const run = runs.get(sent)!;
    run.answer = answer;
    try {
      return await answer;
    } finally {
      run.answer = undefined;
    }
  },

  /** Has what was made looked for soon: an answer got lost, or a form opens that could make it again. */
  look: () => lookouts.forEach((look) => look()),
  onLook(look: () => void) {
    lookouts.add(look);
    return () => void lookouts.delete(look);
  },
};
