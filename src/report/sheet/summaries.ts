import { getFieldOptions, type FieldDefinition } from './definition';
import type { Values } from './report';
import { toTypedDay } from './storedValues';

type CheckValue = 'PASS' | 'FAIL' | 'N/A';

/** A row on a section's card. */
export type SummaryRow = {
  title: string;
  text?: string;
  /** Drawn as a mark, behind the text. */
  status?: CheckValue;
  /** Something has yet to be filled in. */
  isMissing?: boolean;
  /** A text of any length, which stands under its title. */
  isLong?: boolean;
};

type Summarise = (
  value: unknown,
  field: FieldDefinition,
  values: Values,
) => Omit<SummaryRow, 'title'>;

const orMissing = (text: unknown, unit?: string | null) =>
  text == null || text === ''
    ? { isMissing: true }
    : { text: unit ? `${text} ${unit}` : String(text) };

const toStatus = (value: unknown) =>
  value === 'PASS' || value === 'FAIL' || value === 'N/A' ? value : undefined;

const asLongText: Summarise = (value, field) => {
  const label = getFieldOptions(field).find((option) => option.value === value)?.label;
  return { text: label ?? (String(value ?? '') || '-'), isLong: true };
};

/** By a field's summary type. Costs aren't here: they need the job's rates. */
const summaries: Record<string, Summarise> = {
  'check-summary': (value) => ({ status: toStatus(value), isMissing: !toStatus(value) }),
  'check-with-reading-summary'(value, { reading }, values) {
    const status = toStatus(value);
    const { text } = orMissing(values[reading!.name], reading!.unit) as { text?: string };
    const isMissing = text ? !status : status !== 'N/A';
    return { text, status: isMissing ? undefined : status, isMissing };
  },
  'reading-summary': (value, { unit }) => orMissing(value, unit),
  'question-summary': (value) => orMissing(value),
  'number-summary': (value) => orMissing(value),
  'date-summary': (value) => orMissing(toTypedDay(value)),
  'string-summary': asLongText,
  string: asLongText,
};

/** What a card says about a field; nothing for one that it leaves out. */
export function summariseField(field: FieldDefinition, values: Values): SummaryRow | undefined {
  const { type = 'none', title } = field.summary ?? {};
  if (type === 'none') return undefined;
  const summarise = summaries[type];
  if (!summarise || (type === 'check-with-reading-summary' && !field.reading)) {
    return { title: `Unknown summary ${type} for ${field.name}` };
  }
  return { title: title || field.title, ...summarise(values[field.name], field, values) };
}
