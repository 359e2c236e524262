import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { counted } from '@/ui/counted';
import { CheckboxCheckedWithBackgroundIcon, CheckboxOutlineIcon } from '@/ui/kit/glyphs';
import { Micro } from '@/ui/kit/Micro';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import type { EditableSlot, SlotDay } from './slots';
import { useCalendarAvailability } from './stagedChanges';

export const ROW_HEIGHT = 56;
export const LABEL_WIDTH = 72;
export const columns = {
  flexDirection: 'row',
  justifyContent: 'flex-end',
  columnGap: theme.tokens.space[3],
} as const;
/** A narrow phone makes them narrower. */
export const column = { width: 80, flexShrink: 1 };

/** One day with its slots; a press on one opens it. */
export const SlotRow = ({ day: { label, slots } }: { day: SlotDay }) => (
  <View style={styles.row}>
    <View style={styles.label}>
      {/* Larger letters would need a second line, for which the row has no room. */}
      <P maxFontSizeMultiplier={1.15}>{label}</P>
    </View>
    <View style={styles.slots}>
      {slots
        ? slots.map((slot, place) => <TimeSlotEdit key={place} {...slot} />)
        : [0, 1, 2].map((place) => <TimeSlotLoading key={place} />)}
    </View>
  </View>
);

function TimeSlotEdit({ testID, category, jobs, slot }: EditableSlot) {
  const { navigate } = useNavigation();
  const { weekday, startHour, endHour } = slot;
  const staged = useCalendarAvailability().localModifications.find(
    ({ startDateTime }) => startDateTime === slot.dateTimeWindow?.startDateTime,
  );
  const { isAvailable } = staged ?? slot;
  const shownJobs = slot.isAvailable && jobs;
  const name = [
    `${weekday} ${startHour}-${endHour}`,
    isAvailable ? 'available' : 'unavailable',
    shownJobs && counted(shownJobs, 'job'),
  ];
  return (
    <PressableOpacity
      testID={testID}
      aria-label={name.filter(Boolean).join(', ')}
      onPress={() => navigate('SlotAvailability', { category, slot })}
      style={[styles.slot, isAvailable && styles.available]}
    >
      <Micro color="white">{shownJobs}</Micro>
      {isAvailable ? (
        <CheckboxCheckedWithBackgroundIcon color={colors.message.action} />
      ) : (
        <CheckboxOutlineIcon color={colors.message.blue} />
      )}
    </PressableOpacity>
  );
}

const TimeSlotLoading = () => (
  <View
    accessible
    role="img"
    aria-label="Loading time slot"
    style={[styles.slot, styles.loading]}
  />
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  label: { width: LABEL_WIDTH },
  slots: { ...columns, flex: 1 },
  slot: {
    ...column,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space[2],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
  available: { backgroundColor: colors.message.action },
  loading: { backgroundColor: colors.background.light },
});
