import { now } from '@/device/clock';
import { randomUUID } from '@/device/randomUUID';
import { isSame, rebase } from './rebase';

/** What a form showed, and what the engineer made of it. */
export type Kept<Values = any> = {
  id: string;
  /** Whose it is. */
  owner: string;
  /** For which paper, job or customer: "invoices/17", "invoices/new". */
  name: string;
  begunAt: string;
  /** What is stored of it, as far as the form knows. */
  from: Values;
  /** What the app has put in by itself: it is saved with the rest, but nobody is asked before it is lost. */
  filled?: Partial<Values>;
  values: Values;
  /** What this form of something new has made: from then on it changes that. */
  storedId?: string;
  /** How it was sent without an answer: each may be stored by now. It stays when the form closes. */
  tried?: Values[];
  /** Fields that somebody else has changed as well. Nothing is written in their place unless the engineer agrees. */
  clashes?: string[];
  /** What tells whether a save got through, where the gateway writes otherwise than was typed. No phone keeps it. */
  toComparable?(values: any): unknown;
};

type Answer<Saved> = Promise<Saved | undefined> | undefined;

/** What an editor's frame asks of a draft. */
export type Draft = {
  /** Whether leaving would lose something. */
  isChanged(): boolean;
  /** All of it is on its way already: leaving loses nothing. */
  isBeingSaved?(): boolean;
  /** It is given up, or of no more use. */
  discard(): void;
  /** The form closes, and nobody would miss what still differs. A save on its way, or without an answer, stays. */
  close?(): void;
  /**
   * What was typed counts as saved once there is an answer, whether or not the form is still open. Without
   * one it stays as it is. What is found out on the way goes through `put`.
   */
  save<Saved>(send: (put: (changes: object) => void) => Answer<Saved>): Answer<Saved>;
  /** Since when there has been something unsaved in it, if that was begun on an earlier form. */
  backSince?: string;
  /** On the form of something new: what was begun on earlier ones, until something is typed here. */
  unfinished?: Kept[];
  /** Goes on with one of those. */
  resume?(earlier: Kept): void;
};

export type DraftStore<Values extends object = any> = ReturnType<typeof createDraft<Values>>;

/** The values of a form. They outlive it: its save may end later, or never. */
export function createDraft<Values extends object>(
  opened: Pick<Kept<Values>, 'from' | 'values'> & Partial<Kept<Values>>,
  /** Hears of every change. */
  onChange?: (draft: DraftStore<Values>) => unknown,
) {
  let state: Kept<Values> = { id: randomUUID(), owner: '', name: '', begunAt: '', ...opened };
  /** What the saves on their way have sent. */
  const sent = new Set<{ values: Values }>();
  const listeners = new Set<() => void>();

  /** What the form shows before anything is typed. */
  const getUntouched = (): Values => ({ ...state.from, ...state.filled });
  const getLastSent = () => [...sent].at(-1)?.values;
  const isTried = () => Boolean(state.tried?.length);
  /** Also what is on its way: it has no answer so far. */
  const getTried = () => [...(state.tried ?? []), ...Array.from(sent, ({ values }) => values)];
  /** Nobody knows whether an earlier try has changed what is stored. */
  const isDoubtful = () => Boolean(state.tried?.some((values) => !isSame(values, state.values)));
  const isChanged = () => !isSame(state.values, getUntouched()) || isDoubtful();
  function update(changes: Partial<Kept<Values>>) {
    const begunAt = isChanged() ? state.begunAt : now().toISOString();
    state = { ...state, begunAt, ...changes };
    onChange?.(store);
    listeners.forEach((listener) => listener());
  }
  const change = (patch: Partial<Values>) => update({ values: { ...state.values, ...patch } });

  const store = {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Whether a form shows it. */
    isOpen: () => listeners.size > 0,
    isChanged,
    isTried,
    isSaving: () => sent.size > 0,
    isBeingSaved: () => sent.size > 0 && isSame(state.values, getLastSent()),
    isSavedAnew: () => sent.size > 1,
    /** What is being saved: on the same form, opened again, more may have been typed since. The oldest save goes first. */
    getSent: () => ([...sent][0] ?? state).values,
    /** For the phone, which may end the app before there is an answer. */
    toKept: (): Kept<Values> => ({ ...state, tried: getTried() }),
    /** What has got through of all that was sent without an answer: nothing of it is missing in what is stored. */
    findStored(stored: Values): Values | undefined {
      const untouched = getUntouched();
      const { toComparable = (values: Values): unknown => values } = state;
      const through = getTried().filter((values) =>
        isSame(toComparable(rebase(values, untouched, stored)), toComparable(stored)),
      );
      // What a later try had set back may be there by an earlier one.
      return through.length
        ? through.reduce((all, values) => rebase(values, untouched, all), untouched)
        : undefined;
    },
    /** No answer has come to a save of these values. */
    loseAnswer: (values = state.values) => update({ tried: [...(state.tried ?? []), values] }),
    update,
    change,
    getUntouched,
    fillIn: (patch: Partial<Values>) =>
      update({ filled: { ...state.filled, ...patch }, values: { ...state.values, ...patch } }),
    /** Also what the app has put in: on a form that starts anew it does so again, with today's date. */
    discard: () =>
      update({
        // What is on its way is saved all the same: without it the form would undo that.
        values: getLastSent() ?? state.from,
        filled: undefined,
        tried: undefined,
        clashes: undefined,
      }),
    close() {
      if (isChanged() && !isTried() && sent.size === 0) store.discard();
    },
    /**
     * Something new was made although the answer got lost: from then on the form changes it. `before` is what was on
     * the form, `stored` what is known to have come of that.
     */
    becomeStored(storedId: string, before: Values, stored: Values) {
      const name = state.name.replace(/new$/, storedId);
      for (const save of sent) save.values = rebase(save.values, before, stored);
      const values = rebase(state.values, before, stored);
      update({ name, storedId, from: stored, values, filled: undefined, tried: undefined });
    },

    /** What it had made is gone: all that is on the form is new again. */
    becomeNew: () =>
      update({
        name: state.name.replace(/[^/]+$/, 'new'),
        storedId: undefined,
        from: {} as Values,
        // A new date hides "Start anew": nothing is left to go back to.
        begunAt: now().toISOString(),
        clashes: undefined,
      }),

    /**
     * Puts the engineer's changes on top of what is stored by now. Returns the fields that both have changed,
     * also those that were found as the form opened.
     */
    putOn(stored: Values) {
      const clashes = new Set(state.clashes);
      const after = { ...stored, ...state.filled };
      const own = store.findStored(after);
      const before = own ?? getUntouched();
      for (const save of sent) save.values = rebase(save.values, before, after);
      const values = rebase(state.values, before, after, (path) => clashes.add(toFieldName(path)));
      for (const name of clashes)
        if (name in after && isSame(values[name as keyof Values], after[name as keyof Values]))
          clashes.delete(name);
      const tried = own && isSame(values, after) ? undefined : state.tried;
      update({ from: stored, values, tried, clashes: [...clashes] });
      return [...clashes];
    },

    async save<Saved>(send: (put: (changes: object) => void) => Answer<Saved>) {
      const typed = state.values;
      const own = { values: typed };
      sent.add(own);
      // Who shows what is unsaved hears that it is on its way.
      update({});
      try {
        // On the same form, opened again, more may have been typed since: that stays, here and after the answer.
        const saved = await send((changes) => {
          // So does what somebody else has changed: the save before this one may have brought that in.
          const before = own.values;
          own.values = rebase({ ...typed, ...changes }, typed, before);
          update({ values: rebase(state.values, before, own.values) });
        });
        if (saved !== undefined)
          update({
            from: own.values,
            filled: undefined,
            tried: undefined,
            clashes: undefined,
          });
        return saved;
      } finally {
        sent.delete(own);
        // After a failure it is unfinished again.
        update({});
      }
    },
  };
  return store;
}

/** Of a report it is the section that says most, of a contact the field. */
const toFieldName = (path: readonly string[]) =>
  path.find((each) => !['report', 'sections', 'contact'].includes(each)) ?? '';
