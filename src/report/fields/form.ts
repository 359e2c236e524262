import { equal } from '@wry/equality';
import { createDraft, type DraftStore } from '@/core/drafts/draft';
import type { Formula } from '../sheet/definition';
import { createFormRules } from './formRules';
import type { ValueRules } from './valueRules';

export type FormValues = Record<string, unknown>;

/** Never changed in place: every change makes a new one. */
export type FormState = {
  /** Of the fields on the form; one without an answer has its name here, too. */
  values: FormValues;
  /** By the name of the field; in a list, by row and part: "labour[1].hours". */
  errors: Record<string, string>;
  /** Since the first attempt to save. */
  wasChecked: boolean;
};

export type FieldRules = ValueRules & {
  /** For what the other rules can't say. It may look at the other values. */
  check?(value: unknown, values: FormValues): string | undefined;
  /** For a list: what is wrong with a row, by its parts. */
  checkRow?(row: any): Record<string, string | undefined>;
  /** The value follows from others, whenever they change. */
  formula?: Formula;
};

export type Form = ReturnType<typeof createFormOver>;

/** The field that an error belongs to. */
export const getFieldName = (errorName: string) => errorName.split('[')[0];

export const createForm = (from: FormValues = {}) =>
  createFormOver(createDraft<FormValues>({ from, values: from }));

/**
 * What a form holds while it is open. Its fields come and go with the answers: one that leaves takes
 * its value along, and starts anew if it comes back. What is typed goes into the draft.
 */
export function createFormOver(
  draft: DraftStore<FormValues>,
  /** Of a stored thing; something new is known by its draft alone. */
  name?: string,
) {
  let initial = draft.getState().values;
  const rules = createFormRules();
  const listeners = new Set<() => void>();
  let state: FormState = { values: {}, errors: {}, wasChecked: false };

  function update(changes: Partial<FormState>) {
    state = { ...state, ...changes };
    listeners.forEach((listener) => listener());
  }

  function change(changes: FormValues) {
    const values = { ...state.values, ...changes };
    const changed = new Set(Object.keys(changes));
    rules.followFormulas(changed, values);
    draft.change(Object.fromEntries([...changed].map((name) => [name, values[name]])));
    // What was wrong between two fields may be mended at either.
    for (const name in state.errors) if (rules.get(name).check) changed.add(name);
    const errors = withoutErrors(changed, state.errors);
    update({ values, errors: { ...errors, ...rules.findErrors(changed, values) } });
  }

  /** The draft has changed in another way than by these fields. */
  function reload() {
    initial = draft.getState().values;
    const names = Object.keys(state.values);
    const values = Object.fromEntries(names.map((name) => [name, initial[name]]));
    update({ values, errors: {} });
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Also before the field has registered, as it is first drawn. */
    getValue: (name: string) => (name in state.values ? state.values[name] : initial[name]),

    /** Names one of its fields among those of all forms, also after a restart. */
    toPlace: (field: string) => `${name ?? draft.getState().id}/${field}`,

    /** The names of all that has been on the form, also of what has left it. */
    getAsked: rules.getNames,

    /** Puts a field on the form; returns what takes it off. */
    register(name: string, own?: FieldRules) {
      const isNew = !rules.isOnForm(name);
      const leave = rules.add(name, own);
      if (isNew) update({ values: { ...state.values, [name]: initial[name] } });
      // What comes back to the form does so in the draft, too: the next form opens with that.
      if (isNew && draft.getState().values[name] !== initial[name])
        draft.change({ [name]: initial[name] });

      return () => {
        leave();
        if (rules.isOnForm(name)) return;
        const { [name]: _, ...values } = state.values;
        update({ values, errors: withoutErrors(new Set([name]), state.errors) });
      };
    },
    setValue: (name: string, value: unknown) => change({ [name]: value }),
    /** Several values at once: a choice may clear what depends on it. */
    change,
    /** A value that the app knows by itself. Leaving the form doesn't lose it. */
    fillIn(name: string, value: unknown) {
      draft.fillIn({ [name]: value });
      change({ [name]: value });
    },
    /** What it finds out about something that is on the form, and maybe was before. */
    amend<Value>(name: string, edit: (value: Value) => Value) {
      const { from, values } = draft.getState();
      if (from[name]) draft.update({ from: { ...from, [name]: edit(from[name] as Value) } });
      change({ [name]: edit(values[name] as Value) });
    },
    /** What the gateway found wrong. A change of the field takes it back. */
    addErrors: (errors: FormState['errors']) => update({ errors: { ...state.errors, ...errors } }),
    /** Before saving: whether every value passes. */
    validate() {
      const errors = rules.findErrors(Object.keys(state.values), state.values);
      update({ errors, wasChecked: true });
      return Object.keys(errors).length === 0;
    },

    /** Whether leaving would lose something, of all values or of these. */
    isChanged: (values = state.values) =>
      Object.entries(values).some(
        ([name, value]) => !equal(filled(value), filled(draft.getUntouched()[name])),
      ),
    reload,
    /** What was typed is of no more use. */
    discard() {
      draft.discard();
      reload();
    },
    save: draft.save,
  };
}

const withoutErrors = (names: Set<string>, errors: FormState['errors']) =>
  Object.fromEntries(Object.entries(errors).filter(([name]) => !names.has(getFieldName(name))));

/** An empty list is as good as none. */
const filled = (value: unknown) => (Array.isArray(value) && value.length === 0 ? '' : value || '');
