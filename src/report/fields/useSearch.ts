import { useMemo, useRef, useState } from 'react';
import type { Form } from './form';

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
