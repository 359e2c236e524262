import type { TextInputProps } from 'react-native';
import type { IconName } from '@/ui/theme';
import type { Limit } from '../fields/valueRules';

/** Filled in a section at a time, as partners know it; or all on one page: certificates, the newer job sheet. */
export type SheetKind = 'sectioned' | 'onePage';

/** Named by the gateway, read by the app. Each rule has its own arguments. */
export type Rule = {
  rule: string;
  args: {
    /** The answer it looks at: a field's name, or "section.field". */
    field?: string;
    values?: readonly string[];
    sections?: readonly string[];
    choices?: readonly string[];
    photoField?: string;
  };
};

export type Option = { label: string; value: string };

/**
 * A field as a definition describes it. The app's own job forms are lists of these, too.
 * Several may share a name: each is one way to ask for the same value.
 */
export type FieldDefinition = {
  /** "Field" for those whose `requires` count; what else a definition lists always shows. */
  __typename?: string;
  name: string;
  type: string;
  title: string;
  subtitle?: string | null;
  unit?: string | null;
  /** How a card shows the value. */
  summary?: { type: string; title?: string | null } | null;
  /** A second value beside this one, kept under its own name. */
  reading?: { name: string; unit: string; validationRules?: readonly string[] | null } | null;
  /** When the field applies, by the answers to others. */
  requires?: readonly Rule[] | null;
  /** Leaves the form while it doesn't apply. */
  omitIfNotRequired?: boolean | null;
  validationRules?: readonly string[] | null;
  /** One-page sheets: the answer that stands there until another is given. */
  defaultValue?: unknown;
  /** The names of a group's fields, which the section lists like all others. */
  children?: readonly string[];
  config?: {
    hidden?: boolean;
    required?: boolean;
    options?: readonly (string | Option)[];
    min?: Limit;
    max?: Limit;
    regex?: string;
    autoCapitalize?: TextInputProps['autoCapitalize'];
    keyboard?: TextInputProps['keyboardType'];
    multiline?: boolean;
    icon?: IconName;
    maxLength?: number;
    showCharsLeft?: boolean;
    formula?: Formula;
    /** Names that are offered while a part is typed. */
    parts?: readonly string[];
  } | null;
};

export type Formula =
  | { operation: 'divide'; args: { numerator: string; denominator: string } }
  | { operation: 'multiply'; args: { field: string; multiplier: number } };

export type SectionDefinition = {
  /** Its key in the report. */
  name: string;
  /** Which card and which form it gets: see `sectionMappings`. */
  type: string;
  title?: string | null;
  config?: {
    /** It holds a list of items, each with a form of its own. */
    many?: boolean;
    countFieldsOnSummary?: boolean;
  } | null;
  validationRules?: readonly string[] | null;
  validators?: readonly Validator[];
  requires?: readonly Rule[] | null;
  effects?: readonly Rule[] | null;
  /** All of them, also those in groups, in the order of the form. */
  fields?: readonly FieldDefinition[] | null;
};

/** A check of a section with options of its own. */
type Validator = {
  name: string;
  options?: {
    max?: number;
    fieldToTest?: string;
    testRules?: readonly { name: string }[];
    fieldsToRequireIfTestPasses?: readonly string[];
  } | null;
};

export type SheetDefinition = {
  id: string;
  definition: {
    sections: readonly SectionDefinition[];
    validationRules?: readonly string[] | null;
  };
};

export const isHidden = ({ type, config }: FieldDefinition) =>
  type === 'hidden' || config?.hidden === true;

/** A choice may be given as its text alone. */
export const getFieldOptions = (field?: FieldDefinition): Option[] =>
  (field?.config?.options ?? []).map((option) =>
    typeof option === 'string' ? { label: option, value: option } : option,
  );

export const getSection = (definition: SheetDefinition | null | undefined, name: string) =>
  definition?.definition.sections.find((section) => section.name === name);

/** What the questions with fixed answers offer. */
export const passOrFail = [
  { label: 'Pass', value: 'PASS' },
  { label: 'Fail', value: 'FAIL' },
  { label: 'N/A', value: 'N/A' },
];

export const yesOrNo = [
  { label: 'Yes', value: 'YES' },
  { label: 'No', value: 'NO' },
];

export const yesNoOrNA = [...yesOrNo, { label: 'N/A', value: 'N/A' }];
