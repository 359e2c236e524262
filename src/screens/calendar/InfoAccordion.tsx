import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUpdatingRef } from '@/core/react/hooks';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { dotColors, ringColors } from './week/Day';

/** Explains the calendar's colours until it is closed or its screen is left. */
export function InfoAccordion({ close }: { close(): void }) {
  const isFocused = useIsFocused();
  const latestClose = useUpdatingRef(close);
  useEffect(() => {
    if (!isFocused) latestClose.current();
  }, [isFocused, latestClose]);

  return (
    <View style={styles.panel}>
      <Heading3 color="dark" align="center" textTransform="uppercase" marginBottom={14}>
        Calendar Colour Key
      </Heading3>
      <CalendarKeys />
    </View>
  );
}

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
const CalendarKeys = () => (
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

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  panel: {
    minHeight: 280,
    paddingVertical: space[3],
    paddingHorizontal: space[4],
    backgroundColor: colors.background.white,
  },
  keys: { minHeight: 210, justifyContent: 'space-evenly' },
  key: { flexDirection: 'row', alignItems: 'center', gap: space[3] },
  sign: { width: 28, alignItems: 'center' },
  ring: { width: 24, height: 24, borderRadius: 12, borderWidth: 3 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
