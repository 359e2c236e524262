import type { JobCostsPreApprovalInput } from '@/api/types';
import { formatAsMoney } from '@/core/money';
import { boilerMakes } from '@/jobs/costsPreApproval';
import type { FieldDefinition, Rule } from '@/report/sheet/definition';

const is = (field: string, value: string): Rule => ({
  rule: 'fieldIsOneOf',
  args: { field, values: [value] },
});
const isNot = (field: string, value: string): Rule => ({
  ...is(field, value),
  rule: 'fieldIsNotOneOf',
});
const isTooHigh: Rule = { rule: 'fieldIsInRangeOf', args: { field: 'totalCost' } };

const ask = (
  type: string,
  name: string,
  title: string,
  requires: Rule[],
  config?: FieldDefinition['config'],
): FieldDefinition => ({
  __typename: 'Field',
  type,
  name,
  title,
  requires,
  omitIfNotRequired: true,
  config,
});

const isBelow300 = 'Is the total repair cost less than £300 including VAT? *';
const isBelow200 = 'Is the total repair cost less than £200 including VAT? *';
const partsCost = 'What is the total cost of the parts inc VAT? *';
const above0 = { value: 0.0001 };

/** What is asked about a repair's costs: each answer decides what comes next. */
export const CostsPreApprovalFields = [
  ask('question', 'policyCovered', 'Are you satisfied the repair is covered by the policy? *', []),
  ask('question', 'boilerRelated', 'Is the repair boiler related? *', [is('policyCovered', 'YES')]),
  ask('choice', 'boilerMake', 'Boiler Make *', [is('boilerRelated', 'YES')], {
    options: boilerMakes,
  }),
  ask('question', 'validCost300', isBelow300, [is('boilerMake', 'worcester_bosch')]),
  ask('question', 'validCost300', isBelow300, [is('boilerRelated', 'NO')]),
  ask('question', 'validCost200', isBelow200, [
    is('boilerRelated', 'YES'),
    isNot('boilerMake', 'worcester_bosch'),
  ]),
  ask('money', 'totalCost', partsCost, [is('validCost200', 'YES')], {
    min: above0,
    max: { value: 199.9999 },
  }),
  ask('money', 'totalCost', partsCost, [is('validCost300', 'YES')], {
    min: above0,
    max: { value: 299.9999 },
  }),
  ask('no-approval', 'noAuthorise', 'noAuthorise', [is('policyCovered', 'NO')]),
  ask('no-approval', 'noAuthorise', 'noAuthorise', [is('validCost200', 'NO')]),
  ask('no-approval', 'noAuthorise', 'noAuthorise', [is('validCost300', 'NO')]),
  ask('no-approval', 'noAuthorise', 'noAuthorise', [isTooHigh]),
];

export type CostsAnswers = Partial<JobCostsPreApprovalInput>;

/** The parts' cost as the gateway takes it: "45.00"; "NaN" while none is entered. */
export const getTotalCost = ({ totalCost }: CostsAnswers) =>
  formatAsMoney(parseFloat(totalCost ?? ''), '');

/** What is sent of answers that got as far as the costs. */
export const toPreApproval = (answers: CostsAnswers) =>
  ({
    boilerMake: 'None',
    ...answers,
    totalCost: getTotalCost(answers),
    validCost: answers.validCost200 || answers.validCost300,
  }) as JobCostsPreApprovalInput;
