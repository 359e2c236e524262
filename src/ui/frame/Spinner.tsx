import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** Fills the room that the content will take. */
export function Spinner({ testID }: { testID?: string }) {
  return (
    // A swipe that begins here goes on when the content takes its place.
    <View pointerEvents="none" style={styles.box}>
      <ActivityIndicator
        size="large"
        color={theme.tokens.colors.message.dark}
        aria-label="Loading"
        testID={testID}
      />
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space[8],
    backgroundColor: colors.background.grey,
  },
});
