import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';

type Props = { label: string; onPress(): void };

/** The place to sign in a form. A press opens the pad. */
export const SignatureBox = ({ label, onPress }: Props) => (
  <PressableOpacity
    aria-label={label}
    accessibilityHint="Opens the pad to sign on"
    onPress={onPress}
    style={styles.box}
  >
    <View style={styles.cross}>
      <Icon name="cross" color="dark" width={17} height={17} />
    </View>
    <View style={styles.line} />
  </PressableOpacity>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  box: {
    justifyContent: 'flex-end',
    height: 184,
    padding: space[6],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.grey,
  },
  cross: { marginBottom: space[1] },
  line: { borderBottomWidth: 1, borderColor: colors.border.input },
});
