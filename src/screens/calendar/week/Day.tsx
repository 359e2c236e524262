import { StyleSheet, View } from 'react-native';
import { format, formatISODay, isSameDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { counted } from '@/ui/counted';
import { drawArc } from '@/ui/kit/arc';
import { Drawing, Path } from '@/ui/kit/Drawing';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import { toRingArcs } from './dayRing';
import { NO_JOBS, type DailySummary } from './weeks';

/** What a row of days needs in height. */
export const DAY_HEIGHT = 59;

export type DayProps = {
  day: Date;
  onSelectDay(day: Date): void;
  /** Missing until it is known: the day then shows no number. */
  dailySummary?: DailySummary;
  isSelected?: boolean;
  disabled?: boolean;
  /** The job that is being booked would suit this day well. */
  isEco?: boolean;
  isUnavailable?: boolean;
  /** Counts the job that is being booked here. */
  shouldIncreaseJobCounter?: boolean;
};

/** A day to press, with the number of its jobs. */
export function Day({
  day,
  onSelectDay,
  dailySummary,
  isSelected = false,
  disabled = false,
  isEco = false,
  isUnavailable = false,
  shouldIncreaseJobCounter = false,
}: DayProps) {
  const isToday = isSameDay(day, now());
  const { complete, uncomplete, booked } = dailySummary ?? NO_JOBS;
  const jobs = complete + uncomplete + booked + Number(shouldIncreaseJobCounter);
  const name = [
    format(day, 'EEEE d MMMM'),
    isToday && 'today',
    dailySummary && counted(jobs, 'job'),
    isEco && 'recommended',
    isUnavailable && 'unavailable',
    isSelected && 'selected',
  ];

  return (
    <PressableOpacity
      testID={`day-${formatISODay(day)}`}
      aria-label={name.filter(Boolean).join(', ')}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => onSelectDay(day)}
      style={styles.cell}
    >
      <DailySummaryArcs {...(dailySummary ?? NO_JOBS)} />
      {isSelected && <View style={styles.disc} />}
      <P
        weight="bold"
        lineHeight={19}
        color={isToday ? 'action' : disabled ? 'disabled' : 'black'}
        allowFontScaling={false}
      >
        {format(day, 'd')}
      </P>
      <P
        size={0}
        color={jobs > 0 ? 'dark' : 'disabled'}
        allowFontScaling={false}
        style={styles.jobs}
      >
        {dailySummary && jobs}
      </P>
      {isEco && <View style={[styles.dot, styles.eco]} />}
      {isUnavailable && <View style={[styles.dot, styles.unavailable]} />}
    </PressableOpacity>
  );
}

const { colors } = theme.tokens;
const RING_SIZE = 50;
const DISC = 34;
const DOT = 6;
export const dotColors = { eco: colors.tagMessage.lime, unavailable: colors.message.error };
export const ringColors = {
  uncomplete: colors.message.orange,
  complete: colors.message.success,
  booked: colors.message.blue,
};

/** The ring round a day: how many of its jobs are done, overdue and still to come. */
function DailySummaryArcs(summary: DailySummary) {
  const arcs = toRingArcs(summary);
  return (
    <Drawing
      width="100%"
      height={RING_SIZE}
      viewBox={`0 0 ${RING_SIZE} ${RING_SIZE}`}
      style={styles.ring}
    >
      <Arc
        start={0}
        end={359}
        color={arcs.length > 0 ? colors.background.grey : colors.background.light}
      />
      {arcs.map(({ state, start, end }) => (
        <Arc key={state} start={start} end={end} color={ringColors[state]} />
      ))}
    </Drawing>
  );
}

const Arc = ({ start, end, color }: { start: number; end: number; color: string }) => (
  <Path d={drawArc(25, 25, 22, start, end)} stroke={color} strokeWidth={3} strokeLinecap="round" />
);

const styles = StyleSheet.create({
  cell: {
    width: '100%',
    maxWidth: RING_SIZE,
    height: DAY_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    position: 'absolute',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: colors.background.white,
  },
  jobs: { minHeight: 13, lineHeight: 13 },
  dot: { position: 'absolute', top: 4, width: DOT, height: DOT, borderRadius: DOT / 2 },
  eco: { left: 2, backgroundColor: dotColors.eco },
  unavailable: { right: 2, backgroundColor: dotColors.unavailable },
  // Lies round whatever stands in the middle of a day's place, and shrinks with it on a narrow phone.
  ring: { position: 'absolute' },
});
