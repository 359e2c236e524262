import { useState, type ComponentProps, type ReactNode } from 'react';
import { Field } from '@/ui/kit/Field';
import { RadioGroup } from '@/ui/kit/Radio';
import type { Option } from '../sheet/definition';
import type { FieldProps } from './fieldProps';
import { useField } from './useForm';

type Props = Omit<ComponentProps<typeof Field>, 'children' | 'onPressHeader' | 'collapsed'> & {
  buttons: readonly { label: string; value: string }[];
  selectedValue?: string;
  onSelect(value: string): void;
};

/** A question with a few fixed answers. An answer folds it; until then it stays open. */
export function RadioButtonInput({ buttons, selectedValue, onSelect, ...card }: Props) {
  const isAnswered = Boolean(selectedValue);
  const [isFolded, setIsFolded] = useState(isAnswered);

  return (
    <Field
      {...card}
      collapsed={isFolded && isAnswered}
      disabled={!isAnswered}
      onPressHeader={() => setIsFolded(!isFolded)}
    >
      <RadioGroup
        label={card.title}
        options={buttons}
        selectedValue={selectedValue}
        onSelect={(value) => {
          setIsFolded(true);
          onSelect(value);
        }}
      />
    </Field>
  );
}

type AnswerLook = {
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
