import { useState } from 'react';
import { parseDecimalInput } from '@/ui/kit/decimal';
import { Field } from '@/ui/kit/Field';
import { TextFieldInput } from '@/ui/kit/TextFieldInput';
import type { FieldProps } from './definition';
import { FieldErrorMessage } from './FieldErrorMessage';
import { useField } from './useForm';
import { isWithin } from './valueRules';

const pattern = {
  value: /^(\d+(\.\d{0,2})?|\.?\d{1,2})$/,
  message: 'The value needs to be a valid monetary amount',
};

/** An amount in pounds. It folds on the keyboard's "done". */
export function MoneyField({ form, field }: FieldProps) {
  const { min, max } = field.config ?? {};
  const [value, setValue] = useField(form, field.name, { pattern, min, max });
  const [isFolded, setIsFolded] = useState(Boolean(value));
  return (
    <Field
      title={field.title}
      subtitle={field.subtitle ?? undefined}
      value={value && `£${value}`}
      collapsed={isFolded}
      onPressHeader={() => setIsFolded(!isFolded)}
    >
      <TextFieldInput
        aria-label={field.title}
        placeholder="Tap to add value"
        value={value ?? ''}
        onChangeText={(typed) => setValue(parseDecimalInput(typed))}
        keyboardType="decimal-pad"
        autoCapitalize="none"
        returnKeyType="done"
        onSubmitEditing={() => setIsFolded(Boolean(value))}
        error={Boolean(value && min && max) && !isWithin(Number(value), min!, max!)}
      />
      <FieldErrorMessage form={form} name={field.name} />
    </Field>
  );
}
