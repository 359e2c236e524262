import { getValidFields } from './checks';
import type { SectionDefinition, SheetKind } from './definition';
import { runEffects } from './effects';
import { getItems, setItem, setSection, type Item, type Report, type Values } from './report';
import { isShown } from './rules';
import { deserialiseValues, serialiseValues } from './storedValues';

/** What is saved of a section, or of one of its items. */
function getSaved(report: Report, { name, config }: SectionDefinition, itemKey?: string): Values {
  const values = report.sections[name] ?? {};
  return config?.many ? (getItems(values).find(({ key }) => key === itemKey) ?? {}) : values;
}

/** With what a section's form opens. */
export const openSection = (report: Report, section: SectionDefinition, itemKey?: string) =>
  deserialiseValues(section, getSaved(report, section, itemKey), 'sectioned');

/** A form's values as a save leaves them: dates are written otherwise, and what doesn't apply is gone. */
export function readBack(section: SectionDefinition, values: Values): Values {
  const left = withoutLeftOut(section, values, 'sectioned');
  const stored = serialiseValues(section, left, 'sectioned');
  const read = deserialiseValues(section, stored, 'sectioned');
  // Half a date can't be saved. It is still there.
  return { ...left, ...withoutThose(read, (_, value) => isEmpty(value)) };
}

/** The report with an item as its form found it, if that was deleted since: it comes back whole or not at all. */
export function restoreItem(report: Report, section: SectionDefinition, found: Values) {
  const isGone =
    section.config?.many &&
    'key' in found &&
    !getItems(report.sections[section.name]).some(({ key }) => key === found.key);
  return isGone
    ? setItem(report, section.name, serialiseValues(section, found, 'sectioned') as Item)
    : undefined;
}

export type SectionEdit = {
  /** What is on the form. */
  values: Values;
  /** The names of all that has been on it, also of what has left it. */
  asked: readonly string[];
  /** In a repeating section: the item's key, or a new one that was made as the form opened. */
  itemKey?: string;
};

/** The report with a section as its form has it. What the form never asked for stays. */
export function saveSection(
  report: Report,
  section: SectionDefinition,
  edit: SectionEdit,
  kind: SheetKind,
) {
  const { values, itemKey } = edit;
  const asked = new Set(edit.asked);
  const unasked = withoutThose(getSaved(report, section, itemKey), (name) => asked.has(name));
  const all = withoutLeftOut(section, { ...unasked, ...values }, kind);
  const answers = {
    ...withoutThose(unasked, (name) => !(name in all)),
    // What is empty would count as an answer.
    ...withoutThose(serialiseValues(section, values, kind), (_, value) => isEmpty(value)),
  };
  const record = kind === 'onePage' ? answers : withEmptyLists(section, answers, values);
  const saved = section.config?.many
    ? setItem(report, section.name, { ...record, key: itemKey! })
    : setSection(report, section.name, record);
  return runEffects(saved, section);
}

const isEmpty = (value: unknown) =>
  value === undefined || value === '' || (Array.isArray(value) && value.length === 0);

/** Beside a list on the form: it isn't answered without a row. It is never stored. */
export const toFirstRow = (list: string) => `${list}[0]`;

/** An empty list answers what is asked, once it was on the form: there was no labour, or no part. */
function withEmptyLists(section: SectionDefinition, answers: Values, values: Values): Values {
  const { applicable, valid } = getValidFields(answers, section);
  const empty = applicable.filter(
    (field) =>
      !valid.includes(field) &&
      ['labour', 'parts'].includes(field.type) &&
      field.name in values &&
      !(toFirstRow(field.name) in values),
  );
  return { ...answers, ...Object.fromEntries(empty.map(({ name }) => [name, []])) };
}

const withoutThose = (values: Values, isOut: (name: string, value: unknown) => boolean): Values =>
  Object.fromEntries(Object.entries(values).filter(([name, value]) => !isOut(name, value)));

/** The answers for which the others leave room. What has gone may have been what others depend on. */
function withoutLeftOut(section: SectionDefinition, values: Values, kind: SheetKind): Values {
  const left = withoutThose(values, (name) => isLeftOut(name, section, values, kind));
  const isDone = Object.keys(left).length === Object.keys(values).length;
  return isDone ? left : withoutLeftOut(section, left, kind);
}

/** Whether the other answers leave no room for it: not for its field, nor for that whose reading it is. */
function isLeftOut(name: string, { fields }: SectionDefinition, values: Values, kind: SheetKind) {
  const owners = (fields ?? []).filter(
    (field) => field.name === name || field.reading?.name === name,
  );
  return owners.length > 0 && !owners.some((field) => isShown(field, values, kind));
}
