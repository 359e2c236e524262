import {
  useDeferredValue,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
} from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DAY_HEIGHT } from './Day';
import { WEEK_PAGES } from './weeks';

type WeekPagerProps = {
  /** The page in sight. A swipe gets the strip elsewhere: `onSettle` tells where. */
  page: number;
  onSettle(page: number): void;
  renderWeek(page: number): ReactElement;
  testID?: string;
};

/** Browsers don't tell when a swipe has ended, so a short silence does. */
const REST_MS = 100;

/** A strip of weeks, one to a page. Only those near the one in sight are drawn, each at its place. */
export function WeekPager({ page, onSettle, renderWeek, testID }: WeekPagerProps) {
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollView>(null);
  const [start] = useState({ x: page * width, y: 0 });
  const [passing, setPassing] = useState(page);
  // The neighbours can wait until the first week is there.
  const reach = useDeferredValue(1, 0);

  const rest = useRef<{ page?: number; width?: number }>({});
  const isMovedByHand = useRef(false);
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
      if (!isMovedByHand.current) return;
      rest.current.page = reached;
      onSettle(reached);
    }, REST_MS);
  }

  const drawn = new Set([page]);
  for (let near = passing - reach; near <= passing + reach; near++) drawn.add(near);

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
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      onTouchStart={takeInHand}
      {...{ onWheel: takeInHand }}
      style={[styles.strip, styles.snapping]}
    >
      <View style={{ width: width * WEEK_PAGES }}>
        {[...drawn].map((week) => (
          <View key={week} style={[styles.page, { width, left: width * week }]}>
            {renderWeek(week)}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/** In a browser the pages themselves say where the strip may rest. */
const inBrowser = <Style,>(style: Style) => (Platform.OS === 'web' ? style : undefined);
const styles = StyleSheet.create({
  strip: { height: DAY_HEIGHT, flexGrow: 0 },
  snapping: { ...inBrowser({ scrollSnapType: 'x mandatory' }) },
  page: { position: 'absolute', ...inBrowser({ scrollSnapAlign: 'start' }) },
});
