import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { theme, type MessageColorKey } from '@/ui/theme';
import { toColor, type AnyColor } from './colorStyles';

type SpinnerProps = {
  /** Takes all the room that the content will have. Without it, the spinner stands in a row or a button. */
  fill?: boolean;
  animating?: boolean;
  color?: AnyColor<MessageColorKey>;
  size?: 'small' | 'large';
  testID?: string;
};

/** Turns while something is on its way. */
export function Spinner({
  fill = false,
  animating = true,
  color = fill ? 'dark' : 'mid',
  size = fill ? 'large' : 'small',
  testID,
}: SpinnerProps) {
  const indicator = (
    <ActivityIndicator
      hidesWhenStopped
      animating={animating}
      color={toColor(theme.tokens.colors.message, color)}
      size={size}
      aria-label={fill ? 'Loading' : undefined}
      testID={testID}
    />
  );
  if (!fill) return indicator;
  return (
    // A swipe that begins here goes on when the content takes its place.
    <View pointerEvents="none" style={styles.room}>
      {indicator}
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  room: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space[8],
    backgroundColor: colors.background.grey,
  },
});
