const newest = new Map<string, object>();

/**
 * Notes that somebody changes a thing. On a bad line that may fail only after a later change of the same
 * thing was saved: what is kept then would undo it. Whatever makes something new has no `thing` yet.
 */
export function noteSave(thing?: string) {
  const save = {};
  if (thing) newest.set(thing, save);
  return { isReplaced: () => thing !== undefined && newest.get(thing) !== save };
}
