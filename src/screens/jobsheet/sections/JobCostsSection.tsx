import { useEffect, useMemo } from 'react';
import { useFormRates } from '@/report/costs/useRateCard';
import { FieldPicker } from '@/report/fields/FieldPicker';
import type { SectionProps } from '@/report/fields/fieldProps';
import { PlainFields } from '@/report/fields/SectionFields';
import { useFormState } from '@/report/fields/useForm';
import type { FieldDefinition } from '@/report/sheet/definition';
import { Stack } from '@/ui/kit/Stack';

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
  const chosen = useFormState(form, () => form.getValue('rateType'));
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
