import type { DraftStore } from '@/core/drafts/draft';
import { drawerChanges, findDrafts, findUnfinished } from '@/core/drafts/drawer';
import { saysYes } from '@/core/writes/saysYes';
import { whenWritten } from '@/core/writes/turns';
import type { DocumentName } from './description';
import { documentKinds } from './kinds';

/**
 * Waits until nothing is being saved on these documents. A save may fail while the engineer has pressed the next
 * button already: whether that goes on without what was typed last is asked.
 */
export async function mayGoOn(
  owner: string,
  documents: { name: DocumentName; id: string }[],
  /** What the button does: "Send". */
  action: string,
) {
  await Promise.all(documents.map(({ id }) => whenWritten(id)));
  await whenHeard(documents.map(({ name, id }) => `${name}/${id}`));
  const unsaved = documents.find(
    ({ name, id }) => findUnfinished({ owner, name: `${name}/${id}` }).length > 0,
  );
  if (!unsaved) return true;
  return saysYes({
    title: `${action} without your changes?`,
    message: `What you last changed on the ${documentKinds[unsaved.name].word} may not be saved yet.`,
    no: 'Cancel',
    yes: action,
  });
}

/** Waits until these forms have heard how their saves went: that is a moment later. */
const whenHeard = (names: string[]) =>
  new Promise<void>((resolve) => {
    const isSaving = (draft: DraftStore) =>
      names.includes(draft.getState().name) && draft.isSaving();
    const stop = drawerChanges.subscribe(check);
    function check() {
      if (findDrafts('').some(isSaving)) return;
      stop();
      resolve();
    }
    check();
  });
