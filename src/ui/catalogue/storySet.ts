import type { ReactNode } from 'react';

/**
 * The stories of one component, by name. Each `<Component>.stories.tsx` exports its set as default;
 * `screens/developer/storySets` lists them. A story is drawn as a component, so it may keep state.
 */
export type StorySet = Record<string, () => ReactNode>;

/** Sets by the name that the catalogue shows. Each loads when it is opened. */
export type StorySets = Record<string, () => Promise<{ default: StorySet }>>;
