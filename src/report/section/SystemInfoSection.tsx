import { useMemo } from 'react';
import { useEffectOnce } from '@/core/react/useEffectOnce';
import { Field } from '@/ui/kit/Field';
import { Stack } from '@/ui/kit/Stack';
import { otherOption } from '../boilers/lookup';
import { useBoilerAnswers } from '../boilers/useBoilerAnswers';
import type { Form } from '../fields/form';
import { JobSheetsLookupInput } from '../fields/lookups/JobSheetsLookupInput';
import { useField } from '../fields/useForm';
import { getSectionFields } from '../sheet/fieldTree';
import { asksForBoiler, boilerFieldNames } from '../sheet/systemInfo';
import { SectionFields } from './SectionFields';
import type { SectionProps } from './SectionProps';

/** Which boiler it is, and what else the definition asks about it. */
export function SystemInfoSection({ form, section, job }: SectionProps) {
  // The partner's own word for the boiler counts only until somebody has looked at it.
  useField(form, 'notCaptured');
  useEffectOnce(() => form.fillIn('notCaptured', false));

  const fields = useMemo(() => getSectionFields(section, boilerFieldNames), [section]);
  const options = useMemo(() => ({ job }), [job]);
  return (
    <Stack spaceBetween={3}>
      {asksForBoiler(section) && <BoilerFields form={form} />}
      <SectionFields form={form} fields={fields} options={options} />
    </Stack>
  );
}

const names = ['systemType', 'manufacturer', 'isOtherManufacturer', 'model', 'variant'] as const;

function BoilerFields({ form }: { form: Form }) {
  const { answers, lookups, choose } = useBoilerAnswers(form, names);

  const isOther = (name?: string | null) => name === otherOption.value;
  const hasNoModel = isOther(answers.manufacturer);
  return (
    <>
      <JobSheetsLookupInput
        form={form}
        name="systemType"
        testID="system-type-input"
        title="System type"
        lookup={lookups.systemType}
        canAddOtherOptions={false}
        onSelect={(systemType) => choose({ systemType })}
      />
      <JobSheetsLookupInput
        form={form}
        name="manufacturer"
        testID="manufacturer-input"
        title="Manufacturer"
        lookup={lookups.manufacturer}
        onSelect={(manufacturer) => choose({ manufacturer })}
      />
      {hasNoModel ? (
        <Field title="Model" value="N/A" />
      ) : (
        <JobSheetsLookupInput
          form={form}
          name="model"
          testID="model-input"
          title="Model"
          lookup={lookups.model}
          onSelect={(model) => choose({ model })}
        />
      )}
      {hasNoModel || isOther(answers.model) ? (
        <Field title="Variant" value="N/A" />
      ) : (
        <JobSheetsLookupInput
          form={form}
          name="variant"
          testID="variant-input"
          title="Variant"
          lookup={lookups.variant}
          onSelect={(variant) => choose({ variant })}
        />
      )}
    </>
  );
}
