import type { ImageFile } from '@/device/images';
import { divide } from '../fields/formula';
import { findProblem, toTextRules } from '../fields/valueRules';
import type { FieldDefinition, SectionDefinition, SheetDefinition } from './definition';
import { saveSection } from './editing';
import { passGroupRules } from './fieldTree';
import { deleteItem, getItems, setSection, type Report, type Values } from './report';
import { isShown } from './rules';

/** Certificates and the one-page job sheet judge a section by its fields. */
export type OnePageSection = {
  hasValues: boolean;
  isValid: boolean;
  summary: 'Complete' | 'Incomplete' | 'Tap to Add';
  /** How many questions it asks by the answers so far, and how many of them are answered. */
  questions: number;
  answered: number;
};

const isGroupType = ({ type }: FieldDefinition) => type === 'group' || type === 'sub-group';
const isKey = ({ type }: FieldDefinition) => type === 'uuid';
const asksNothing = (field: FieldDefinition) =>
  isGroupType(field) || isKey(field) || ['warning', 'calculated'].includes(field.type);

/** The name under which a report has a field's value. Some kinds have a fixed one. */
export const getStoredName = ({ type, name }: FieldDefinition) =>
  ['signature', 'labour', 'parts'].includes(type) ? type : name;

export const isFieldRequired = (
  { validationRules }: FieldDefinition,
  section: SectionDefinition,
): boolean =>
  Boolean(
    validationRules?.includes('required') ||
    (section.validationRules?.includes('required') && !validationRules?.includes('optional')),
  );

/** As they stand on the form: with the rules of their groups, and titles that say what is optional. */
export function getOnePageFields(section: SectionDefinition): FieldDefinition[] {
  const fields = passGroupRules(section.fields ?? []);
  const isOptional = (field: FieldDefinition) => {
    if (field.type === 'warning' || isFieldRequired(field, section)) return false;
    const group = fields.find(
      ({ type, children }) => type === 'group' && children?.includes(field.name),
    );
    return field.type === 'group' || Boolean(group && isFieldRequired(group, section));
  };
  return fields.map((field) =>
    isOptional(field) ? { ...field, title: `${field.title} (optional)` } : field,
  );
}

/**
 * The fields that show by the answers so far, and the answers that still count. A group that doesn't
 * apply takes all below it along.
 */
export function applyRules(section: SectionDefinition, values: Values) {
  const fields = passGroupRules(section.fields ?? []);
  const groups = fields.filter(isGroupType);
  const applies = (field: FieldDefinition, answers: Values): boolean =>
    isShown({ ...field, __typename: 'Field' }, answers, 'onePage') &&
    groups
      .filter(({ children }) => children?.includes(field.name))
      .every((group) => applies(group, answers));

  // What left the form answers nothing for others, though it would be back with its field.
  let answers = values;
  for (;;) {
    const shown = fields.filter((field) => applies(field, answers));
    const out = new Set(fields.filter((field) => !shown.includes(field)).map(getStoredName));
    shown.forEach((field) => out.delete(getStoredName(field)));
    const left = Object.entries(answers).filter(([name]) => !out.has(name));
    if (left.length === Object.keys(answers).length) return { shown, answers };
    answers = Object.fromEntries(left);
  }
}

const isEmpty = (value: unknown) =>
  value == null || value === '' || (Array.isArray(value) && !value.length);

/** A default was not filled in by anybody. */
function hasValue(field: FieldDefinition, values: Values) {
  const value = values[getStoredName(field)];
  if (field.type === 'signature') return Boolean((value as Signature | undefined)?.signatureDate);
  return !isKey(field) && !isEmpty(value) && value !== field.defaultValue;
}

/** A customer's signature: stored, or still only on this phone. Without either none could be had on that day. */
export type Signature = { signatureDate?: string; url?: string; drawing?: ImageFile };

/** Whether a field that shows needs nothing more. */
export function isFieldValid(field: FieldDefinition, section: SectionDefinition, values: Values) {
  if (!hasValue(field, values)) return asksNothing(field) || !isFieldRequired(field, section);
  const { min, max, regex } = field.config ?? {};
  const value = values[getStoredName(field)];
  return typeof value !== 'string' || !findProblem(value, { min, max, ...toTextRules({ regex }) });
}

/** How a section fares, or one of its items: by what is saved, or by the values of its open form. */
export function readOnePageSection(section: SectionDefinition, values: Values): OnePageSection {
  const { shown, answers } = applyRules(section, values);
  const asked = shown.filter((field) => !asksNothing(field));
  const hasValues = asked.some((field) => hasValue(field, answers));
  const isValid = shown.every((field) => isFieldValid(field, section, answers));
  return {
    hasValues,
    isValid,
    summary: !hasValues ? 'Tap to Add' : isValid ? 'Complete' : 'Incomplete',
    questions: asked.length,
    answered: asked.filter((field) => !isEmpty(answers[getStoredName(field)])).length,
  };
}

/** What is saved of a section, or of one of its items. */
export const getSavedValues = (report: Report, name: string, itemKey?: string): Values => {
  const values = report.sections[name] ?? {};
  return itemKey ? (getItems(values).find(({ key }) => key === itemKey) ?? {}) : values;
};

/** With what a section's form opens: what is saved, and the definition's answers for the rest. */
export function openOnePageSection(section: SectionDefinition, saved: Values, newKey: string) {
  const fields = section.fields ?? [];
  const values = { ...saved };
  for (const field of fields.filter((each) => !isGroupType(each))) {
    const name = getStoredName(field);
    values[name] = saved[name] || (isKey(field) ? newKey : (field.defaultValue ?? undefined));
  }
  return values;
}

/** The report with a section as its form has it. Answers that no longer apply go, an empty section leaves no trace. */
export function saveOnePageSection(
  report: Report,
  section: SectionDefinition,
  { values, itemKey }: { values: Values; itemKey?: string },
) {
  const { shown, answers } = applyRules(section, values);
  const calculated = shown
    .filter(({ type }) => type === 'calculated')
    .map(({ name, config }) => [name, divide(config?.formula, answers).value]);
  const edit = {
    values: { ...answers, ...Object.fromEntries(calculated) },
    asked: [...(section.fields ?? []).map(getStoredName), ...Object.keys(values)],
    itemKey,
  };
  return withoutEmpty(saveSection(report, section, edit, 'onePage'), section.name);
}

/** The report with the definition's own answers, also in sections that nobody has opened. */
export const addDefaults = (
  report: Report,
  { definition }: SheetDefinition,
  newKey: () => string,
) =>
  definition.sections
    .filter(({ config }) => !config?.many)
    .reduce((filled, section) => {
      const saved = getSavedValues(report, section.name);
      return saveOnePageSection(filled, section, {
        values: openOnePageSection(section, saved, newKey()),
      });
    }, report);

export const deleteOnePageItem = (report: Report, name: string, key: string) =>
  withoutEmpty(deleteItem(report, name, key), name);

function withoutEmpty(report: Report, name: string): Report {
  const values = report.sections[name] ?? {};
  if (!Object.values(values).every(isEmpty)) return report;
  const { [name]: _, ...sections } = setSection(report, name, null).sections;
  return { ...report, sections };
}
