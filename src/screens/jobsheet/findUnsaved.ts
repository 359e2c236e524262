import { useSyncExternalStore } from 'react';
import { drawerChanges, dropDrafts, findDrafts } from '@/core/drafts/drawer';
import { isSame, rebase } from '@/core/drafts/rebase';
import type { SectionDefinition } from '@/report/sheet/definition';
import { openSection } from '@/report/sheet/editing';
import { areCostsOutdated } from '@/report/sheet/effects';
import { getJobSheetReport } from '@/report/sheet/report';
import type { JobWithSheet } from './useJobSheet';

type Sheet = JobWithSheet['jobSheet'];

/** Names the draft of a section, or of one of its items. */
export const toFormName = (sheetId: string, sectionName: string, itemKey = 'new') =>
  ['jobSheet', sheetId, sectionName, itemKey].join('/');

/** What the phone has more of a section than the gateway: a save got no answer, or a link closed the form. */
function findUnsavedDrafts({ id: sheetId, ...sheet }: Sheet, section: SectionDefinition) {
  const report = getJobSheetReport(sheet);
  // Its card can give the answer since, and then has no way into the form.
  if (section.type === 'boiler-customer-signature' && report.sections[section.name]) return [];
  return findDrafts(toFormName(sheetId, section.name, '')).filter((draft) => {
    const { id, name, values } = draft.getState();
    const key = name.split('/').at(-1);
    // A save may have got through after all.
    const stored = openSection(report, section, key === 'new' ? id : key);
    return !isSame(rebase(values, draft.getUntouched(), stored), stored);
  });
}

/** The first such section. Once the sheet is submitted nobody could send it any more. */
export const findUnsaved = (sheet: Sheet) =>
  sheet.definition.definition.sections.find(
    (section) => findUnsavedDrafts(sheet, section).length > 0,
  );

/** For the section's card: whether it has to be saved again. */
export const useIsUnsaved = (sheet: Sheet, section: SectionDefinition) =>
  useSyncExternalStore(drawerChanges.subscribe, () =>
    findUnsavedDrafts(sheet, section).some((draft) => !draft.isSaving()),
  );

/** Costs that were typed before the job turned out to be help by phone would be charged on top of it. */
export function dropOutdatedCosts({ id, report }: Sheet) {
  const costs = toFormName(id, 'job-costs', '');
  const now = getJobSheetReport({ report });
  dropDrafts(({ name, from }) => name.startsWith(costs) && areCostsOutdated(now, from));
}
