import { useEffect, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Drawing, Path } from '@/ui/kit/Drawing';
import { P } from '@/ui/kit/P';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';
import { ease } from './Mask';
import { EDGE, placeTooltip, type Area } from './place';

/** A phone knows no options. */
type Focusable = { focus(options: { preventScroll: boolean }): void };

type Button = { label: string; onPress(): void };
type Props = {
  text: string;
  buttons: Button[];
  /** What it explains. */
  area: Area;
  /** Of the layer that both are in. */
  room: number;
  /** Where the last one stood: it slides from there. */
  shift: Animated.Value;
  duration: number;
};

/** A card beside what it explains, with the ways to go on. */
export function Tooltip({ text, buttons, area, room, shift, duration }: Props) {
  const insets = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const [opacity] = useState(() => new Animated.Value(0));
  const { isBelow, top } = placeTooltip(area, height, { height: room, insets });
  const maxHeight = room - insets.top - insets.bottom - 2 * EDGE;

  useEffect(() => {
    if (height === 0) return;
    const timing = {
      duration,
      delay: duration,
      easing: ease,
      useNativeDriver: Platform.OS !== 'web',
    };
    const move = Animated.parallel([
      Animated.timing(opacity, { toValue: 1, ...timing }),
      Animated.timing(shift, { toValue: top, ...timing }),
    ]);
    move.start();
    return move.stop;
  }, [height, top, duration, opacity, shift]);

  const card = useRef<ViewInstance>(null);
  useEffect(() => {
    // It has yet to slide in: a browser would scroll to where it is now.
    (card.current as Focusable | null)?.focus({ preventScroll: true });
    AccessibilityInfo.announceForAccessibility(text);
  }, [text]);

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.layer, { maxHeight, opacity, transform: [{ translateY: shift }] }]}
    >
      {isBelow && <Arrow direction="up" />}
      <View ref={card} tabIndex={-1} role="dialog" aria-label={text} style={styles.card}>
        {/* Large text may need more than half a screen has: the buttons stay in reach. */}
        <ScrollView style={styles.text}>
          <P testID="stepDescription">{text}</P>
        </ScrollView>
        <View style={styles.buttons}>
          {buttons.map(({ label, onPress }) => (
            <Touchable key={label} onPress={onPress}>
              <P color="action">{label}</P>
            </Touchable>
          ))}
        </View>
      </View>
      {!isBelow && <Arrow direction="down" />}
    </Animated.View>
  );
}

/** A straight edge that narrows in two curves to a blunt tip. */
const outlines = {
  up: 'M2 15.5H23.3C19 14 16.5 8 14.5 2.2Q13 -0.8 11.5 2.2C9.5 8 6.5 14 2 15.5Z',
  down: 'M2 0.5H23.3C19 2 16.5 8 14.5 13.8Q13 16.8 11.5 13.8C9.5 8 6.5 2 2 0.5Z',
};

/** From the explanation to what it is about. */
const Arrow = ({ direction }: { direction: keyof typeof outlines }) => (
  <View testID={`tooltip-arrow-${direction}`} style={[styles.arrow, styles[direction]]}>
    <Drawing width={26} height={17}>
      <Path d={outlines[direction]} fill={color} stroke={color} />
    </Drawing>
  </View>
);

const color = theme.tokens.colors.background.white;

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: space[4], right: space[4] },
  card: {
    flexShrink: 1,
    padding: space[5],
    rowGap: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
    boxShadow: '0 2px 8px #00000040',
  },
  text: { flexGrow: 0 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: space[4],
  },
  arrow: { zIndex: 1, alignSelf: 'flex-start' },
  // It grows out of the card.
  up: { marginLeft: 20, marginBottom: -2 },
  down: { marginLeft: '80%', marginTop: -2 },
});
