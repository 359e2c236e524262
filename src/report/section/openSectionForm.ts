import { createDraft } from '@/core/drafts/draft';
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
  /** What was on its form when that was last open: the phone may end the app behind the camera. */
  typed?: Values;
};

/** A copy to edit. All answers stay in it, also those of a field that has left the form: it may come back. */
export function openSectionForm(
  section: SectionDefinition,
  report: Report,
  { name, itemKey, typed }: OpenSection,
) {
  const saved = getSavedValues(report, name, itemKey);
  const opening = openReportSection(section, saved, itemKey ?? randomUUID());
  const draft = createDraft({ from: opening, values: { ...opening, ...typed } });
  const form = createForm(opening, draft);
  const names = [...Object.keys(opening), ...(section.fields ?? []).map(getStoredName)];
  for (const each of new Set(names)) form.register(each);
  return form;
}
