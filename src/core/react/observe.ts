import type { ReactiveVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

/** A value that can be read at any time, and followed. */
export type Observed<Value> = {
  (): Value;
  /** Tells of one change; returns the function that stops waiting for it. */
  onNextChange(listener: (value: Value) => void): () => void;
};

/** The value now; the component is drawn again whenever it is replaced. */
export const useObservedState = <Value>(source: Observed<Value>) =>
  useReactiveVar(source as ReactiveVar<Value>);

/** Resolves as soon as the value is there. */
export function waitFor<Value>(source: Observed<Value>): Promise<NonNullable<Value>> {
  return new Promise((resolve) => {
    const check = (value: Value) => {
      if (value) resolve(value);
      else source.onNextChange(check);
    };
    check(source());
  });
}

/** Tells the value now and every later one. */
export function follow<Value>(source: Observed<Value>, listener: (value: Value) => void) {
  const tell = (value: Value) => {
    source.onNextChange(tell);
    listener(value);
  };
  tell(source());
}
