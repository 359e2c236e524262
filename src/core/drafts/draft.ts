import { now } from '@/device/clock';
import { randomUUID } from '@/device/randomUUID';
import { isSame } from './rebase';

/** What was typed into a form and isn't saved yet. */
export type Kept<Values = any> = {
  id: string;
  /** Whose form, and for what: a stored thing, or something new for somebody. */
  form: string;
  begunAt: string;
  /** What is stored of it, as far as the form knows. */
  from: Values;
  /** What the app has put in by itself: leaving the form doesn't lose it. */
  filled?: Partial<Values>;
  values: Values;
  /** It was begun on an earlier form: this one says so. */
  isBack?: boolean;
};

type Answer<Saved> = Promise<Saved | undefined> | undefined;

/** What an editor's frame asks of a draft. */
export type Draft = {
  /** Whether leaving would lose something. */
  isChanged(): boolean;
  /** It is given up, or of no more use. */
  discard(): void;
  /**
   * What was typed counts as saved once there is an answer, whether or not the form is still open. Without
   * one it stays as it is. What is found out on the way goes through `put`.
   */
  save<Saved>(send: (put: (changes: object) => void) => Answer<Saved>): Answer<Saved>;
  /** Since when there has been something unsaved in it, if that was begun on an earlier form. */
  backSince?: string;
};

export type DraftStore<Values extends object = any> = ReturnType<typeof createDraft<Values>>;

/** The values of a form. They outlive it: its save may end later, or never. */
export function createDraft<Values extends object>(
  opened: Pick<Kept<Values>, 'from' | 'values'> & Partial<Kept<Values>>,
  /** Hears of every change. */
  onChange?: (draft: DraftStore<Values>) => unknown,
) {
  let state: Kept<Values> = { id: randomUUID(), form: '', begunAt: '', ...opened };
  let saves = 0;
  const listeners = new Set<() => void>();

  /** What the form shows before anything is typed. */
  const getUntouched = (): Values => ({ ...state.from, ...state.filled });
  const isChanged = () => !isSame(state.values, getUntouched());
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
    isChanged,
    isSaving: () => saves > 0,
    update,
    change,
    getUntouched,
    fillIn: (patch: Partial<Values>) =>
      update({ filled: { ...state.filled, ...patch }, values: { ...state.values, ...patch } }),
    discard: () => update({ values: getUntouched(), isBack: false }),

    async save<Saved>(send: (put: (changes: object) => void) => Answer<Saved>) {
      let sent = state.values;
      saves += 1;
      try {
        const saved = await send((changes) => {
          sent = { ...sent, ...changes };
          change(changes);
        });
        // On the same form, opened again, more may have been typed since.
        if (saved !== undefined) update({ from: sent, filled: undefined, isBack: false });
        return saved;
      } finally {
        saves -= 1;
      }
    },
  };
  return store;
}
