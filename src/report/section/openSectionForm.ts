import { createDraft, type Kept } from '@/core/drafts/draft';
import { toClashQuestion } from '@/core/drafts/useSettle';
import { randomUUID } from '@/device/randomUUID';
import { createFormOver } from '../fields/form';
import type { SectionDefinition } from '../sheet/definition';
import type { Report, Values } from '../sheet/report';
import { getSavedValues, getStoredName, openReportSection } from '../sheet/reportSection';

/** A section of a page while it is open. */
export type OpenSection = {
  /** Names its form, also after a restart. */
  id?: string;
  name: string;
  /** In a repeating section: the item's, or a new one. */
  itemKey?: string;
  /** What is on its form, and what that opened with: the phone may end the app behind the camera. */
  typed?: Pick<Kept<Values>, 'from' | 'values' | 'clashes'>;
};

/** What a section's form shows: what is typed there, on top of what the report has of it by now. */
export function readOpenSection(
  section: SectionDefinition,
  report: Report,
  { name, itemKey, typed }: OpenSection,
) {
  const saved = getSavedValues(report, name, itemKey);
  const stored = openReportSection(section, saved, itemKey ?? randomUUID());
  const draft = createDraft<Values>(typed ?? { from: stored, values: stored });
  draft.putOn(stored);
  const { from, values, clashes } = draft.getState();
  return { from, values, clashes };
}

/** A copy to edit. All answers stay in it, also those of a field that has left the form: it may come back. */
export function openSectionForm(section: SectionDefinition, report: Report, opened: OpenSection) {
  const { id = randomUUID() } = opened;
  const draft = createDraft<Values>({ ...readOpenSection(section, report, opened), id });
  const { from, clashes } = draft.getState();
  const form = createFormOver(draft);
  const names = [...Object.keys(from), ...(section.fields ?? []).map(getStoredName)];
  for (const each of new Set(names)) form.register(each);

  /** The section, with what is on its form by now. */
  const read = (): OpenSection => ({
    ...opened,
    id,
    typed: { values: form.getState().values, from, clashes },
  });
  return { form, read };
}

/** Before answers take the place of somebody else's. */
export const toSectionQuestion = ({ fields }: SectionDefinition, names: Iterable<string>) =>
  toClashQuestion(names, (name) =>
    fields?.find((field) => field.name === name)?.title.replace(/\?$/, ''),
  );
