import { errorReporter } from '@/device/errorReporter';
import { storage } from '@/device/storage';
import { createDraft, type DraftStore } from './draft';
import { rebase } from './rebase';

const START = 'draft/';

/** All that was typed and isn't saved yet, by id. The phone has the same. */
const drawer = new Map<string, DraftStore>();

/** Another after each sign-out: what ends later than that leaves nothing behind. */
let session = {};

/** Takes out what the phone has kept since the app last ended: no form opens before that. */
export const openDrawer = () =>
  storage
    .readAll(START)
    .then((texts) => texts.forEach((text) => put(create(JSON.parse(text)))))
    .catch(errorReporter.captureException);

function create<Values extends object>(opened: Parameters<typeof createDraft<Values>>[0]) {
  const own = session;
  return createDraft(opened, (draft) => own === session && keep(draft));
}

const put = (draft: DraftStore) => drawer.set(draft.getState().id, draft);

function keep(draft: DraftStore) {
  const kept = draft.getState();
  const isKept = drawer.has(kept.id);
  if (draft.isChanged()) {
    put(draft);
    storage.write(START + kept.id, JSON.stringify(kept)).catch(errorReporter.captureException);
  } else if (isKept) {
    drawer.delete(kept.id);
    storage.remove(START + kept.id).catch(errorReporter.captureException);
  }
}

/** What is unsaved of the forms whose names start so. */
export const findDrafts = (start: string) =>
  [...drawer.values()].filter((draft) => draft.getState().form.startsWith(start));

type Opening<Values> = {
  form: string;
  /** What it shows before anything is typed. */
  from: Values;
  /** Something new: what is on its way already has nothing to do with it. */
  isNew?: boolean;
};

/** The draft of a form that opens: the one that was begun earlier, if there is one, else an empty one. */
export function openDraft<Values extends object>({
  form,
  from,
  isNew,
}: Opening<Values>): DraftStore<Values> {
  const isSought = (draft: DraftStore) =>
    draft.getState().form === form && !(isNew && draft.isSaving());
  const begun = [...drawer.values()].findLast(isSought);
  if (begun) {
    const kept = begun.getState();
    const values = isNew ? kept.values : rebase(kept.values, kept.from, from);
    begun.update({ from, values, isBack: true });
    if (begun.isChanged()) return begun;
  }
  return create({ form, from, values: from });
}

/** A sign-out leaves nothing behind. */
export function emptyDrawer() {
  session = {};
  drawer.clear();
  return storage.removeAll(START);
}
