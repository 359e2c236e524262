import { Field, TextFieldInput } from '@/ui/kit';
import type { FieldDefinition, FieldProps } from './definition';
import { FieldErrorMessage } from './FieldErrorMessage';
import { useField } from './useForm';

export function StringField({ form, field }: FieldProps) {
  const { required, autoCapitalize = 'none', keyboard, multiline = true } = field.config ?? {};
  const [value, setValue] = useField(form, field.name, toRules(field));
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

/** The pattern speaks of the whole text, whether or not it says so itself. */
const toRules = ({ config }: FieldDefinition) => ({
  required: config?.required,
  pattern: config?.regex
    ? { value: new RegExp(`^(?:${config.regex})$`), message: 'This field value is invalid' }
    : undefined,
});
