import { Field } from '@/ui/kit/Field';
import { NotesField } from '@/ui/kit/NotesField';
import { TextFieldInput } from '@/ui/kit/TextFieldInput';
import { FieldErrorMessage } from './FieldErrorMessage';
import type { FieldProps } from './fieldProps';
import { useField } from './useForm';
import { toTextRules } from './valueRules';

export function StringField({ form, field, options = {} }: FieldProps) {
  const config = field.config ?? {};
  const { required, keyboard, multiline = true } = config;
  const isProse = options.isNotes && !keyboard;
  const { autoCapitalize = isProse ? 'sentences' : 'none' } = config;
  const [value = '', setValue] = useField(form, field.name, toTextRules(config));
  const { placeholder = 'Tap to add value', testID } = options;
  const message = <FieldErrorMessage form={form} name={field.name} isPatient />;

  if (options.isNotes) {
    return (
      <>
        <NotesField
          title={field.title + (required ? ' *' : '')}
          label={field.subtitle ?? undefined}
          testID={testID ?? `${field.title}-input`}
          placeholder={placeholder}
          value={value}
          onValueChange={setValue}
          type={keyboard}
          autoCapitalize={autoCapitalize}
          showIcon={options.showIcon}
          showFieldTitle={options.showFieldTitle ?? false}
        />
        {message}
      </>
    );
  }
  return (
    <Field title={field.title} subtitle={field.subtitle ?? undefined} required={required}>
      <TextFieldInput
        testID={testID}
        aria-label={field.title}
        placeholder={placeholder}
        value={value}
        onChangeText={setValue}
        autoCapitalize={autoCapitalize}
        keyboardType={keyboard}
        multiline={multiline}
        autoCorrect={false}
        textContentType="none"
      />
      {message}
    </Field>
  );
}
