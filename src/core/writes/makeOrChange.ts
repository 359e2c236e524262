import type { DraftStore } from '../drafts/draft';

/**
 * What "Save" does on a form: it changes the thing with that id, or makes something new. Where an earlier save has
 * made that although the answer got lost, what was typed since changes it.
 */
export async function makeOrChange<Saved>(
  { getState, isChanged }: Pick<DraftStore, 'getState' | 'isChanged'>,
  make: () => Promise<Saved | undefined>,
  change: (id: string) => Promise<Saved | undefined>,
  id?: string,
) {
  // What the form was opened for may have been deleted.
  const stored = getState().name.endsWith('/new') ? undefined : id;
  if (!stored && !getState().storedId) {
    const made = await make();
    if (!made || !getState().storedId || !isChanged()) return made;
  }
  return change(getState().storedId ?? stored!);
}
