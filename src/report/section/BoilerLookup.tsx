import { chooseOnJobSheet, getBoilerLookups, type BoilerAnswers } from '../boilers/levels';
import { useBoilers } from '../boilers/useBoilers';
import type { Form } from '../fields/form';
import { JobSheetsLookupInput } from '../fields/lookups/JobSheetsLookupInput';
import { useFields } from '../fields/useForm';

type Answers = BoilerAnswers & { isOtherManufacturer?: boolean };

/** What a job sheet's form knows of a boiler, what can be chosen next, and what a choice does. */
export function useBoilerAnswers(form: Form, names: readonly (keyof Answers)[]) {
  const catalogue = useBoilers();
  const answers = useFields<Answers>(form, names);
  const lookups = getBoilerLookups(catalogue, answers);
  const choose = (choice: BoilerAnswers) =>
    form.change(chooseOnJobSheet(catalogue, answers, choice));
  return { answers, lookups, choose };
}

const titles = {
  systemType: 'System type',
  manufacturer: 'Manufacturer',
  model: 'Model',
  variant: 'Variant',
};

type Props = {
  form: Form;
  boiler: ReturnType<typeof useBoilerAnswers>;
  level: keyof typeof titles;
};

/** One step on the way to a boiler. Only the types are all known: a make or model may be typed. */
export const BoilerLookup = ({ form, boiler: { lookups, choose }, level }: Props) => (
  <JobSheetsLookupInput
    form={form}
    name={level}
    testID={`${titles[level].toLowerCase().replace(' ', '-')}-input`}
    title={titles[level]}
    lookup={lookups[level]}
    canAddOtherOptions={level !== 'systemType'}
    onSelect={(name) => choose({ [level]: name })}
  />
);
