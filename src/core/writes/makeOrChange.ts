import type { DraftStore } from '../drafts/draft';

/**
 * What "Save" does on the form of something new. Where an earlier save has made it although the answer got lost,
 * what was typed since changes that.
 */
export async function makeOrChange<Saved>(
  { getState, isChanged }: Pick<DraftStore, 'getState' | 'isChanged'>,
  make: () => Promise<Saved | undefined>,
  change: (id: string) => Promise<Saved | undefined>,
) {
  if (!getState().storedId) {
    const made = await make();
    if (!made || !getState().storedId || !isChanged()) return made;
  }
  return change(getState().storedId!);
}
