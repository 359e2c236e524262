import { useEffect, useLayoutEffect, useRef, useState, type ReactElement } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ScrollViewInstance,
  type ViewStyle,
} from 'react-native';
import { useUpdatingRef } from '@/core/react/hooks';
import { useTimeout } from '@/core/time/useTimers';
import { DAY_HEIGHT } from './Day';
import { isInStrip, WEEK_PAGES } from './weeks';

type Props = {
  /** The page in sight. A swipe gets the strip elsewhere: `onSettle` tells where. */
  page: number;
  onSettle(page: number): void;
  renderWeek(page: number): ReactElement;
  testID?: string;
};

/** Browsers don't tell when a swipe has ended, so a short silence does. */
const REST_MS = 100;

/** How far a mouse goes before it drags. */
const DRAG = 30;

/** A strip of weeks, one to a page. Only those near the one in sight are drawn, each at its place. */
export function WeekPager({ page, onSettle, renderWeek, testID }: Props) {
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollViewInstance>(null);
  const [start] = useState({ x: page * width, y: 0 });
  const [passing, setPassing] = useState(page);
  // The weeks beside it can wait until the screen is there.
  const [reach, setReach] = useState(0);
  useTimeout(() => setReach(1), 500);

  const rest = useRef<{ page?: number; width?: number }>({});
  const isMovedByHand = useRef(false);
  const latest = useUpdatingRef({ page, onSettle });
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  useLayoutEffect(() => {
    const { page: before = NaN, width: widthBefore } = rest.current;
    if ((page === before && width === widthBefore) || page < 0 || page >= WEEK_PAGES) return;
    const isNextTo = Math.abs(page - before) === 1 && width === widthBefore;
    strip.current?.scrollTo({ x: page * width, animated: isNextTo });
    rest.current = { page, width };
    isMovedByHand.current = false;
  }, [page, width]);

  const takeInHand = () => {
    isMovedByHand.current = true;
  };
  function follow(offset: number) {
    const reached = Math.round(offset / width);
    setPassing(reached);
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => {
      // A day of this week may have been pressed meanwhile.
      if (!isMovedByHand.current || reached === latest.current.page) return;
      rest.current.page = reached;
      latest.current.onSettle(reached);
    }, REST_MS);
  }

  // No browser scrolls by a mouse's drag. Safari doesn't even while one goes on, so the week turns at its end.
  function startDrag({ button, pageX: start }: MouseEvent) {
    if (button !== 0) return;
    const end = ({ pageX }: MouseEvent) => {
      const next = latest.current.page + Math.sign(start - pageX);
      if (Math.abs(start - pageX) > DRAG && isInStrip(next)) latest.current.onSettle(next);
    };
    // Wherever that is, also outside the window.
    addEventListener('mouseup', end, { once: true });
  }

  const drawn = new Set([page, passing, passing - reach, passing + reach]);
  const weeks = [...drawn].sort((a, b) => a - b);

  return (
    <ScrollView
      ref={strip}
      testID={testID}
      horizontal
      pagingEnabled={Platform.OS !== 'web'}
      directionalLockEnabled
      showsHorizontalScrollIndicator={false}
      contentOffset={start}
      scrollEventThrottle={16}
      // A browser can't scroll what it doesn't show, as below the page that a link opened.
      onLayout={({ nativeEvent: { layout } }) =>
        strip.current?.scrollTo({ x: (rest.current.page ?? 0) * layout.width, animated: false })
      }
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      onTouchStart={takeInHand}
      {...{ onWheel: takeInHand, onMouseDown: startDrag }}
      style={[styles.strip, snapping && snapping.strip]}
    >
      <View style={[styles.weeks, { width: width * WEEK_PAGES }]}>
        {places}
        {weeks.map((week) => (
          <View key={week} style={[styles.page, { width, left: width * week }]}>
            {renderWeek(week)}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Where the screen is full, what lies below it gives way.
  strip: { height: DAY_HEIGHT, flexGrow: 0, flexShrink: 0 },
  weeks: { flexDirection: 'row' },
  page: { position: 'absolute' },
});

/**
 * In a browser each week's place tells where the strip may rest, also the empty ones: Safari only remembers that it
 * rests on, say, the second place. With places that come and go it would run off.
 */
const snapping =
  Platform.OS === 'web' &&
  StyleSheet.create({
    strip: { scrollSnapType: 'x mandatory', userSelect: 'none' } as ViewStyle,
    place: { flex: 1, scrollSnapAlign: 'start' } as ViewStyle,
  });
const places =
  snapping &&
  Array.from({ length: WEEK_PAGES }, (_, week) => <View key={week} style={snapping.place} />);
