import { useCallback, useState } from 'react';

const nothing: ReadonlySet<string> = new Set();

/** Marks items of a list, to do something with all of them. What is no longer listed doesn't count. */
export function useSelection(listed: readonly string[] = []) {
  const [marked, setMarked] = useState(nothing);
  const ids = listed.filter((id) => marked.has(id));

  return {
    /** In the list's order. */
    ids,
    isSelected: (...asked: string[]) => asked.length > 0 && asked.every((id) => marked.has(id)),
    /** Marks one item, or what is still unmarked of several; if nothing is, it unmarks them. */
    toggle: useCallback((...ids: string[]) => setMarked((last) => toggle(last, ids)), []),
    clear: useCallback(() => setMarked(nothing), []),
  };
}

/** Marks what is still unmarked of these; if nothing is, it unmarks them all. */
export function toggle(marked: ReadonlySet<string>, ids: readonly string[]): ReadonlySet<string> {
  const next = new Set(marked);
  const isAll = ids.every((id) => marked.has(id));
  for (const id of ids) {
    if (isAll) next.delete(id);
    else next.add(id);
  }
  return next;
}
