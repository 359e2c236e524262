import { equal } from '@wry/equality';
import { useEffect, useState } from 'react';
import type { Form } from '@/report/fields/form';
import type { SectionDefinition } from '@/report/sheet/definition';
import { saveSection } from '@/report/sheet/editing';
import type { Report, Values } from '@/report/sheet/report';

/** What was typed into a section and isn't stored yet. */
export type KeptSection = {
  /** A new item has its key from the moment that its form opens: saved twice, it stands once. */
  itemKey?: string;
  values: Values;
  /** All that was on the form, also what had no value. */
  names: string[];
};

export const toKept = (form: Form, itemKey?: string): KeptSection => {
  const { values } = form.getState();
  return { itemKey, values, names: Object.keys(values) };
};

/** Under which the phone keeps a section, or one of its items. */
export const toFormName = (sheetId: string, sectionName: string, itemKey = 'new') =>
  ['jobSheet', sheetId, sectionName, itemKey].join('/');

/** Whether saving it would change its section. */
export function isMissing(
  report: Report,
  section: SectionDefinition,
  { values, names, itemKey }: KeptSection,
) {
  const saved = saveSection(report, section, { values, asked: names, itemKey });
  return !equal(saved.sections[section.name], report.sections[section.name]);
}

/** With what a section's form opens: what is stored, and over it what was typed since. */
export function restore(stored: Values, kept?: KeptSection): Values {
  if (!kept) return stored;
  const untouched = Object.entries(stored).filter(([name]) => !kept.names.includes(name));
  return { ...Object.fromEntries(untouched), ...kept.values };
}

/** Saves that are on their way, by the name of their form. None of them rejects. */
const underway = new Map<string, Promise<unknown>>();

export function noteSave(formName: string, save: Promise<unknown>) {
  underway.set(formName, save);
  void save.then(() => underway.get(formName) === save && underway.delete(formName));
}

/**
 * Whether the section is being saved from a form that was left meanwhile. It opens once that has ended:
 * with what is stored then, or with what was typed.
 */
export function useIsBeingSaved(formName: string) {
  const [save, setSave] = useState(() => underway.get(formName));
  useEffect(() => void save?.then(() => setSave(undefined)), [save]);
  return save !== undefined;
}
