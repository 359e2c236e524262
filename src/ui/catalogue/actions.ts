import { makeVar } from '@apollo/client';

/** What the stories' presses logged, the latest first. */
export const actionLog = makeVar<string[]>([]);

/** A press handler for a story: it logs the name at the foot of the catalogue. */
export const action = (name: string) => () => {
  actionLog([name, ...actionLog()]);
};
