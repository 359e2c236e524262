import { createDraft } from '@/core/drafts/draft';
import { rebase } from '@/core/drafts/rebase';
import { randomUUID } from '@/device/randomUUID';
import { createForm } from '../fields/form';
import type { SectionDefinition } from '../sheet/definition';
import type { Report, Values } from '../sheet/report';
import { getSavedValues, getStoredName, openReportSection } from '../sheet/reportSection';

/** A section of a page while it is open. */
export type OpenSection = {
  name: string;
  /** In a repeating section: the item's, or a new one. */
  itemKey?: string;
  /** What is on its form, and what that opened with: the phone may end the app behind the camera. */
  typed?: { values: Values; from: Values };
};

/** What a section's form shows: what is typed there, on top of what the report has of it by now. */
export function readOpenSection(
  section: SectionDefinition,
  report: Report,
  { name, itemKey, typed }: OpenSection,
) {
  const saved = getSavedValues(report, name, itemKey);
  const from = openReportSection(section, saved, itemKey ?? randomUUID());
  return { from, values: typed ? rebase(typed.values, typed.from, from) : from };
}

/** A copy to edit. All answers stay in it, also those of a field that has left the form: it may come back. */
export function openSectionForm(section: SectionDefinition, report: Report, opened: OpenSection) {
  const draft = createDraft<Values>(readOpenSection(section, report, opened));
  const { from } = draft.getState();
  const form = createForm(from, draft);
  const names = [...Object.keys(from), ...(section.fields ?? []).map(getStoredName)];
  for (const each of new Set(names)) form.register(each);
  return { form, from };
}
