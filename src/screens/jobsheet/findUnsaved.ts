import { useSyncExternalStore } from 'react';
import { drawerChanges, dropDrafts, findDrafts } from '@/core/drafts/drawer';
import { isSame, rebase } from '@/core/drafts/rebase';
import type { SectionDefinition } from '@/report/sheet/definition';
import { openSection, readBack } from '@/report/sheet/editing';
import { areCostsOutdated } from '@/report/sheet/effects';
import { getItems, getJobSheetReport } from '@/report/sheet/report';
import { getSectionTitle } from '@/report/sheet/sectionMappings';
import type { JobWithSheet } from './useJobSheetData';

type Sheet = JobWithSheet['jobSheet'];

/** Names the draft of a section, or of one of its items. */
export const toFormName = (sheetId: string, sectionName: string, itemKey = 'new') =>
  ['jobSheet', sheetId, sectionName, itemKey].join('/');

/** What was typed in a section and the gateway hasn't got: a save had no answer, or a link closed the form. */
function findUnsavedDrafts({ id: sheetId, ...sheet }: Sheet, section: SectionDefinition) {
  const report = getJobSheetReport(sheet);
  // The answer may have been given on its card since, and that no longer leads into the form.
  if (section.type === 'boiler-customer-signature' && report.sections[section.name]) return [];
  const items = getItems(report.sections[section.name]);
  return findDrafts(toFormName(sheetId, section.name, '')).filter((draft) => {
    const { id, name, from, values, tried = [] } = draft.getState();
    // They would be charged on top of the price for help by phone.
    if (section.name === 'job-costs' && areCostsOutdated(report, from)) return false;
    const key = name.split('/').at(-1);
    const isNew = key === 'new';
    // An item that was deleted elsewhere has no card any more.
    if (section.config?.many && !isNew && !items.some((item) => item.key === key)) return false;
    // A save may have got through after all.
    const stored = openSection(report, section, isNew ? id : key);
    const own = tried.length > 0 ? readBack(section, values) : values;
    return (
      tried.some((each) => !isSame(readBack(section, each), own)) ||
      !isSame(rebase(own, draft.getUntouched(), stored), stored)
    );
  });
}

/** What to do about the first of them. Once the sheet is submitted nobody could send it any more. */
export function findUnsaved(sheet: Sheet) {
  for (const section of sheet.definition.definition.sections) {
    const [draft] = findUnsavedDrafts(sheet, section);
    if (!draft) continue;
    const isNew = draft.getState().name === toFormName(sheet.id, section.name);
    return `${getSectionTitle(section)}: not saved yet. ${toWayBack(section, isNew)}`;
  }
  return undefined;
}

/** Something new has no card of its own: the form that adds the next one offers it. */
export const toWayBack = ({ config }: SectionDefinition, isNew: boolean) =>
  config?.many && isNew ? 'Press "ADD", then "Continue"' : 'Open it and save';

/** For the card that opens the form of a section or an item: whether that has to be saved again. */
export const useIsUnsaved = (sheet: Sheet, section: SectionDefinition, itemKey?: string) =>
  useSyncExternalStore(drawerChanges.subscribe, () =>
    findUnsavedDrafts(sheet, section).some(
      (draft) =>
        draft.getState().name === toFormName(sheet.id, section.name, itemKey) && !draft.isSaving(),
    ),
  );

/** Drops what is of no more use: what the gateway has after all, or has no place for any more. */
export function dropOutdated(sheet: Sheet) {
  for (const section of sheet.definition.definition.sections) {
    const unsaved = findUnsavedDrafts(sheet, section);
    const outdated = findDrafts(toFormName(sheet.id, section.name, '')).filter(
      (draft) => !unsaved.includes(draft) && !draft.isOpen() && !draft.isSaving(),
    );
    for (const draft of outdated) dropDrafts(({ id }) => id === draft.getState().id);
  }
}
