import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/ui/theme';

/** The coloured box under every notice and hint. */
export function NoticeBox({ fill, style, ...view }: ViewProps & { fill: string }) {
  return <View {...view} style={[styles.box, { backgroundColor: fill }, style]} />;
}

const { padding, borderRadius } = theme.notification.base;
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: theme.tokens.space[padding],
    borderRadius: theme.tokens.borderRadius[borderRadius],
  },
});
