import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { Area } from './place';

/** Wider than any screen. */
const FAR = 3000;

type Props = {
  /** What stays clear; nothing while the tour moves on. */
  area?: Area;
  duration: number;
};

/** Dims the screen but for one part: a frame as wide as the screen round a clear middle. */
export function Mask({ area, duration }: Props) {
  const [[x, y, width, height]] = useState(() => [0, 0, 0, 0].map((n) => new Animated.Value(n)));
  useEffect(() => {
    if (!area) {
      width.setValue(0);
      height.setValue(0);
      return;
    }
    const move = Animated.parallel(
      (
        [
          [x, area.x],
          [y, area.y],
          [width, area.width],
          [height, area.height],
        ] as const
      ).map(([value, toValue]) =>
        Animated.timing(value, { toValue, duration, easing: ease, useNativeDriver: false }),
      ),
    );
    move.start();
    return move.stop;
  }, [area, duration, x, y, width, height]);

  return (
    <Animated.View
      style={[
        styles.frame,
        {
          left: Animated.subtract(x, FAR),
          top: Animated.subtract(y, FAR),
          width: Animated.add(width, 2 * FAR),
          height: Animated.add(height, 2 * FAR),
        },
      ]}
    />
  );
}

export const ease = Easing.elastic(0.7);

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    borderWidth: FAR,
    borderColor: 'rgba(0, 0, 0, 0.4)',
    pointerEvents: 'none',
  },
});
