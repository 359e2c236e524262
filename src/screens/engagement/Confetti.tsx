import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { theme } from '@/ui/theme';
import { useReducedMotion } from '@/ui/useReducedMotion';

const PIECES = 200;
const DELAY_MS = 500;
const FALL_MS = 2000;

const { message } = theme.tokens.colors;
const colors = [message.action, message.success, message.error, message.orange, message.purple];

/** A burst from the top left corner over the whole screen, for those whose phone may move things. */
export const Confetti = () => useReducedMotion() === false && <Burst />;

function Burst() {
  const { width, height } = useWindowDimensions();
  const [time] = useState(() => new Animated.Value(0));
  const [pieces] = useState(() =>
    Array.from({ length: PIECES }, (_, index) => ({
      color: colors[index % colors.length],
      reach: Math.random() * width * 1.2,
      drop: Math.random() * height * 0.3,
      turns: 1 + Math.random() * 5,
    })),
  );
  useEffect(() => {
    const fall = Animated.timing(time, {
      toValue: 1,
      delay: DELAY_MS,
      duration: FALL_MS,
      easing: Easing.out(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    fall.start();
    return fall.stop;
  }, [time]);

  const along = (inputRange: number[], outputRange: (number | string)[]) =>
    time.interpolate({ inputRange, outputRange });
  return (
    <View testID="confetti" aria-hidden style={styles.layer}>
      {pieces.map(({ color, reach, drop, turns }, index) => (
        <Animated.View
          key={index}
          style={[
            styles.piece,
            {
              backgroundColor: color,
              opacity: along([0, 0.01, 0.7, 1], [0, 1, 1, 0]),
              transform: [
                { translateX: along([0, 0.4, 1], [0, reach, reach]) },
                { translateY: along([0, 0.3, 1], [0, drop, height]) },
                { rotate: along([0, 1], ['0deg', `${360 * turns}deg`]) },
              ],
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', left: -10, top: 0, width: 8, height: 12 },
});
