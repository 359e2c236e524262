import { useCallback, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useDraft } from '@/core/drafts/useDraft';
import { mainToasts } from '@/core/toast';
import type { FieldDefinition } from '../sheet/definition';
import {
  createForm,
  createFormOver,
  getFieldName,
  type FieldRules,
  type Form,
  type FormState,
  type FormValues,
} from './form';
import { INVALID } from './valueRules';

/** A form for as long as its screen is open. */
export const useForm = (initial?: FormValues) => useState(() => createForm(initial))[0];

/** A form whose values outlive it until they are saved or given up; `draft` is what its frame asks for. */
export function useKeptForm(name: string, from: FormValues, options?: { isNew: boolean }) {
  const kept = useDraft(name, from, options);
  const [form] = useState(() => createFormOver(kept, options?.isNew ? undefined : name));
  const withReload =
    <Args extends unknown[], Result>(change: (...args: Args) => Result) =>
    (...args: Args) => {
      const result = change(...args);
      form.reload();
      return result;
    };
  const draft = {
    ...kept,
    isChanged: form.isChanged,
    discard: form.discard,
    resume: withReload(kept.resume),
    putOn: withReload(kept.putOn),
  };
  return { form, draft };
}

/** Follows a part of the form, and draws only when that has changed. */
export const useFormState = <Part>(form: Form, select: (state: FormState) => Part) =>
  useSyncExternalStore(form.subscribe, () => select(form.getState()));

/** Binds an input to a value of the form, which has it for as long as the input shows. */
export function useField<Value = string>(form: Form, name: string, rules?: FieldRules) {
  // A definition's rules don't change while its field shows.
  // oxlint-disable-next-line react/exhaustive-deps
  useLayoutEffect(() => form.register(name, rules), [form, name]);

  const value = useSyncExternalStore(form.subscribe, () => form.getValue(name));
  const setFieldValue = useCallback((next: Value) => form.setValue(name, next), [form, name]);
  return [(value ?? undefined) as Value | undefined, setFieldValue] as const;
}

/** Binds values that depend on each other: change them with `form.change`. The names stay the same. */
export function useFields<Values extends object>(
  form: Form,
  names: readonly (keyof Values & string)[],
) {
  useLayoutEffect(() => {
    const leave = names.map((name) => form.register(name));
    return () => leave.forEach((each) => each());
  }, [form, names]);

  useFormState(form, ({ values }) => values);
  return Object.fromEntries(names.map((name) => [name, form.getValue(name)])) as Partial<Values>;
}

/** What to say of a wrong value. A patient field waits for the first attempt to save. */
export const useProblem = (form: Form, name: string, isPatient = false) =>
  useFormState(form, ({ errors, wasChecked }) => {
    if (!(name in errors) || (isPatient && !wasChecked)) return undefined;
    return errors[name] || (wasChecked ? INVALID : undefined);
  });

/** Before saving: checks every value. The first wrong one is named: its field may be out of sight. */
export function passes(form: Form, fieldDefs: readonly FieldDefinition[]) {
  if (form.validate()) return true;
  const problems = Object.entries(form.getState().errors);
  const findProblem = ({ name, reading }: FieldDefinition) =>
    problems.find(([at]) => getFieldName(at) === name || at === reading?.name);

  const field = fieldDefs.find(findProblem);
  const [, message] = (field && findProblem(field)) ?? problems[0];
  const title = field?.title ? field.title + (field.title.endsWith('?') ? ' ' : ': ') : '';
  mainToasts.showToast(title + (message || INVALID), { mode: 'error' });
  return false;
}

type CardOptions = {
  /** Folds it from the start. */
  isAnswered: boolean;
  /** The value whose problems show in the card. */
  name?: string;
  isPatient?: boolean;
};

/** The card of a field that folds once it has its answer. While something is wrong with it, it stays open. */
export function useFieldCard(
  form: Form,
  { name: ownName, title, subtitle }: FieldDefinition,
  { isAnswered, name = ownName, isPatient }: CardOptions,
) {
  const [isFolded, setIsFolded] = useState(isAnswered);
  const problem = useProblem(form, name, isPatient);
  return {
    card: {
      title,
      subtitle: subtitle ?? undefined,
      collapsed: isFolded && !problem,
      onPressHeader: () => setIsFolded(!isFolded),
    },
    fold: () => setIsFolded(true),
  };
}
