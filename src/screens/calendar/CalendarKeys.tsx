import { StyleSheet, View } from 'react-native';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { ringColors } from './week/DailySummaryArcs';
import { dotColors } from './week/Day';

const rings = [
  [ringColors.booked, 'Jobs booked'],
  [ringColors.complete, 'Jobs completed'],
  [ringColors.uncomplete, 'Jobs past their time, not completed'],
];
const dots = [
  [dotColors.eco, 'A recommended day for the job that you book'],
  [dotColors.unavailable, 'You are unavailable'],
];

/** What the rings and dots of the days mean. */
export const CalendarKeys = () => (
  <View style={styles.keys}>
    {rings.map(([color, meaning]) => (
      <Key key={meaning} meaning={meaning}>
        <View style={[styles.ring, { borderColor: color }]} />
      </Key>
    ))}
    {dots.map(([color, meaning]) => (
      <Key key={meaning} meaning={meaning}>
        <View style={[styles.dot, { backgroundColor: color }]} />
      </Key>
    ))}
  </View>
);

const Key = ({ meaning, children }: { meaning: string; children: React.ReactNode }) => (
  <View style={styles.key}>
    <View style={styles.sign}>{children}</View>
    <P size={1}>{meaning}</P>
  </View>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  keys: { height: 210, justifyContent: 'space-evenly' },
  key: { flexDirection: 'row', alignItems: 'center', gap: space[3] },
  sign: { width: 28, alignItems: 'center' },
  ring: { width: 24, height: 24, borderRadius: 12, borderWidth: 3 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
