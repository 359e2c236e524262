import type { FieldProps } from './definition';
import { RadioButtonInput } from './RadioButtonInput';
import { useField } from './useForm';

const answers = [
  { label: 'Yes', value: 'YES' },
  { label: 'No', value: 'NO' },
];

export function QuestionField({ form, field }: FieldProps) {
  const [value, setValue] = useField(form, field.name);
  return (
    <RadioButtonInput
      title={field.title}
      subtitle={field.subtitle ?? undefined}
      required={field.config?.required}
      value={value}
      buttons={answers}
      selectedValue={value}
      onSelect={setValue}
    />
  );
}
