import { useState } from 'react';

export type Typing = {
  /** Tidies what is typed, by what stood there before. */
  clean?(typed: string, before: string): string;
  /** What it stands for. */
  toValue?(cleaned: string): string;
};

const asTyped = (text: string) => text;

/** What an input shows, and what changes it. "12,5" stays as typed beside its value, 12.5: it may become "12,500". */
export function useTypedText(
  value: string,
  onChange: (value: string, typed: string) => void,
  { clean = asTyped, toValue = asTyped }: Typing,
) {
  const [typed, setTyped] = useState('');
  const shown = toValue(typed) === value ? typed : value;
  function change(text: string) {
    const cleaned = clean(text, shown);
    setTyped(cleaned);
    onChange(toValue(cleaned), cleaned);
  }
  return [shown, change] as const;
}
