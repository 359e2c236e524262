import { View } from 'react-native';
import { Radio } from './Radio';

type RadioGroupProps = {
  /** Of the question. */
  label?: string;
  options: readonly { label: string; value: string }[];
  selectedValue?: string | null;
  onSelect(value: string): void;
};

/** Rows to choose one of, in a field's card. */
export const RadioGroup = ({ label, options, selectedValue, onSelect }: RadioGroupProps) => (
  <View role="radiogroup" aria-label={label}>
    {options.map((option) => (
      <Radio
        key={`${option.value} ${option.label}`}
        label={option.label}
        isSelected={option.value === selectedValue}
        onPress={() => onSelect(option.value)}
      />
    ))}
  </View>
);
