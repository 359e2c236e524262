import { useState, type ReactNode } from 'react';
import { PanResponder, Platform, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useUpdatingRef } from '@/core/react/hooks';

/** Shorter is a tap, further up or down is a scroll. */
const SWIPE_LENGTH = 80;
const SWIPE_DRIFT = 80;
/** Points in a millisecond. */
const SWIPE_SPEED = 1;

/**
 * Round the content of an editor. On an iPhone a swipe to the right does what "Back" does, with the same
 * question before changes are lost: the navigator's own swipe can't ask, and is off there.
 */
export function SwipeBackGestureHandler({ children }: { children: ReactNode }) {
  const isOn = useFlag('isSwipeBackGestureEnabled') && Platform.OS === 'ios';
  const { goBack } = useNavigation();
  const latest = useUpdatingRef(goBack);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dx > 10 && dx > 2 * Math.abs(dy),
      onPanResponderRelease(_, { dx, dy, vx }) {
        if (dx > SWIPE_LENGTH && Math.abs(dy) < SWIPE_DRIFT && vx > SWIPE_SPEED) latest.current();
      },
    }),
  );
  return isOn ? <View {...panHandlers}>{children}</View> : children;
}
