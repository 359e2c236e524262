import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import { keptPictures } from '@/device/keptPictures';
import { storage } from '@/device/storage';
import { differenceInCalendarDays, parseISO } from '../time/dates';
import { createDraft, type DraftStore, type Kept } from './draft';

const START = 'draft/';
const KEPT_DAYS = 31;

/** All that was typed and isn't saved yet, by id. The phone has the same, where other apps can't read it. */
const drawer = new Map<string, DraftStore>();
const listeners = new Set<() => void>();
let changes = 0;

/** The drafts that it still takes: one that was dropped would come back with a save that ends later. */
let keepable = new WeakSet<DraftStore>();

/** Takes out what the phone has kept since the app last ended: no form opens before that. */
export async function openDrawer() {
  try {
    const texts = await storage.readAll(START);
    const kept: Kept[] = texts.map(keptPictures.fromText);
    // The phone has them in no order.
    kept.sort((one, other) => one.begunAt.localeCompare(other.begunAt));
    for (const each of kept) drawer.set(each.id, create(each));
    dropDrafts(({ begunAt }) => differenceInCalendarDays(now(), parseISO(begunAt)) > KEPT_DAYS);
    keptPictures.dropOthers(texts);
  } catch (error) {
    errorReporter.captureException(error);
  }
}

function create<Values extends object>(opened: Parameters<typeof createDraft<Values>>[0]) {
  const created = createDraft(opened, (draft) => {
    if (keepable.has(draft)) keep(draft);
    tell();
  });
  keepable.add(created);
  return created;
}

/** A draft is in the drawer for as long as something in it is unsaved, or may be. */
function keep(draft: DraftStore) {
  const kept = draft.toKept();
  if (draft.isChanged() || kept.tried?.length) {
    drawer.set(kept.id, draft);
    storage.write(START + kept.id, keptPictures.toText(kept)).catch(errorReporter.captureException);
  } else if (drawer.has(kept.id)) {
    take(kept.id);
  }
}

function take(id: string) {
  drawer.delete(id);
  storage.remove(START + id).catch(errorReporter.captureException);
}

function tell() {
  changes += 1;
  listeners.forEach((listener) => listener());
}

/** How often anything has changed in it: for whoever shows what is unsaved. */
export const drawerChanges = {
  get: () => changes,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

/** What is unsaved of the forms whose names start so. */
export const findDrafts = (start: string) =>
  [...drawer.values()].filter((draft) => draft.getState().name.startsWith(start));

export const findDraft = (id: string) => drawer.get(id);

/** Of no more use: what they were for is gone, or their owner isn't here any more. */
export function dropDrafts(isOut: (draft: Kept) => boolean) {
  for (const draft of drawer.values()) {
    const kept = draft.getState();
    if (!isOut(kept)) continue;
    keepable.delete(draft);
    take(kept.id);
    tell();
  }
}

/** All that was typed for a thing, or below it: a job sheet's sections. */
export const dropDraftsOf = (thingId: string) =>
  dropDrafts(({ name }) => name.split('/').includes(thingId));

type Opening<Values> = Pick<Kept<Values>, 'owner' | 'name' | 'from' | 'toComparable'>;

/** The draft of a stored thing: what was typed earlier lies on top of what is stored now. */
export function openDraft<Values extends object>(opening: Opening<Values>): DraftStore<Values> {
  const { owner, name, from, toComparable } = opening;
  const begun = findDrafts(name).findLast((draft) => {
    const kept = draft.getState();
    return kept.owner === owner && kept.name === name;
  });
  begun?.update({ toComparable });
  begun?.putOn(from);
  return begun?.isChanged() ? begun : newDraft(opening);
}

/** The draft of something new: it begins empty, whatever else is unfinished or still being saved. */
export const newDraft = <Values extends object>(opening: Opening<Values>) =>
  create<Values>({ ...opening, values: opening.from });

/** What was begun of the same kind, and is neither on a form nor on its way. The newest comes first. */
export const findUnfinished = ({ owner, name }: Pick<Kept, 'owner' | 'name'>) =>
  findDrafts(name)
    .filter((draft) => !draft.isOpen() && !draft.isSaving())
    .map((draft) => draft.getState())
    .filter((kept) => kept.owner === owner && kept.name === name)
    .reverse();

/** A sign-out leaves nothing of its user behind, and nothing of another's is lost. */
export function emptyDrawer(owner: string) {
  dropDrafts((draft) => draft.owner === owner);
  const left = [...drawer.values()];
  keepable = new WeakSet(left);
  try {
    keptPictures.dropOthers(left.map((draft) => keptPictures.toText(draft.getState())));
  } catch (error) {
    errorReporter.captureException(error);
  }
}
