import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { Field } from '@/ui/kit/Field';
import { Radio } from '@/ui/kit/Radio';

type Props = Omit<ComponentProps<typeof Field>, 'children' | 'onPressHeader' | 'collapsed'> & {
  buttons: { label: string; value: string }[];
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
      <View role="radiogroup" aria-label={card.title}>
        {buttons.map(({ label, value }) => (
          <Radio
            key={value}
            label={label}
            isSelected={value === selectedValue}
            onPress={() => {
              setIsFolded(true);
              onSelect(value);
            }}
          />
        ))}
      </View>
    </Field>
  );
}
