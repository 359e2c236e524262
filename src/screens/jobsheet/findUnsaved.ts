import { findDrafts } from '@/core/drafts/drawer';
import { isSame, rebase } from '@/core/drafts/rebase';
import { openSection } from '@/report/sheet/editing';
import { getJobSheetReport } from '@/report/sheet/report';
import type { JobWithSheet } from './useJobSheet';

/** Names the draft of a section, or of one of its items. */
export const toFormName = (sheetId: string, sectionName: string, itemKey = 'new') =>
  ['jobSheet', sheetId, sectionName, itemKey].join('/');

/**
 * The first section of which the phone has more than the gateway: its save failed after its form was left.
 * Once the sheet is submitted nobody could send it any more.
 */
export function findUnsaved(
  userId: string,
  { id: sheetId, definition, ...sheet }: JobWithSheet['jobSheet'],
) {
  const report = getJobSheetReport(sheet);
  return definition.definition.sections.find((section) => {
    // Its card can give the answer since, and then has no way into the form.
    if (section.type === 'boiler-customer-signature' && report.sections[section.name]) return false;
    const drafts = findDrafts(`${userId}/${toFormName(sheetId, section.name, '')}`);
    return drafts.some((draft) => {
      const { id, form, from, values } = draft.getState();
      const key = form.split('/').at(-1);
      // A save may have got through after all.
      const stored = openSection(report, section, key === 'new' ? id : key);
      return !isSame(rebase(values, from, stored), stored);
    });
  });
}
