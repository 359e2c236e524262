import { useMemo } from 'react';
import { useEffectOnce } from '@/core/react/hooks';
import { Field } from '@/ui/kit/Field';
import { Stack } from '@/ui/kit/Stack';
import { asksForBoiler, boilerFieldNames } from '../boilers/levels';
import type { SectionProps } from '../fields/fieldProps';
import type { Form } from '../fields/form';
import { otherOption } from '../fields/lookups/lookup';
import { useField } from '../fields/useForm';
import { getSectionFields } from '../sheet/fieldTree';
import { BoilerLookup, useBoilerAnswers } from './BoilerLookup';
import { SectionFields } from './SectionFields';

/** Which boiler it is, and what else the definition asks about it. */
export function SystemInformationSection({ form, section, job }: SectionProps) {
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
  const boiler = useBoilerAnswers(form, names);
  const { manufacturer, model } = boiler.answers;

  const hasModel = manufacturer !== otherOption.value;
  const hasVariant = hasModel && model !== otherOption.value;
  return (
    <>
      <BoilerLookup form={form} boiler={boiler} level="systemType" />
      <BoilerLookup form={form} boiler={boiler} level="manufacturer" />
      {hasModel ? (
        <BoilerLookup form={form} boiler={boiler} level="model" />
      ) : (
        <Field title="Model" value="N/A" />
      )}
      {hasVariant ? (
        <BoilerLookup form={form} boiler={boiler} level="variant" />
      ) : (
        <Field title="Variant" value="N/A" />
      )}
    </>
  );
}
