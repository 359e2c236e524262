import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  PanResponder,
  Platform,
  StyleSheet,
  View,
  type PanResponderGestureState,
} from 'react-native';
import { useUpdatingRef } from '@/core/react/hooks';
import { addDays, startOfDay } from '@/core/time/dates';

type Props = {
  day: Date;
  onSelectDay(day: Date): void;
  /** No swipe leads to a day before this one, or after the latest. */
  earliest?: Date;
  latest?: Date;
  children: ReactNode;
};

/** Follows a sideways drag, then moves on to the next day or back to the one before. */
export function DaySwipe({ day, onSelectDay, earliest, latest, children }: Props) {
  const [offset] = useState(() => new Animated.Value(0));
  const settle = () =>
    Animated.timing(offset, { toValue: 0, duration: 180, useNativeDriver }).start();

  // Whichever way it was chosen, a later day comes in from the right.
  const time = startOfDay(day).getTime();
  const shownTime = useRef(time);
  useLayoutEffect(() => {
    if (time === shownTime.current) return;
    offset.setValue(time > shownTime.current ? ENTRY : -ENTRY);
    shownTime.current = time;
    settle();
  });

  const release = useUpdatingRef((days: number) => {
    const next = addDays(day, days);
    const isOut = (earliest && next < startOfDay(earliest)) || (latest && next > latest);
    if (days !== 0 && !isOut) onSelectDay(next);
    else settle();
  });
  const [{ panHandlers }] = useState(() => {
    // Until the drag is clearly one to the side, its way is counted apart.
    let lead = 0;
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture(_, { dx, dy }) {
        lead = dx;
        return Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy);
      },
      onPanResponderMove: (_, { dx }) => offset.setValue(dx),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, gesture) => release.current(toDays(lead, gesture)),
      onPanResponderTerminate: () => release.current(0),
    });
  });

  return (
    <View {...panHandlers} style={styles.frame}>
      <Animated.View style={[styles.day, { transform: [{ translateX: offset }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

/** A drag that turns back before it ends has changed its mind. */
function toDays(lead: number, { dx, vx }: PanResponderGestureState) {
  const way = lead + dx;
  if (Math.abs(way) < 30 || way * vx < 0) return 0;
  return way < 0 ? 1 : -1;
}

const useNativeDriver = Platform.OS !== 'web';
const ENTRY = 80;
const styles = StyleSheet.create({
  frame: {
    flex: 1,
    overflow: 'hidden',
    // The browser scrolls up and down only and leaves the rest to us.
    ...(Platform.OS === 'web' && { touchAction: 'pan-y' }),
  },
  day: { flex: 1 },
});
