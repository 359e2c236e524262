import { useSheetRates } from '../../costs/useSheetRates';
import type { FieldOptions } from '../fieldProps';
import type { Form } from '../form';
import { useFormState } from '../useForm';

/** The rate card for what a job sheet's form says. */
export function useFormRates(form: Form, options?: FieldOptions) {
  const chosen = useFormState(form, ({ values }) => values.rateType as string | undefined);
  if (!options?.job) throw new Error('A field for costs needs to know the job');
  return useSheetRates(options.job, chosen);
}
