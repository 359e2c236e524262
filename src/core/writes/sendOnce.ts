import type { ApolloClient, ErrorLike } from '@apollo/client';
import { ask } from '@/device/ask';
import { now } from '@/device/clock';
import { gatewayErrors, hasStatus, isUnanswered } from '../data/gatewayErrors';
import { noteWritten } from '../data/lateAnswers';
import type { DraftStore } from '../drafts/draft';
import { findDraft } from '../drafts/drawer';
import { unanswered, type Before, type SentForm, type Unanswered } from '../drafts/unanswered';
import { inTime } from './inTime';
import { inTurn } from './turns';

export function takeStock({ cache }: Pick<ApolloClient, 'cache'>) {
  const known = cache.extract() as object;
  return {
    at: now(),
    knew: (thing: { __typename: string; id: string }) => (cache.identify(thing) ?? '') in known,
    listKnown: (typename: string) =>
      Object.keys(known).filter((key) => key.startsWith(`${typename}:`)),
  };
}

/** How to recognise what a save has made among all that there is of its kind. */
export type Kind<Data = any, Variables = any> = {
  typename: string;
  /** Whether both would make the same, though each has a number and a moment of its own. */
  isAlike(one: Variables, other: Variables): boolean;
  idOf(data: Data): string;
  /** The fields of its form that may be stored otherwise than they were sent. */
  toForm?(data: Data): object | undefined;
  /** As in "Saved already as #22". */
  nameOf?(data: Data): string | undefined;
  /** Whether a form that was changed since is still of the same thing. */
  isSameForm?(form: any, sent: any): boolean;
};

type Save<Data, Variables> = {
  /** The mutation's. */
  name: string;
  variables: Variables;
  before: ReturnType<typeof takeStock>;
  /** In whose line it waits for its turn, if in any. */
  thing: string | null;
  send(): Promise<Data>;
  /** Looks for what a save has made or set. Rejects while there is no connection. */
  findMade(variables: Variables, before: Before, client: ApolloClient): Promise<Data | undefined>;
  /** Only for what makes something. */
  kind?: Kind<Data, Variables>;
  form?: SentForm;
  /** Any object that only the calling screen has. */
  sender?: object;
  /** Sets what was chosen since, on top of what an earlier save of the same sender has set. */
  change?(made: Data): Promise<Data>;
};

export type Outcome<Data> = {
  /** Nothing, when the engineer didn't want to save after all. */
  data?: Data;
  /** It was made earlier, and the engineer knows. */
  isKnown?: boolean;
};

/** The save that began last, while it is on its way. */
let newest: { key: string; client: ApolloClient; answer: Promise<Outcome<any>> } | undefined;

/**
 * When an answer gets lost the write may have worked all the same: what it made or set is looked for at once,
 * and again before the next save, so that nothing is made twice, not even when the engineer leaves a form
 * that hangs and saves the same on a new one.
 */
export async function sendOnce<Data, Variables>(
  save: Save<Data, Variables>,
  client: ApolloClient,
): Promise<Outcome<Data>> {
  const key = toKey(save);
  // Not after another save: that may have changed what this one sets again. Where the first fails, this
  // one looks for what it made, and else sends its own.
  if (newest?.key === key && newest.client === client)
    return newest.answer.catch(() => sendOnce(save, client));
  const attempt = { key, client, answer: sendUnlessMade(save, client) };
  newest = attempt;
  try {
    return await attempt.answer;
  } finally {
    if (newest === attempt) newest = undefined;
  }
}

const toKey = ({ name, variables }: Pick<Unanswered, 'name' | 'variables'>) =>
  JSON.stringify([name, variables]);

async function sendUnlessMade<Data, Variables>(
  save: Save<Data, Variables>,
  client: ApolloClient,
): Promise<Outcome<Data>> {
  const earlier = await findEarlier(save, client);
  if (earlier) return earlier;

  const { name, variables, before, kind, form, findMade } = save;
  const state = form?.getState();
  const sent = unanswered.add(
    {
      name,
      variables,
      known: kind && before.listKnown(kind.typename),
      form: kind && state && { id: state.id, values: state.values },
    },
    { before, sender: save.sender, form },
  );
  async function sendAndLook() {
    try {
      return await save.send();
    } catch (error) {
      // A deletion that got through has nothing left to delete.
      const isGone = !kind && hasStatus(gatewayErrors(error as ErrorLike), 404);
      if (!isGone && !isUnanswered(error as ErrorLike)) throw error;
      const look = findMade(variables, unanswered.getRun(sent).before, client);
      const made = await inTime(look, before.at).catch(() => undefined);
      if (!made) throw error;
      noteWritten(made);
      return made;
    }
  }
  try {
    const data = await unanswered.awaitAnswer(sent, inTurn(save.thing, sendAndLook));
    unanswered.drop(sent);
    return { data };
  } catch (error) {
    if (isUnanswered(error as ErrorLike)) unanswered.look();
    else unanswered.drop(sent);
    throw error;
  }
}

/** What an earlier save has made or set, if its answer got lost. Rejects while there is no connection. */
async function findEarlier<Data, Variables>(
  save: Save<Data, Variables>,
  client: ApolloClient,
): Promise<Outcome<Data> | undefined> {
  const storedId = save.form?.getState().storedId;
  for (const sent of unanswered.find(save.name)) {
    // Found while this save was being prepared.
    if (storedId && sent.madeId === storedId) return { data: sent.found as Data, isKnown: true };
    const look = () =>
      inTime(save.findMade(sent.variables, unanswered.getRun(sent).before, client));
    const { kind } = save;
    const outcome = await (kind
      ? takeMade({ ...save, kind }, sent, look)
      : takeSet(save, sent, look));
    if (outcome) return outcome;
  }
  return undefined;
}

type Look<Data> = () => Promise<Data | undefined>;

/** A value that an earlier save has set. */
async function takeSet<Data, Variables>(
  save: Save<Data, Variables>,
  sent: Unanswered,
  look: Look<Data>,
): Promise<Outcome<Data> | undefined> {
  const { sender, change } = save;
  const run = unanswered.getRun(sent);
  const isSame = toKey(save) === toKey(sent) || (change && sender === run.sender);
  // A value that is on its way may have been set to another since.
  if (!isSame || run.answer) return undefined;
  const made = await look();
  const data = made && change ? await change(made) : made;
  unanswered.drop(sent);
  return data && { data };
}

/** Something new that an earlier save has made: from this form, or the same from another, which is asked about. */
async function takeMade<Data, Variables>(
  { variables, kind, form }: Save<Data, Variables> & { kind: Kind<Data, Variables> },
  sent: Unanswered,
  look: Look<Data>,
): Promise<Outcome<Data> | undefined> {
  const isOwn = isFrom(form, sent, kind);
  if (!isOwn && !kind.isAlike(variables, sent.variables)) return undefined;
  const { answer } = unanswered.getRun(sent);
  const arrived = sent.found ?? (await answer?.catch(() => undefined)) ?? (await look());
  // Where `lookForMade` was quicker, this look has passed it over as known.
  const made = (arrived ?? sent.found) as Data | undefined;
  // What isn't there may still arrive: then there are two, and the engineer hears of it.
  if (!made) return undefined;
  if (isOwn) {
    unanswered.drop(sent);
    // Unless `lookForMade` was quicker.
    if (!form!.getState().storedId) adopt(form!, sent, made, kind);
    return { data: made };
  }
  keepFound(sent, made, kind);
  const choice = await ask(...toQuestion(kind.nameOf?.(made)));
  if (choice === OPEN) return { data: made, isKnown: true };
  if (choice !== MAKE_ANOTHER) return {};
  unanswered.drop(sent);
  return undefined;
}

/** The form that something was made from is that of a stored thing, wherever it is. */
export function keepFound(sent: Unanswered, made: unknown, kind: Kind) {
  const { form: own } = unanswered.getRun(sent);
  // One that was given up is empty by now: that is no change of what it has made.
  const form = (sent.form && findDraft(sent.form.id)) ?? (own?.isTried() ? own : undefined);
  if (isFrom(form, sent, kind)) adopt(form!, sent, made, kind);
  const id = kind.idOf(made);
  unanswered.noteFound(sent, made, id);
  unanswered.noteMade(kind.typename, id);
}

/** Whether a save came from this form, also before the phone ended the app. */
const isFrom = (
  form: Pick<DraftStore, 'getState'> | undefined,
  sent: Unanswered,
  kind: Kind | undefined,
) => {
  const state = form?.getState();
  return Boolean(
    state &&
    state.id === sent.form?.id &&
    (kind?.isSameForm?.(state.values, sent.form!.values) ?? true),
  );
};

/** What was typed since changes what was made. */
function adopt(
  form: Pick<SentForm, 'becomeStored'>,
  { form: sentForm }: Unanswered,
  made: unknown,
  kind: Kind,
) {
  const { values } = sentForm!;
  form.becomeStored(kind.idOf(made), values, { ...values, ...kind.toForm?.(made) });
}

const [OPEN, MAKE_ANOTHER] = [1, 2];

const toQuestion = (name = ''): Parameters<typeof ask> => [
  `Saved already${name && ` as ${name}`}`,
  'An earlier save got no answer, but it worked. Opening it gives up this one.',
  [{ text: 'Cancel', style: 'cancel' }, { text: 'Open it' }, { text: 'Make another' }],
];
