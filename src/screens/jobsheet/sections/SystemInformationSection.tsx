import { useMemo } from 'react';
import { useEffectOnce } from '@/core/react/hooks';
import { asksForBoiler, boilerFieldNames } from '@/report/boilers/levels';
import type { SectionProps } from '@/report/fields/fieldProps';
import type { Form } from '@/report/fields/form';
import { otherOption } from '@/report/fields/lookups/lookup';
import { SectionFields } from '@/report/fields/SectionFields';
import { useField } from '@/report/fields/useForm';
import { getSectionFields } from '@/report/sheet/fieldTree';
import { Field } from '@/ui/kit/Field';
import { Stack } from '@/ui/kit/Stack';
import { BoilerLookup, useBoilerAnswers } from './BoilerLookup';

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
