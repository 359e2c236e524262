import type { ReactNode } from 'react';
import type { Option } from '../sheet/definition';
import type { FieldProps } from './fieldProps';
import { RadioButtonInput } from './RadioButtonInput';
import { useField } from './useForm';

export type AnswerLook = {
  answers: readonly Option[];
  /** The answer in the card's header; left out, it stands there as it is stored. */
  toHeader?(answer?: string): ReactNode;
  canBeRequired?: boolean;
};

/** A question that one press answers. */
export function AnswerField({
  form,
  field,
  answers,
  toHeader = (answer) => answer,
  canBeRequired,
}: FieldProps & AnswerLook) {
  const [answer, setAnswer] = useField(form, field.name);
  return (
    <RadioButtonInput
      title={field.title}
      subtitle={field.subtitle ?? undefined}
      required={canBeRequired && field.config?.required}
      value={toHeader(answer)}
      buttons={answers}
      selectedValue={answer}
      onSelect={setAnswer}
    />
  );
}
