import { equal } from '@wry/equality';
import { findProblem, type ValueRules } from './valueRules';

export type FormValues = Record<string, unknown>;

/** Never changed in place: every change makes a new one. */
export type FormState = {
  /** Of the fields on the form; one without an answer has its name here, too. */
  values: FormValues;
  errors: Record<string, string>;
  /** Since the first attempt to save. */
  wasChecked: boolean;
};

export type Form = ReturnType<typeof createForm>;

/**
 * What a form holds while it is open. Its fields come and go with the answers: one that leaves takes
 * its value along, and starts anew if it comes back. It may open with more than what is safe: with what
 * was typed before the phone ended the app.
 */
export function createForm(initial: FormValues = {}, safe = initial) {
  const rulesOf = new Map<string, ValueRules[]>();
  const listeners = new Set<() => void>();
  let state: FormState = { values: {}, errors: {}, wasChecked: false };
  let kept = safe;

  function update(changes: Partial<FormState>) {
    state = { ...state, ...changes };
    listeners.forEach((listener) => listener());
  }

  function check(name: string, value: unknown) {
    // Two fields of one name meet while one takes the other's place: the newer rules count.
    const problem = findProblem(value, rulesOf.get(name)?.at(-1) ?? {});
    return problem === undefined ? {} : { [name]: problem };
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Also before the field has registered, as it is first drawn. */
    getValue: (name: string) => (name in state.values ? state.values[name] : initial[name]),

    /** The names of all that has been on the form, also of what has left it. */
    getAsked: () => [...rulesOf.keys()],

    /** Puts a field on the form; returns what takes it off. */
    register(name: string, rules: ValueRules = {}) {
      const mine = { ...rules };
      const others = rulesOf.get(name) ?? [];
      rulesOf.set(name, [...others, mine]);
      if (others.length === 0) update({ values: { ...state.values, [name]: initial[name] } });

      return () => {
        const left = rulesOf.get(name)!.filter((each) => each !== mine);
        rulesOf.set(name, left);
        if (left.length > 0) return;
        update({ values: without(name, state.values), errors: without(name, state.errors) });
      };
    },
    setValue(name: string, value: unknown) {
      update({
        values: { ...state.values, [name]: value },
        errors: { ...without(name, state.errors), ...check(name, value) },
      });
    },
    /** What the gateway found wrong. A change of the field takes it back. */
    addErrors: (errors: FormState['errors']) => update({ errors: { ...state.errors, ...errors } }),
    /** Before saving: whether every value passes. */
    validate() {
      const found = Object.entries(state.values).map(([name, value]) => check(name, value));
      update({ errors: Object.assign({}, ...found), wasChecked: true });
      return Object.keys(state.errors).length === 0;
    },

    /** Whether leaving would lose something. */
    isChanged: () =>
      Object.entries(state.values).some(([name, value]) => !equal(value || '', kept[name] || '')),
    /** What the form holds is safe, or no longer of use. */
    markKept() {
      kept = state.values;
    },
  };
}

const without = <Value>(name: string, record: Record<string, Value>) => {
  const { [name]: _, ...others } = record;
  return others;
};
