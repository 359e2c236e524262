import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import type { ChoiceOption } from './choiceOptions';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { P } from './P';
import { PressableOpacity } from './PressableOpacity';
import { Stack } from './Stack';
import { SummaryItem } from './SummaryItem';

type ExpandedDropdownProps = {
  label: string;
  options: readonly ChoiceOption[];
  value?: string | null;
  /** Underlines the caption in orange. */
  validationStatus?: boolean;
  onOptionPress: (value: string) => void;
  testID?: string;
};

/** The open list of a choice field. */
export function ExpandedDropdown({
  label,
  options,
  value,
  validationStatus,
  onOptionPress,
  testID,
}: ExpandedDropdownProps) {
  return (
    <Stack dividers testID={testID} role="radiogroup" aria-label={label} style={styles.list}>
      <View
        testID="dropdown-expanded-label"
        style={[styles.caption, validationStatus && styles.needsAttention]}
      >
        <SummaryItem label={label} />
      </View>
      {options.map((option) => (
        <PressableOpacity
          key={option.label}
          testID={`${label}-${option.label}`}
          role="radio"
          aria-label={option.label}
          aria-checked={option.value === value}
          onPress={() => onOptionPress(option.value)}
        >
          <Inline spreadItems align="center" spaceBetween={2} style={styles.option}>
            <View style={styles.optionLabel}>
              <P>{option.label}</P>
            </View>
            <Icon name={option.value === value ? 'radioButtonSelected' : 'radioButton'} />
          </Inline>
        </PressableOpacity>
      ))}
    </Stack>
  );
}

const { space, colors } = theme.tokens;
const { backgroundColor, paddingHorizonal } = theme.choiceDropdown.dropdown;
const styles = StyleSheet.create({
  list: {
    paddingHorizontal: space[paddingHorizonal],
    backgroundColor: colors.background[backgroundColor],
  },
  caption: { paddingVertical: space[4] },
  needsAttention: { borderBottomWidth: 1, borderBottomColor: colors.border.warning },
  option: { paddingVertical: space[4] },
  optionLabel: { flex: 1 },
});
