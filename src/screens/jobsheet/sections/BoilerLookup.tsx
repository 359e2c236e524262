import { chooseInSection, getBoilerLookups, type BoilerAnswers } from '@/report/boilers/levels';
import { useBoilers } from '@/report/boilers/useBoilers';
import type { Form } from '@/report/fields/form';
import { JobSheetsLookupInput } from '@/report/fields/lookups/JobSheetsLookupInput';
import { useFields } from '@/report/fields/useForm';

type Answers = BoilerAnswers & { isOtherManufacturer?: boolean };

/** What a job sheet's form knows of a boiler, what can be chosen next, and what a choice does. */
export function useBoilerAnswers(form: Form, names: readonly (keyof Answers)[]) {
  const catalogue = useBoilers();
  const answers = useFields<Answers>(form, names);
  const lookups = getBoilerLookups(catalogue, answers, 'sectioned');
  const choose = (choice: BoilerAnswers) =>
    form.change(chooseInSection(catalogue, answers, choice));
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
