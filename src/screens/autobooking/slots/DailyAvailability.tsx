import { memo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTimeout } from '@/core/time/useTimers';
import { now } from '@/device/clock';
import { theme } from '@/ui/theme';
import { getMonday, getWeekHeading } from './slots';
import { SlotWeek, WEEK_HEIGHT } from './SlotWeek';
import { useWeekAvailability } from './useAvailability';

const WEEKS = Array.from({ length: 200 }, (_, week) => week);
const WEEKS_AT_FIRST = 3;
/** How long a week must stay near the screen before its days are fetched. */
const REST_MS = 150;

/** When the engineer works, date by date: what differs from the recurring week. */
export const DailyAvailability = () => (
  <FlatList
    testID="flatlist-calendar"
    data={WEEKS}
    keyExtractor={String}
    renderItem={({ item }) => <AvailabilityWeek weeksAhead={item} />}
    getItemLayout={(_, index) => ({ index, length: WEEK_LENGTH, offset: index * WEEK_LENGTH })}
    initialNumToRender={WEEKS_AT_FIRST}
    // Each has 21 slots to draw: more at once would hold up the scrolling.
    maxToRenderPerBatch={1}
    windowSize={4}
    style={styles.list}
  />
);

const AvailabilityWeek = memo(function AvailabilityWeek({ weeksAhead }: { weeksAhead: number }) {
  const [rests, setRests] = useState(weeksAhead < WEEKS_AT_FIRST);
  useTimeout(() => setRests(true), REST_MS);
  const monday = getMonday(weeksAhead, now());
  const week = useWeekAvailability(monday, { mayAsk: rests });
  return (
    <View style={styles.week}>
      <SlotWeek
        title={getWeekHeading(monday, now())}
        query={week}
        failure="Failed to load weeks availabilities"
        days={week.error && !week.data ? [] : week.availabilityByDay}
      />
    </View>
  );
});

const SPACE_BELOW = theme.tokens.space[8];
const WEEK_LENGTH = WEEK_HEIGHT + SPACE_BELOW;
const styles = StyleSheet.create({ list: { flex: 1 }, week: { marginBottom: SPACE_BELOW } });
