import { Input } from '@/ui/kit/Input';
import {
  chooseOnOnePage,
  getBoilerLookups,
  isBoiler,
  type BoilerAnswers,
} from '../../boilers/levels';
import { useBoilers } from '../../boilers/useBoilers';
import type { FieldProps } from '../fieldProps';
import { LookupInput } from '../lookups/LookupInput';
import { useField, useFormState } from '../useForm';

type Level = 'manufacturer' | 'model' | 'variant';

/** Picked from the catalogue as far as it goes, typed where it ends. */
function BoilerRow({ form, field, options, level }: FieldProps & { level: Level }) {
  const catalogue = useBoilers();
  const answers: BoilerAnswers = useFormState(form, ({ values }) => values);
  const [value] = useField(form, field.name);
  const lookup = getBoilerLookups(catalogue, answers, 'onePage')[level];
  const choose = (name: string) =>
    form.change(chooseOnOnePage(catalogue, answers, { [level]: name }));

  // The makes are still loading where the catalogue has them.
  const isTyped = level === 'manufacturer' ? !isBoiler(answers) : !lookup.options;
  if (isTyped)
    return (
      <Input
        label={field.title}
        value={value}
        onValueChange={choose}
        returnKeyCloseKeyboard
        validationStatus={options?.needsAttention}
        testID={field.name}
      />
    );
  return (
    <LookupInput
      form={form}
      name={field.name}
      title={field.title}
      lookup={lookup}
      onSelect={choose}
      canAddCustomOption
      validationStatus={options?.needsAttention}
      testID={`${field.name}-record-input`}
    />
  );
}

/** Whether the catalogue has the make is stored beside it. */
export function ManufacturerInput(props: FieldProps) {
  useField(props.form, 'isOtherManufacturer');
  return <BoilerRow {...props} level="manufacturer" />;
}

// Nobody has to know these two: they never ask for attention.
const needsNone = { needsAttention: false };
export const ModelInput = (props: FieldProps) => (
  <BoilerRow {...props} options={needsNone} level="model" />
);
export const ModelVariantInput = (props: FieldProps) => (
  <BoilerRow {...props} options={needsNone} level="variant" />
);
