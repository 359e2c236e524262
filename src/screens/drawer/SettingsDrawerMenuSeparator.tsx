import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** Joins two cards to one: it reaches over the round corners of the one above or below. */
export function SettingsDrawerMenuSeparator({ direction }: { direction?: 'top' | 'bottom' }) {
  return (
    <View style={[styles.strip, direction && overlap[direction]]}>
      <View style={styles.line} />
    </View>
  );
}

const HEIGHT = 10;
const { white, grey } = theme.tokens.colors.background;
const styles = StyleSheet.create({
  strip: { height: HEIGHT, justifyContent: 'flex-end', backgroundColor: white },
  line: { height: 2, backgroundColor: grey },
});
const overlap = StyleSheet.create({
  top: { marginTop: -HEIGHT },
  bottom: { marginBottom: -HEIGHT },
});
