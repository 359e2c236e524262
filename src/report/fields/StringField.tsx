import { Field } from '@/ui/kit/Field';
import { TextFieldInput } from '@/ui/kit/TextFieldInput';
import type { FieldProps } from './definition';
import { FieldErrorMessage } from './FieldErrorMessage';
import { useField } from './useForm';
import { toTextRules } from './valueRules';

export function StringField({ form, field }: FieldProps) {
  const config = field.config ?? {};
  const { required, autoCapitalize = 'none', keyboard, multiline = true } = config;
  const [value, setValue] = useField(form, field.name, toTextRules(config));
  return (
    <Field title={field.title} subtitle={field.subtitle ?? undefined} required={required}>
      <TextFieldInput
        aria-label={field.title}
        placeholder="Tap to add value"
        value={value ?? ''}
        onChangeText={setValue}
        autoCapitalize={autoCapitalize}
        keyboardType={keyboard}
        multiline={multiline}
        autoCorrect={false}
        textContentType="none"
      />
      <FieldErrorMessage form={form} name={field.name} isPatient />
    </Field>
  );
}
