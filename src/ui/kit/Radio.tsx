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
