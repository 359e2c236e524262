import { useMemo, useRef, useState } from 'react';
import type { SheetKind } from '../../sheet/definition';
import type { Form } from '../form';
import { useField } from '../useForm';
import { getChoices, getChosenText, type Lookup } from './lookup';

export type LookupProps = {
  form: Form;
  name: string;
  title: string;
  lookup: Lookup;
  onSelect(value: string): void;
  testID?: string;
};

type Options = { kind: SheetKind; canType?: boolean };

/** A choice from a long list. It is open for as long as there is something to choose and nothing is chosen. */
export function useLookupInput(
  { form, name, lookup, onSelect }: LookupProps,
  { kind, canType }: Options,
) {
  const { typed, type, check } = useSearch(form);
  useField(form, name, { check });
  const isSettled = Boolean(lookup.selected) || lookup.suggestions?.length === 0;
  const [isFolded, setIsFolded] = useState(true);
  return {
    isSettled,
    isFolded: isFolded && isSettled && !typed,
    toggle: () => setIsFolded(!isFolded),
    text: typed ? (lookup.selected ?? undefined) : getChosenText(lookup, kind),
    search: { value: typed, onChangeText: type },
    ...getChoices(lookup, typed, { kind, canType }),
    choose(value: string) {
      setIsFolded(true);
      type('');
      onSelect(value);
    },
  };
}

/** What is typed to search a list. It is no answer until one is pressed, and saving would lose it. */
export function useSearch(form: Form) {
  const [typed, setTyped] = useState('');
  const latest = useRef('');

  const { type, check } = useMemo(
    () => ({
      type(text: string) {
        latest.current = text;
        setTyped(text);
        // Nothing has changed but whether the form can be saved.
        if (!text) form.change({});
      },
      /** For the rules of the field. */
      check: () => (latest.current.trim() ? 'Tap your answer in the list' : undefined),
    }),
    [form],
  );
  return { typed, type, check };
}
