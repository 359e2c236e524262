import { totalHours, type LabourItem } from '../costs/items';
import { boilerChecksCount, countCompletedFields } from './boilerChecks';
import type { FieldDefinition, SectionDefinition } from './definition';
import { safetyProcedures, type ServiceResult } from './jobOutcome';
import type { Report, Values } from './report';
import { holds, policies } from './rules';

/** "inconclusive": there is too little yet to judge. */
export type CheckResult = 'pass' | 'fail' | 'inconclusive';

type Checked = {
  report: Report;
  /** What is judged: a section's answers, or an item's. */
  values: Values | undefined;
  section: SectionDefinition;
};

const passIf = (isFine: boolean): CheckResult => (isFine ? 'pass' : 'fail');
const isFormEmpty = (values?: Values | null): values is undefined | null =>
  !values || Object.keys(values).length === 0;

/** A check that waits for the first answer. */
const onceStarted =
  (check: (values: Values) => CheckResult) =>
  ({ values }: Checked): CheckResult =>
    isFormEmpty(values) ? 'inconclusive' : check(values);

/** Of a section, by the names in its definition. */
export const sectionChecks: Record<string, (checked: Checked) => CheckResult> = {
  boilerSystemInfoComplete: onceStarted(({ manufacturer, model, variant, yearInstalled }) =>
    passIf(
      Boolean(yearInstalled) &&
        (Boolean(manufacturer && model) || [manufacturer, model, variant].includes('Other')),
    ),
  ),
  boilerChecksComplete: onceStarted((values) =>
    passIf(countCompletedFields(values) === boilerChecksCount),
  ),
  boilerJobOutcomeComplete: onceStarted((values) => {
    const procedure = safetyProcedures[values.serviceResult as ServiceResult];
    if (!procedure) return 'inconclusive';
    return passIf(Object.keys(procedure).every((name) => name in values));
  }),
  requireAgreedToSignature: ({ report }) => jobSheetChecks.requireAgreedToSignature(report),
  maxTotalLabourHours: ({ values, section }) => passIf(!findLabourProblem(section, values)),
  required: (checked) => (isSectionRequired(checked) ? checkFields(checked) : 'pass'),
};

/** What is wrong with the labour of a section as a whole. */
export function findLabourProblem({ validators }: SectionDefinition, values?: Values | null) {
  const limit = validators?.find(({ name }) => name === 'maxTotalLabourHours');
  const max = limit?.options?.max ?? Infinity;
  return totalHours(values?.labour as LabourItem[]) > max
    ? `Labour can not exceed ${max} hours`
    : undefined;
}

/** Of the whole report: whether it may be submitted. */
export const jobSheetChecks: Record<string, (report: Report) => CheckResult> = {
  /** Either that the customer signed, or that nobody could. */
  requireSignatureComplete({ sections }) {
    const signature = sections['customer-signature'];
    if (!signature) return 'inconclusive';
    return passIf('customerSignatureAvailable' in signature);
  },
  requireAgreedToSignature({ sections }) {
    const signature = sections.signature ?? {};
    return passIf(
      signature.agreeToElectronicSignature === 'YES' &&
        'yourGsrLicenseNumber' in signature &&
        'yourName' in signature,
    );
  },
};

const isSectionRequired = ({ section, report }: Checked) =>
  (section.requires ?? [])
    // Decides when a section can be opened, not whether it must be.
    .filter(({ rule }) => rule !== 'sectionsComplete')
    .every((rule) => holds(rule, report.sections, policies.sectionRequired));

function checkFields({ values, section }: Checked): CheckResult {
  if (isFormEmpty(values)) return 'inconclusive';
  if (!section.fields) return 'fail';
  const alsoRequired = getConditionallyRequiredFields(values, section);
  return passIf(
    getApplicableFields(values, section).every(
      (field) =>
        isFilledIn(field, values) &&
        !(alsoRequired.includes(field.name) && values[field.name] == null),
    ),
  );
}

/** The fields that apply, and those of them that need nothing more. */
export function getValidFields(values: Values, section: SectionDefinition) {
  const applicable = getApplicableFields(values, section);
  return { applicable, valid: applicable.filter((field) => isFilledIn(field, values)) };
}

const getApplicableFields = (values: Values, { fields }: SectionDefinition) =>
  (fields ?? []).filter(
    ({ __typename, requires }) =>
      __typename === 'Field' &&
      (requires ?? []).every((rule) => holds(rule, values, policies.checked)),
  );

/** With its reading, unless the check doesn't apply. */
const isFilledIn = (field: FieldDefinition, values: Values) =>
  hasWhatItNeeds(field, values) &&
  (!field.reading || values[field.name] === 'N/A' || hasWhatItNeeds(field.reading, values));

type Needing = { name: string; validationRules?: readonly string[] | null };
const hasWhatItNeeds = ({ name, validationRules }: Needing, values: Values) =>
  !validationRules?.includes('required') || values[name] != null;

/** Fields that are needed because another one is empty. */
function getConditionallyRequiredFields(values: Values, { validators }: SectionDefinition) {
  const { fieldToTest, testRules, fieldsToRequireIfTestPasses } =
    validators?.find(({ name }) => name === 'conditionalSectionFieldsRequirementValidator')
      ?.options ?? {};
  const applies = testRules?.every(({ name }) => name === 'isFalsy' && !values[fieldToTest!]);
  return (applies && fieldsToRequireIfTestPasses) || [];
}
