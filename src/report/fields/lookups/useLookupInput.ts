import { useState } from 'react';
import type { SheetKind } from '../../sheetKind';
import type { Form } from '../form';
import { useField } from '../useForm';
import { useSearch } from '../useSearch';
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
