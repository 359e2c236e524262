import type { DraftStore } from '../drafts/draft';
import type { Kind } from './sendOnce';

/**
 * What "Save" does on a form: it changes the thing with that id, or makes something new. Where an earlier save has
 * made that although the answer got lost, what was typed since changes it, unless the form is of another thing by now.
 */
export async function makeOrChange<Saved>(
  { getState, isChanged, becomeNew }: Pick<DraftStore, 'getState' | 'isChanged' | 'becomeNew'>,
  make: () => Promise<Saved | undefined>,
  change: (id: string) => Promise<Saved | undefined>,
  id?: string,
  isSameForm?: Kind['isSameForm'],
) {
  const { storedId, values, from } = getState();
  if (!id && storedId && isSameForm?.(values, from) === false) becomeNew();
  // What the form was opened for may have been deleted.
  const stored = getState().name.endsWith('/new') ? undefined : id;
  if (!stored && !getState().storedId) {
    const made = await make();
    if (!made || !getState().storedId || !isChanged()) return made;
  }
  return change(getState().storedId ?? stored!);
}
