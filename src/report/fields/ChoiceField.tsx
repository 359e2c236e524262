import { Field } from '@/ui/kit/Field';
import { RadioGroup } from '@/ui/kit/Radio';
import { SearchBox } from '@/ui/kit/SearchBox';
import { getFieldOptions } from '../sheet/definition';
import { FieldErrorMessage } from './FieldErrorMessage';
import type { FieldProps } from './fieldProps';
import { findOptions, toOption, toTypedOption } from './lookups/lookup';
import { useSearch } from './lookups/useLookupInput';
import { useField, useFieldCard } from './useForm';

type Props = FieldProps & {
  /** An answer that the list lacks can be typed. */
  canType?: boolean;
};

/** One answer from a list, which folds once there is one. */
export function ChoiceField({ form, field, canType }: Props) {
  const required = field.config?.required;
  const { typed, type, check } = useSearch(form);
  const [value, setValue] = useField(form, field.name, { required, check });
  const { card, fold } = useFieldCard(form, field, {
    isAnswered: Boolean(value),
    isPatient: true,
  });

  const options = getFieldOptions(field);
  const listed = options.find((option) => option.value === value);
  const choices = canType
    ? [
        ...(value && !listed ? [toOption(value)] : []),
        ...findOptions(options, typed),
        ...(typed.trim() ? [toTypedOption(typed)] : []),
      ]
    : options;

  return (
    <Field {...card} required={required} value={listed?.label ?? (canType ? value : undefined)}>
      <FieldErrorMessage form={form} name={field.name} isPatient />
      {canType && <SearchBox value={typed} onChangeText={type} />}
      <RadioGroup
        label={field.title}
        options={choices}
        selectedValue={value}
        onSelect={(chosen) => {
          setValue(chosen);
          type('');
          fold();
        }}
      />
    </Field>
  );
}
