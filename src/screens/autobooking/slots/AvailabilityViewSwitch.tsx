import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';

type Option<Value> = { value: Value; title: string; onPress(): void };
type Props<Value> = { selectedValue: Value; switchLeft: Option<Value>; switchRight: Option<Value> };

/** One of two views. The thumb slides under the one that shows. */
export function AvailabilityViewSwitch<Value extends string>({
  selectedValue,
  switchLeft,
  switchRight,
}: Props<Value>) {
  const { width } = useWindowDimensions();
  const target = selectedValue === switchLeft.value ? 4 : width / 2 - 12;
  const [left] = useState(() => new Animated.Value(4));
  useEffect(() => {
    const slide = Animated.timing(left, { toValue: target, duration: 200, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [left, target]);

  return (
    <View role="radiogroup" style={styles.track}>
      <Animated.View style={[styles.thumb, { left }]} />
      {[switchLeft, switchRight].map(({ value, title, onPress }) => (
        <PressableOpacity
          key={value}
          role="radio"
          aria-label={title}
          aria-checked={value === selectedValue}
          onPress={onPress}
          style={styles.option}
        >
          <P align="center">{title}</P>
        </PressableOpacity>
      ))}
    </View>
  );
}

const { space, colors, borderRadius, elevation } = theme.tokens;
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    marginHorizontal: space[4],
    marginBottom: space[4],
    borderRadius: 9,
    backgroundColor: colors.background.light,
  },
  thumb: {
    position: 'absolute',
    top: 4,
    width: '48%',
    height: 36,
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
    ...elevation.shadow,
  },
  option: { flex: 1, height: 44, justifyContent: 'center' },
});
