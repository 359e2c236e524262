/*
 * Draws the open list of a choice field as a radio group, with helpers that prepare its options
 * and find the text for a value. The list takes option objects only, so options given as texts go
 * through `getOptionObjects` first. It keeps no state: a press hands the option's value to
 * `onOptionPress`, and the mark moves once the parent passes that value back.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { P } from './P';
import { PressableOpacity } from './PressableOpacity';
import { Stack } from './Stack';
import { SummaryItem } from './SummaryItem';

/**
 * `value` is what is compared and reported. `label` is what is shown, and also the React key, so
 * labels must differ within a list.
 */
export type ChoiceOption = { label: string; value: string };
export type ChoiceOptions = readonly ChoiceOption[] | readonly string[];

/** Options may be given as texts: each is then its own label and value. */
export function getOptionObjects(options: ChoiceOptions): readonly ChoiceOption[] {
  // For example, ['Yes'] becomes [{ label: 'Yes', value: 'Yes' }], while option objects are passed
  // on as they are.
  return options.map((option) =>
    typeof option === 'string' ? { label: option, value: option } : option,
  );
}

/** The label of the option that holds the value; a value without an option shows as it is. */
export function getSelectedOptionLabel(
  value: string | undefined | null,
  options: readonly ChoiceOption[],
) {
  // With the option { label: 'Gas', value: 'g' }, 'g' gives 'Gas', 'x' gives 'x' and null stays
  // null. If two options share a value, the first one wins.
  return options.find((option) => option.value === value)?.label ?? value;
}

type ExpandedDropdownProps = {
  label: string;
  options: readonly ChoiceOption[];
  /**
   * Null, undefined or a value that no option has leaves all the radios unchecked.
   */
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
