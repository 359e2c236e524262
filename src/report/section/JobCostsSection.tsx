import { useEffect, useMemo } from 'react';
import { Stack } from '@/ui/kit/Stack';
import { useFormRates } from '../costs/useRateCard';
import { FieldPicker } from '../fields/FieldPicker';
import type { SectionProps } from '../fields/fieldProps';
import { useFormState } from '../fields/useForm';
import type { FieldDefinition } from '../sheet/definition';
import { PlainFields } from './SectionFields';

/** Keeps the kind of rate on the form, whether or not the definition asks for it. */
const rateType: FieldDefinition = { name: 'rateType', type: 'hidden', title: 'Rate' };
const totals: FieldDefinition = {
  name: 'invoiceGross',
  type: 'invoice-totals',
  title: 'Invoice gross',
};

/** What the partner is asked to pay. */
export function JobCostsSection({ form, section, job }: SectionProps) {
  const options = useMemo(() => ({ job }), [job]);
  const chosen = useFormState(form, ({ values }) => values.rateType);
  const counting = useFormRates(form, options)?.rate.type;
  // The job may have no rate of the kind that was chosen, and help by phone has its own.
  useEffect(() => {
    if (counting && counting !== chosen) form.fillIn('rateType', counting);
  }, [form, counting, chosen]);

  return (
    <Stack spaceBetween={3}>
      <FieldPicker form={form} field={rateType} />
      <PlainFields form={form} section={section} options={options} />
      <FieldPicker form={form} field={totals} options={options} />
    </Stack>
  );
}
