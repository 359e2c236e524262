import { format, parseISO } from '@/core/time/dates';
import type { SectionDefinition, SheetKind } from './definition';
import type { Values } from './report';

/** For kinds of fields whose value is stored in another form than it is typed. */
type StoredForm = { toApiValue(typed: unknown): unknown; toFormValue(stored: unknown): unknown };

/** By the type of the field. */
const storedForms: Record<SheetKind, Record<string, StoredForm>> = {
  sectioned: { isodate: { toApiValue: toISODay, toFormValue: toTypedDay } },
  onePage: {},
};

const transformValues =
  (step: keyof StoredForm) =>
  ({ fields }: SectionDefinition, values: Values, kind: SheetKind): Values =>
    Object.fromEntries(
      Object.entries(values).map(([name, value]) => {
        const type = fields?.find((field) => field.name === name)?.type ?? '';
        const form = storedForms[kind][type];
        return [name, form ? form[step](value) : value];
      }),
    );

/** What is typed, as the report has it. */
export const serialiseValues = transformValues('toApiValue');

/** What the report has, as it is typed. */
export const deserialiseValues = transformValues('toFormValue');

/** "05-03-2021" as "2021-03-05", and "" for what is no day since 1600. A year of two digits is one of ours. */
export function toISODay(typed: unknown) {
  const parts = /^(\d{1,2})([-/.])(\d{1,2})\2((?:1[6-9]|[2-9]\d)?\d\d)$/.exec(
    String(typed ?? '').trim(),
  );
  if (!parts) return '';
  const [, day, , month, year] = parts;
  const iso = `${year.padStart(4, '20')}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
  return isDay(iso) ? iso : '';
}

/** The day that a stored date or time names, wherever the phone is. */
export function toTypedDay(stored: unknown) {
  if (stored == null || stored === '') return stored;
  const iso = String(stored).slice(0, 10);
  return isDay(iso) ? format(parseISO(iso), 'dd-MM-yyyy') : '';
}

const isDay = (iso: string) =>
  /^\d{4}-\d\d-\d\d$/.test(iso) && !Number.isNaN(parseISO(iso).getTime());
