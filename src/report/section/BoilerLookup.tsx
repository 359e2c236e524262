import type { useBoilerAnswers } from '../boilers/useBoilerAnswers';
import type { Form } from '../fields/form';
import { JobSheetsLookupInput } from '../fields/lookups/JobSheetsLookupInput';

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
