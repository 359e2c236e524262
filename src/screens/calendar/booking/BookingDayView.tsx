import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { format } from '@/core/dates';
import { ErrorGuard, Fallback, Spinner } from '@/ui/frame';
import { Heading3 } from '@/ui/kit';
import { theme } from '@/ui/theme';
import { UnavailableBanner } from '../unavailability';
import { DayOverview } from './DayOverview';
import { BookingJobCard } from './jobCards';
import { SlotPicker } from './SlotPicker';
import { useBookingDaySlots } from './useBookingDaySlots';

type BookingDayViewProps = {
  day: Date;
  appointment: { id: string; jobId: string };
  selectedSlot?: string;
  onSelectSlot(name: string): void;
  isReschedule: boolean;
};

/** The chosen day: its slots, and what the engineer has to do there already. */
export function BookingDayView({
  day,
  appointment: { id, jobId },
  selectedSlot,
  onSelectSlot,
  isReschedule,
}: BookingDayViewProps) {
  const query = useBookingDaySlots(day, jobId, id);
  const job = { jobId, isReschedule };

  // The job moves to the chosen slot's window; the list follows it, once.
  const list = useRef<ScrollView>(null);
  const shownSlot = useRef<string>(undefined);
  function showJob({ nativeEvent }: LayoutChangeEvent) {
    if (shownSlot.current === selectedSlot) return;
    shownSlot.current = selectedSlot;
    list.current?.scrollTo({ y: nativeEvent.layout.y - ROOM_ABOVE });
  }

  return (
    <ErrorGuard query={query} message="Failed to get day">
      <Heading3 align="center" style={styles.title}>
        {format(day, 'EEEE, dd MMM yyyy')}
      </Heading3>
      <SlotPicker
        day={day}
        windows={query.data}
        selectedSlot={selectedSlot}
        onSelect={onSelectSlot}
      />
      <ScrollView ref={list} contentContainerStyle={styles.content}>
        <UnavailableBanner selectedDate={day} />
        {!(selectedSlot && query.data) && (
          <View style={styles.job} onLayout={showJob}>
            <BookingJobCard {...job} />
          </View>
        )}
        <Fallback query={query} fallback={<Spinner />}>
          {(windows) => <DayOverview {...{ windows, selectedSlot, ...job }} onPlaceJob={showJob} />}
        </Fallback>
      </ScrollView>
    </ErrorGuard>
  );
}

const { space, colors } = theme.tokens;
/** Keeps the window's heading in sight. */
const ROOM_ABOVE = space[11];
const styles = StyleSheet.create({
  title: { paddingTop: space[3] },
  content: { flexGrow: 1, paddingBottom: space[4] },
  job: { paddingBottom: space[2], borderBottomWidth: 2, borderColor: colors.border.selected },
});
