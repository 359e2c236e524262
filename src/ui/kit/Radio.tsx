import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Icon } from './Icon';
import { P } from './P';
import { PressableOpacity } from './PressableOpacity';

type RadioProps = { label: string; isSelected?: boolean; onPress?: () => void; testID?: string };

/** One of the rows to choose from that a field card stacks. */
export function Radio({ label, isSelected = false, onPress, testID }: RadioProps) {
  return (
    <PressableOpacity
      role="radio"
      aria-label={label}
      aria-checked={isSelected}
      onPress={onPress}
      testID={testID}
      style={styles.row}
    >
      <View style={styles.label}>
        <P>{label}</P>
      </View>
      <View testID={isSelected ? 'radio-button-selected' : 'radio-button-unselected'}>
        <Icon name={isSelected ? 'radioButtonSelected' : 'radioButton'} color="dark" />
      </View>
    </PressableOpacity>
  );
}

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

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space[2],
    width: '100%',
    paddingVertical: space[4],
    borderTopWidth: 1,
    borderColor: colors.border.grey,
    backgroundColor: colors.background.white,
  },
  label: { flex: 1 },
});
