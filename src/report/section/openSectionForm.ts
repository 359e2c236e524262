import { createDraft, type Kept } from '@/core/drafts/draft';
import type { Question } from '@/core/writes/saysYes';
import { toClashQuestion } from '@/core/writes/useSettle';
import { randomUUID } from '@/device/randomUUID';
import { createFormOver } from '../fields/form';
import type { SectionDefinition } from '../sheet/definition';
import {
  applyRules,
  getSavedValues,
  getStoredName,
  openOnePageSection,
} from '../sheet/onePageSection';
import type { Report, Values } from '../sheet/report';
import { getSectionTitle } from '../sheet/sectionMappings';
import { withAddresses } from '../uploads/uploadImage';

/** A section of a page while it is open. */
export type OpenSection = {
  /** Names its form, also after a restart. */
  id?: string;
  name: string;
  /** In a repeating section: the item's, or a new one. */
  itemKey?: string;
  /** The report had that item when its form opened. */
  isStored?: boolean;
  /** What is on its form, and what that opened with: the phone may end the app behind the camera. */
  typed?: Pick<Kept<Values>, 'from' | 'values' | 'clashes'>;
};

/** What a section's form shows: what is typed there, on top of what the report has of it by now. */
export function readOpenSection(
  section: SectionDefinition,
  report: Report,
  { id, name, itemKey, isStored, typed }: OpenSection & { id: string },
) {
  const saved = getSavedValues(report, name, itemKey);
  // An item that was deleted elsewhere comes back whole or not at all.
  if (typed && itemKey && isStored && !('key' in saved)) return { ...typed, clashes: ['key'] };
  // What is new has one key, however often it is read: with another it would be another appliance.
  const stored = withAddresses(openOnePageSection(section, saved, itemKey ?? id));
  // A picture that was sent since the form opened is no other one.
  const draft = createDraft<Values>(withAddresses(typed) ?? { from: stored, values: stored });
  draft.putOn(stored);
  const { from, values, clashes } = draft.getState();
  return { from, values, clashes };
}

/** A copy to edit. All answers stay in it, also those of a field that has left the form: it may come back. */
export function openSectionForm(section: SectionDefinition, report: Report, opened: OpenSection) {
  const { id = randomUUID(), name, itemKey } = opened;
  const { isStored = 'key' in getSavedValues(report, name, itemKey) } = opened;
  const draft = createDraft<Values>({ ...readOpenSection(section, report, { ...opened, id }), id });
  const { from, clashes } = draft.getState();
  const form = createFormOver(draft);
  const names = [...Object.keys(from), ...(section.fields ?? []).map(getStoredName)];
  for (const each of new Set(names)) form.register(each);

  /** The section, with what is on its form by now. */
  const read = () => ({
    ...opened,
    id,
    isStored,
    typed: { values: form.getState().values, from, clashes },
  });
  /** Whether leaving would lose something. An answer to what isn't asked any more isn't missed. */
  const isChanged = () => form.isChanged(applyRules(section, form.getState().values).answers);
  return { form, read, isChanged };
}

/** Before answers take the place of somebody else's. An item's key is among them only if that was deleted. */
export const toSectionQuestion = (section: SectionDefinition, names: ReadonlySet<string>) =>
  names.has('key')
    ? deleted
    : toClashQuestion(names, (name) =>
        name
          ? section.fields?.find((field) => field.name === name)?.title.replace(/\?$/, '')
          : getSectionTitle(section),
      );

const deleted: Question = {
  title: 'Deleted meanwhile',
  message: 'This was deleted elsewhere since you opened it. Save yours all the same?',
  no: 'Cancel',
  yes: 'Save mine',
};
