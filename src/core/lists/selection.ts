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
