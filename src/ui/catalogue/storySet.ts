import type { ReactNode } from 'react';

/** What a story can use: `action` logs a named press, the knobs are values that the reader can edit. */
export type StoryTools = {
  action(name: string): (...args: unknown[]) => void;
  text(name: string, initial: string): string;
  boolean(name: string, initial: boolean): boolean;
  number(name: string, initial: number): number;
  select<Option extends string>(name: string, options: readonly Option[], initial: Option): Option;
};

/** One component in the catalogue; it stands beside the component as `<Component>.stories.tsx`. */
export type StorySet = {
  name: string;
  /** Drawn as components, so a story may keep state of its own. */
  stories: Record<string, (tools: StoryTools) => ReactNode>;
};
