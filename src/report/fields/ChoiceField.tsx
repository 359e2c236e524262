import { useState } from 'react';
import { View } from 'react-native';
import { Field } from '@/ui/kit/Field';
import { Radio } from '@/ui/kit/Radio';
import { getFieldOptions, type FieldProps } from './definition';
import { FieldErrorMessage } from './FieldErrorMessage';
import { useField } from './useForm';

/** One answer from a list, which folds once there is one. */
export function ChoiceField({ form, field }: FieldProps) {
  const required = field.config?.required;
  const [value, setValue] = useField(form, field.name, { required });
  const [isFolded, setIsFolded] = useState(Boolean(value));
  const options = getFieldOptions(field);

  return (
    <Field
      title={field.title}
      subtitle={field.subtitle ?? undefined}
      required={required}
      value={options.find((option) => option.value === value)?.label}
      collapsed={isFolded}
      onPressHeader={() => setIsFolded(!isFolded)}
    >
      <FieldErrorMessage form={form} name={field.name} isPatient />
      <View role="radiogroup" aria-label={field.title}>
        {options.map((option) => (
          <Radio
            key={option.value}
            label={option.label}
            isSelected={option.value === value}
            onPress={() => {
              setValue(option.value);
              setIsFolded(true);
            }}
          />
        ))}
      </View>
    </Field>
  );
}
