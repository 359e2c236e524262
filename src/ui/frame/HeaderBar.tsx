import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

type Props = {
  height: number;
  left?: ReactNode;
  right?: ReactNode;
  /** Stays in the middle of the screen, whatever stands beside it. */
  title?: ReactNode;
  titleOpacity?: Animated.AnimatedInterpolation<number>;
  /** The same title stands larger below: read it to nobody twice. */
  isRepeated?: boolean;
};

/** The row under every header: what leads away at the left, what can be done at the right. */
export function HeaderBar({ height, left, right, title, titleOpacity, isRepeated }: Props) {
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);
  return (
    <View style={[styles.row, { minHeight: height }]}>
      <Animated.View
        pointerEvents="none"
        aria-hidden={isRepeated}
        style={[
          styles.title,
          { opacity: titleOpacity, paddingHorizontal: Math.max(leftWidth, rightWidth) },
        ]}
      >
        {title}
      </Animated.View>
      <View style={styles.side} onLayout={(event) => setLeftWidth(event.nativeEvent.layout.width)}>
        {left}
      </View>
      <View style={styles.side} onLayout={(event) => setRightWidth(event.nativeEvent.layout.width)}>
        {right}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  side: { flexDirection: 'row', alignItems: 'center' },
});
