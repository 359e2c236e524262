import { differenceInHours } from 'date-fns/differenceInHours';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import { keptPictures } from '@/device/keptPictures';
import { randomUUID } from '@/device/randomUUID';
import { storage } from '@/device/storage';
import type { DraftStore } from '../drafts/draft';
import { findDraft } from '../drafts/drawer';
import { parseISO } from '../time/dates';

/** The form whose content a write sends. */
export type SentForm = Pick<DraftStore, 'getState' | 'loseAnswer' | 'becomeStored'>;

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
  /** What it has made, once that was found and told. */
  found?: unknown;
};

const START = 'unanswered/';
const list = new Map<string, Unanswered>();
let owner = '';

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

/** It is of use for as long as its form is, else while somebody may do the same again. */
const isOver = ({ at, form }: Unanswered) =>
  differenceInHours(now(), parseISO(at)) >= 1 && !(form && findDraft(form.id));

function keep(sent: Unanswered) {
  list.set(sent.id, sent);
  if (!sent.known) return;
  storage.write(START + sent.id, keptPictures.toText(sent)).catch(errorReporter.captureException);
}

function drop({ id }: Unanswered) {
  list.delete(id);
  storage.remove(START + id).catch(errorReporter.captureException);
}

/** All that was sent and has no answer yet: one list, on the phone. */
export const unanswered = {
  /** Takes out what the phone has kept since the app last ended. By then the drawer of drafts is open. */
  async open() {
    const texts = await storage.readAll(START);
    for (const sent of texts.map(keptPictures.fromText)) list.set(sent.id, sent);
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
    runs.set(added, run);
    keep(added);
    return added;
  },
  change(sent: Unanswered, changes: Partial<Unanswered>) {
    keep(Object.assign(sent, changes));
  },
  drop,
  /** "Logout" leaves nothing behind, nor does a staff member who acted as an engineer. */
  dropOf(userId?: string) {
    for (const sent of list.values()) if (!userId || sent.owner === userId) drop(sent);
  },

  getRun: (sent: Unanswered): Run =>
    runs.get(sent) ?? {
      before: {
        at: parseISO(sent.at),
        knew: ({ __typename, id }) => Boolean(sent.known?.includes(`${__typename}:${id}`)),
      },
    },
  async awaitAnswer<Data>(sent: Unanswered, answer: Promise<Data>) {
    const run = runs.get(sent)!;
    run.answer = answer;
    try {
      return await answer;
    } finally {
      run.answer = undefined;
    }
  },

  /** Who looks for what was made has a reason to do so now: a form opens that could make it again. */
  look: () => lookouts.forEach((look) => look()),
  onLook(look: () => void) {
    lookouts.add(look);
    return () => void lookouts.delete(look);
  },
};
