import { isHidden, type FieldDefinition, type Requirement } from './definition';
import type { FormValues } from './form';

type Rule = (values: FormValues, args: Requirement['args']) => boolean;

const rules: Record<string, Rule> = {
  fieldIsOneOf: (values, { field, values: listed = [] }) =>
    isAnswered(values[field]) && listed.includes(String(values[field])),
  fieldIsNotOneOf: (values, { field, values: listed = [] }) =>
    isAnswered(values[field]) && !listed.includes(String(values[field])),
  /** Holds for costs that can't be approved. The limit follows from the question that is asked. */
  fieldIsInRangeOf(values, { field }) {
    const cost = values[field];
    const limit = 'validCost300' in values ? 300 : 'validCost200' in values ? 200 : undefined;
    if (!limit || !isAnswered(cost) || cost === '') return false;
    return !(Number(cost) > 0 && Number(cost) < limit);
  },
};

const isAnswered = (value: unknown) => value !== undefined && value !== null;

/** Whether a field applies, by the answers so far. A rule that the app doesn't know holds. */
const checkRequired = (values: FormValues, { __typename, requires }: FieldDefinition) =>
  __typename !== 'Field' ||
  (requires ?? []).every(({ rule, args }) => rules[rule]?.(values, args) ?? true);

/** Those on the form, by the answers so far. Hidden fields always are: they keep what is saved. */
export const getShownFields = (fieldDefs: readonly FieldDefinition[], values: FormValues) =>
  fieldDefs.filter(
    (field) => isHidden(field) || !field.omitIfNotRequired || checkRequired(values, field),
  );
