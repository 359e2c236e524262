import { StyleSheet } from 'react-native';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';

type Props = {
  title: string;
  label: string;
  isSelected: boolean;
  onPress(): void;
  testID?: string;
};

/** One of a few choices, with what it comes to in small. */
export const ListOption = ({ title, label, isSelected, onPress, testID }: Props) => (
  <PressableOpacity
    role="radio"
    aria-checked={isSelected}
    onPress={onPress}
    testID={testID}
    style={styles.option}
  >
    <P weight={isSelected ? '700' : undefined}>{title}</P>
    <P size={1} color="dark">
      {label}
    </P>
  </PressableOpacity>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  option: { padding: space[4], backgroundColor: colors.background.white },
});
