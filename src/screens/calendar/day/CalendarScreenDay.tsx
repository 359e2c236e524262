import { FlatList, StyleSheet, View } from 'react-native';
import { now } from '@/device/clock';
import { CalendarJobDetailsCard } from '@/jobs/cards/CalendarJobDetailsCard';
import type { ParsedCalendarDay } from '@/jobs/day/calendarDay';
import { theme } from '@/ui/theme';
import { UnavailableBanner } from '../UnavailableBanner';
import { CalendarNearbyAppointmentList } from './CalendarNearbyAppointmentList';
import { CalendarTimeSlot } from './CalendarTimeSlot';
import { toDayRows, type DayRow } from './dayRows';
import { EmptyDay } from './EmptyDay';
import { FIRST_ROWS } from './prepareDay';

const ACTIONS = { actions: { canCall: true, canSMS: true, canReschedule: true } };

/** The day's jobs under the windows that they are booked for. */
export function CalendarScreenDay({
  day,
  calendarDay,
}: {
  day: Date;
  calendarDay: ParsedCalendarDay;
}) {
  return (
    <FlatList
      data={toDayRows(calendarDay, now())}
      keyExtractor={toKey}
      renderItem={({ item }) => <Row {...item} />}
      ListHeaderComponent={<UnavailableBanner selectedDate={day} />}
      ListEmptyComponent={<EmptyDay day={day} />}
      initialNumToRender={FIRST_ROWS}
      maxToRenderPerBatch={FIRST_ROWS}
      // An ordinary day is there as a whole; of thirty jobs, those a few screens away.
      windowSize={7}
      contentContainerStyle={styles.content}
    />
  );
}

function toKey(row: DayRow) {
  if (row.kind === 'window') return row.timeFrame;
  return row.kind === 'job' ? row.jobId : `near ${row.appointmentIds.join()}`;
}

function Row(row: DayRow) {
  if (row.kind === 'window') return <CalendarTimeSlot timeFrame={row.timeFrame} />;
  if (row.kind === 'nearby')
    return <CalendarNearbyAppointmentList appointmentIds={row.appointmentIds} />;
  return (
    <View style={styles.job}>
      <CalendarJobDetailsCard
        jobId={row.jobId}
        appointmentId={row.appointmentId}
        actionListOptions={ACTIONS}
      />
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: space[2] },
  job: { marginHorizontal: space[2], marginVertical: space[1] },
});
