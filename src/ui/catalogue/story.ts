import { makeVar } from '@apollo/client';
import { createContext, useContext, useEffect, type ReactNode } from 'react';

/**
 * The stories of one component, by name. Each `<Component>.stories.tsx` exports its set as default;
 * `screens/developer/StorybookScreen` lists them. A story is drawn as a component, so it may keep state.
 */
export type StorySet = Record<string, () => ReactNode>;

/** Sets by the name that the catalogue shows. Each loads when it is opened. */
export type StorySets = Record<string, () => Promise<{ default: StorySet }>>;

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

/** What the stories' presses logged, the latest first. */
export const actionLog = makeVar<string[]>([]);

/** A press handler for a story: it logs the name at the foot of the catalogue. */
export const action = (name: string) => () => {
  actionLog([name, ...actionLog()]);
};
