import { toTarget } from '../data/target';

/** For each thing, what is last in its line. */
const lines = new Map<string, Promise<unknown>>();

/**
 * What is written to one thing goes one after another, each with what has to be read first: an older save that
 * comes later would undo a newer one, and so would what was read before it.
 */
export async function inTurn<Answer>(
  thing: string | null,
  act: () => Promise<Answer>,
): Promise<Answer> {
  if (thing === null) return act();
  const turn = lines.get(thing)?.then(act, act) ?? act();
  lines.set(thing, turn);
  try {
    return await turn;
  } finally {
    if (lines.get(thing) === turn) lines.delete(thing);
  }
}

export const isBeingWritten = (thing: string) => lines.has(thing);

/** Resolves once nothing is on its way to it, whether that worked or not. */
export async function whenWritten(thing: string) {
  while (lines.has(thing)) await lines.get(thing)!.catch(() => {});
}

/** What a write changes: something with an id, else the same fields as another. */
export function toThing(operationName: string, variables: Record<string, any>): string {
  const { id, customerId, appointmentId } = { ...variables.input, ...variables };
  return id ?? customerId ?? appointmentId ?? toTarget(operationName, variables);
}
