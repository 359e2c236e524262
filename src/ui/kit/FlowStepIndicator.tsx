/*
 * Draws a centred row of dots for a flow of steps, and presents it to screen readers as a single
 * image with a label, as the dots have no text.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

type Props = { numSteps?: number; /** Counted from 0. */ current?: number };

/** A dot for each step, the current one in blue. */
export function FlowStepIndicator({ numSteps = 0, current = 0 }: Props) {
  // The label counts from 1: a `current` of 0 with 3 steps gives "Step 1 of 3". A `current` of
  // `numSteps` or more colours no dot.
  return (
    <View
      accessible
      role="img"
      aria-label={`Step ${current + 1} of ${numSteps}`}
      style={styles.row}
    >
      {Array.from({ length: numSteps }, (_, index) => (
        <View key={index} style={[styles.dot, index === current && styles.current]} />
      ))}
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', columnGap: space[2] },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.background.mid },
  current: { backgroundColor: colors.background.blue },
});
