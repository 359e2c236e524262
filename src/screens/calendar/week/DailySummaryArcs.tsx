import { StyleSheet } from 'react-native';
import { drawArc } from '@/ui/kit/arc';
import { Drawing, Path } from '@/ui/kit/Drawing';
import { theme } from '@/ui/theme';
import { toRingArcs } from './dayRing';
import type { DailySummary } from './weeks';

export const RING_SIZE = 50;

const { message, background } = theme.tokens.colors;
export const ringColors = {
  uncomplete: message.orange,
  complete: message.success,
  booked: message.blue,
};

/** The ring round a day: how many of its jobs are done, overdue and still to come. */
export function DailySummaryArcs(summary: DailySummary) {
  const arcs = toRingArcs(summary);
  return (
    <Drawing
      width="100%"
      height={RING_SIZE}
      viewBox={`0 0 ${RING_SIZE} ${RING_SIZE}`}
      style={styles.ring}
    >
      <Arc start={0} end={359} color={arcs.length > 0 ? background.grey : background.light} />
      {arcs.map(({ state, start, end }) => (
        <Arc key={state} start={start} end={end} color={ringColors[state]} />
      ))}
    </Drawing>
  );
}

const Arc = ({ start, end, color }: { start: number; end: number; color: string }) => (
  <Path d={drawArc(25, 25, 22, start, end)} stroke={color} strokeWidth={3} strokeLinecap="round" />
);

/** Lies round whatever stands in the middle of a day's place, and shrinks with it on a narrow phone. */
const styles = StyleSheet.create({ ring: { position: 'absolute' } });
