import type { FieldRules, FormState, FormValues } from './form';
import { calculate, getInputs } from './formula';
import { findProblem } from './valueRules';

/** What the fields of an open form ask of their values, by name. */
export function createFormRules() {
  const known = new Map<string, FieldRules[]>();

  // Two fields of one name meet while one takes the other's place, and a list may be searched by an
  // input of its own: of equal rules the newer count.
  const get = (name: string): FieldRules => Object.assign({}, ...(known.get(name) ?? []));

  return {
    get,
    /** Also of fields that have left the form. */
    getNames: () => [...known.keys()],
    isOnForm: (name: string) => Boolean(known.get(name)?.length),

    /** Returns what takes them away again. */
    add(name: string, rules: FieldRules = {}) {
      const mine = { ...rules };
      known.set(name, [...(known.get(name) ?? []), mine]);
      return () =>
        void known.set(
          name,
          known.get(name)!.filter((each) => each !== mine),
        );
    },

    findErrors(names: Iterable<string>, values: FormValues) {
      const errors: FormState['errors'] = {};
      const add = (name: string, problem?: string) => {
        if (problem !== undefined) errors[name] = problem;
      };
      for (const name of names) {
        const { check, checkRow, ...rules } = get(name);
        const value = values[name];
        add(name, findProblem(value, rules) ?? check?.(value, values));
        if (!checkRow || !Array.isArray(value)) continue;
        value.forEach((row, at) => {
          for (const [part, problem] of Object.entries(checkRow(row)))
            add(`${name}[${at}].${part}`, problem);
        });
      }
      return errors;
    },

    /** Sets what follows from the changed values, and from what follows from them. */
    followFormulas(changed: Set<string>, values: FormValues) {
      for (const name of changed) {
        for (const follower of known.keys()) {
          const { formula } = get(follower);
          if (!formula || changed.has(follower) || !getInputs(formula).includes(name)) continue;
          const result = calculate(formula, values);
          if (result === undefined) continue;
          values[follower] = result;
          changed.add(follower);
        }
      }
    },
  };
}
