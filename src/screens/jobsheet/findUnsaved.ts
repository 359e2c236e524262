import { keptForms } from '@/core/forms/keptForms';
import { getItems, getJobSheetReport } from '@/report/sheet/report';
import { isMissing, toFormName, type KeptSection } from './keptSection';
import type { JobWithSheet } from './useJobSheet';

/**
 * The first section of which the phone has more than the gateway: its save failed after its form was left.
 * Once the sheet is submitted nobody could send it any more.
 */
export async function findUnsaved(
  userId: string,
  { id, definition, ...sheet }: JobWithSheet['jobSheet'],
) {
  const report = getJobSheetReport(sheet);
  for (const section of definition.definition.sections) {
    // Its card can give the answer since, and then has no way into the form.
    if (section.type === 'boiler-customer-signature' && report.sections[section.name]) continue;
    const items = getItems(report.sections[section.name]).map(({ key }) => key);
    for (const item of [undefined, ...items]) {
      const kept = await keptForms.read(userId, toFormName(id, section.name, item));
      if (kept && isMissing(report, section, kept as KeptSection)) return section;
    }
  }
  return undefined;
}
