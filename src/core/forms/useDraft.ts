import { equal } from '@wry/equality';
import { useCallback, useRef, useState } from 'react';
import { useUpdatingRef } from '../react/useUpdatingRef';

/** What an editor asks of the form it holds, whoever keeps the values. */
export type Draft = {
  /** Whether leaving would lose something. */
  isChanged(): boolean;
  /** What is now is safe, or no longer of use: leaving asks no more. */
  markKept(): void;
};

/** The values of an editor: what was, and what is. */
export function useDraft<Value extends object>(
  initial: Value | (() => Value),
  differs: (is: Value, was: Value) => boolean = (is, was) => !equal(is, was),
  /** It may open with more than what is safe: with what was typed before the phone ended the app. */
  safe?: Value,
) {
  const [value, setValue] = useState(initial);
  const was = useRef(safe ?? value);
  const latest = useUpdatingRef(value);
  const latestRule = useUpdatingRef(differs);

  const change = useCallback(
    (patch: Partial<Value>) => setValue((now) => ({ ...now, ...patch })),
    [],
  );
  const isChanged = useCallback(
    () => latest.current !== was.current && latestRule.current(latest.current, was.current),
    [latest, latestRule],
  );
  const markKept = useCallback(() => {
    was.current = latest.current;
  }, [latest]);

  return { value, change, isChanged, markKept };
}
