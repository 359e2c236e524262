import { useCallback, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { createForm, type Form, type FormState, type FormValues } from './form';
import type { ValueRules } from './valueRules';

/** A form for as long as its screen is open. */
export const useForm = (initial?: FormValues, safe?: FormValues) =>
  useState(() => createForm(initial, safe))[0];

/** Follows a part of the form, and draws only when that has changed. */
export const useFormState = <Part>(form: Form, select: (state: FormState) => Part) =>
  useSyncExternalStore(form.subscribe, () => select(form.getState()));

/** Binds an input to a value of the form, which has it for as long as the input shows. */
export function useField(form: Form, name: string, rules?: ValueRules) {
  // A definition's rules don't change while its field shows.
  // oxlint-disable-next-line react/exhaustive-deps
  useLayoutEffect(() => form.register(name, rules), [form, name]);

  const value = useSyncExternalStore(form.subscribe, () => form.getValue(name)) as
    | string
    | undefined;
  const setFieldValue = useCallback((text: string) => form.setValue(name, text), [form, name]);
  return [value, setFieldValue] as const;
}
