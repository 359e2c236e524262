import { useState, type ComponentProps } from 'react';
import { Field } from '@/ui/kit/Field';
import { RadioGroup } from '@/ui/kit/RadioGroup';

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
