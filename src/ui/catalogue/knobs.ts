import { createContext, useContext, useEffect } from 'react';

export type KnobValue = string | number | boolean;

type Knobs = {
  values: Record<string, KnobValue>;
  /** Puts the knob on the panel; returns what takes it off again. */
  offer(name: string, initial: KnobValue): () => void;
};

export const KnobContext = createContext<Knobs>({ values: {}, offer: () => () => {} });

type Widened<Value> = Value extends string ? string : Value extends number ? number : boolean;

/** A value that the reader of a story can change at the foot of the catalogue. */
export function useKnob<Value extends KnobValue>(name: string, initial: Value) {
  const { values, offer } = useContext(KnobContext);
  useEffect(() => offer(name, initial), [name, initial, offer]);
  return (values[name] ?? initial) as Widened<Value>;
}
