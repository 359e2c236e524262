import { isHidden, type FieldDefinition, type Rule, type SheetKind } from './definition';

/** Rules are read for several ends, and each takes them a little differently. */
export type Policy = {
  /** The rules that count. */
  knows: readonly string[];
  /** Whether all others hold. */
  unknownHolds: boolean;
  /** Whether a value answers its question: "", 0 and false may. */
  isAnswer(value: unknown): boolean;
};

const isPresent = (value: unknown) => value != null;

export const policies = {
  /** Whether a field shows on a sectioned sheet's forms and cards. */
  sectioned: {
    knows: ['fieldIsOneOf', 'fieldIsNotOneOf', 'fieldIsInRangeOf'],
    unknownHolds: true,
    isAnswer: isPresent,
  },
  /** Whether a field shows on a one-page sheet. */
  onePage: {
    knows: ['fieldIsOneOf', 'fieldIsNotOneOf', 'fieldIsInRangeOf'],
    unknownHolds: true,
    isAnswer: (value) => isPresent(value) && value !== '',
  },
  /** Whether a job sheet's checks mind a field. */
  checked: {
    knows: ['fieldIsOneOf', 'fieldIsNotOneOf'],
    unknownHolds: false,
    isAnswer: Boolean,
  },
  /** Whether a section has to be filled in, by the answers of the others. */
  sectionRequired: {
    knows: ['sectionFieldIsOneOf'],
    unknownHolds: true,
    isAnswer: Boolean,
  },
} satisfies Record<string, Policy>;

type Answers = Record<string, any>;
type Reading = (values: Answers, args: Rule['args'], isAnswer: Policy['isAnswer']) => boolean;

const isListed = (value: unknown, { values = [] }: Rule['args']) => values.includes(String(value));

const readings: Record<string, Reading> = {
  fieldIsOneOf: (values, args, isAnswer) =>
    isAnswer(values[args.field!]) && isListed(values[args.field!], args),
  fieldIsNotOneOf: (values, args, isAnswer) =>
    isAnswer(values[args.field!]) && !isListed(values[args.field!], args),
  /** Of a whole report. What hasn't been answered yet rules nothing out. */
  sectionFieldIsOneOf(sections, args, isAnswer) {
    const [section, field] = args.field!.split('.');
    const value = sections[section]?.[field];
    return !isAnswer(value) || isListed(value, args);
  },
  /** Holds for costs that can't be approved. The limit follows from the question that is asked. */
  fieldIsInRangeOf(values, { field }) {
    const cost = values[field!];
    const limit = 'validCost300' in values ? 300 : 'validCost200' in values ? 200 : undefined;
    if (!limit || !isPresent(cost) || cost === '') return false;
    return !(Number(cost) > 0 && Number(cost) < limit);
  },
};

/** Whether a rule holds for these answers: a form's, a section's, or all sections' by their names. */
export const holds = ({ rule, args }: Rule, values: Answers, policy: Policy) =>
  policy.knows.includes(rule) ? readings[rule](values, args, policy.isAnswer) : policy.unknownHolds;

/** Hidden fields always are: they keep what is saved. */
export const isShown = (field: FieldDefinition, values: Answers, kind: SheetKind) =>
  isHidden(field) ||
  !field.omitIfNotRequired ||
  field.__typename !== 'Field' ||
  (field.requires ?? []).every((rule) => holds(rule, values, policies[kind]));

/** Those that show on a job sheet's forms and cards, by the answers so far. */
export const getShownFields = <Field extends FieldDefinition>(
  fieldDefs: readonly Field[],
  values: Answers,
) => fieldDefs.filter((field) => isShown(field, values, 'sectioned'));
