import { useState } from 'react';
import { useEffectOnce } from '@/core/react/hooks';
import { Field } from '@/ui/kit/Field';
import { TextFieldInput } from '@/ui/kit/TextFieldInput';
import { useTypedText } from '@/ui/kit/useTypedText';
import { FieldErrorMessage } from './FieldErrorMessage';
import type { FieldProps } from './fieldProps';
import type { TypedText } from './typedTexts';
import { useField, useFieldCard } from './useForm';
import { isBelow, isWithin } from './valueRules';

/** A number, an amount or a date. It folds on the keyboard's "done". */
export function TypedField({ form, field, text }: FieldProps & { text: TypedText }) {
  const { min, max, formula } = field.config ?? {};
  const [value = '', setValue] = useField(form, field.name, { ...text.rules, min, max, formula });
  const [shown, type] = useTypedText(value, setValue, text);
  useEffectOnce(() => {
    if (text.toStart && !form.getValue(field.name)) form.fillIn(field.name, text.toStart());
  });

  const [wasLeft, setWasLeft] = useState(false);
  const isPatient = !wasLeft && (text.isPatient || isBelow(value, min));
  const { card, fold } = useFieldCard(form, field, { isAnswered: Boolean(value), isPatient });

  const isOut =
    text.marksLimits && value && min != null && max != null && !isWithin(Number(value), min, max);
  const unit = (text.hasUnit && field.unit) || '';
  const toCaption = text.toCaption ?? ((typed) => `${typed} ${unit}`.trim());

  return (
    <Field {...card} value={value && toCaption(value)}>
      <TextFieldInput
        testID={text.toTestID?.(field)}
        aria-label={field.title}
        placeholder={text.placeholder ?? 'Tap to add value'}
        value={shown}
        onChangeText={type}
        after={unit}
        keyboardType={text.keyboard ?? 'decimal-pad'}
        autoCapitalize="none"
        selectTextOnFocus={!text.hasParts}
        returnKeyType="done"
        onSubmitEditing={() => value && fold()}
        onBlur={() => setWasLeft(true)}
        error={Boolean(isOut && !isPatient)}
      />
      <FieldErrorMessage form={form} name={field.name} isPatient={isPatient} />
    </Field>
  );
}
