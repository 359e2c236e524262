import { randomUUID } from '@/device/randomUUID';
import { createForm } from '../fields/form';
import type { SectionDefinition } from '../sheet/definition';
import type { Report } from '../sheet/report';
import { getSavedValues, getStoredName, openReportSection } from '../sheet/reportSection';
import type { OpenSection } from './useOpenSection';

/** A copy to edit. All answers stay in it, also those of a field that has left the form: it may come back. */
export function openSectionForm(
  section: SectionDefinition,
  report: Report,
  { name, itemKey, typed }: OpenSection,
) {
  const saved = getSavedValues(report, name, itemKey);
  const opening = openReportSection(section, saved, itemKey ?? randomUUID());
  const form = createForm({ ...opening, ...typed }, opening);
  const names = [...Object.keys(opening), ...(section.fields ?? []).map(getStoredName)];
  for (const each of new Set(names)) form.register(each);
  return form;
}
