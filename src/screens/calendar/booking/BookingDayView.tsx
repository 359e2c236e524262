import type { Ref } from 'react';
import { ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { useConfiguration } from '@/core/configuration';
import { format } from '@/core/time/dates';
import type { JobWindow } from '@/jobs/job';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Fallback } from '@/ui/frame/Fallback';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { CalendarTimeSlot } from '../day/CalendarTimeSlot';
import { UnavailableBanner } from '../UnavailableBanner';
import { BookedJobCard, BookingJobCard } from './jobCards';
import { SlotPicker } from './SlotPicker';
import { getBookingWindow } from './slots';
import { useBookingDaySlots, type BookingWindow } from './useBookingDaySlots';
import { useFollowJob } from './useFollowJob';

type Props = {
  day: Date;
  appointment: { id: string; jobId: string };
  selectedSlot?: string;
  onSelectSlot(name: string): void;
};

/** The chosen day: its slots, and what the engineer has to do there already. */
export function BookingDayView({
  day,
  appointment: { id, jobId },
  selectedSlot,
  onSelectSlot,
}: Props) {
  const query = useBookingDaySlots(day, jobId, id);
  const { dailySlotShape } = useConfiguration();
  const follow = useFollowJob(selectedSlot);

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
      <ScrollView {...follow.list}>
        <View {...follow.content} style={styles.content}>
          <UnavailableBanner selectedDate={day} />
          {!(selectedSlot && query.data) && (
            <View ref={follow.job} style={styles.job}>
              <BookingJobCard jobId={jobId} />
            </View>
          )}
          <Fallback query={query} fallback={query.error ? null : <Spinner fill />}>
            {(windows) => (
              <DayOverview
                windows={windows}
                jobId={jobId}
                selectedSlot={selectedSlot}
                selectedWindow={
                  selectedSlot ? getBookingWindow(day, selectedSlot, dailySlotShape) : undefined
                }
                jobRef={follow.job}
              />
            )}
          </Fallback>
        </View>
      </ScrollView>
    </ErrorGuard>
  );
}

type DayOverviewProps = {
  windows: BookingWindow[];
  jobId: string;
  selectedSlot?: string;
  selectedWindow?: JobWindow;
  jobRef: Ref<ViewInstance>;
};

/** The chosen day as it will be: its jobs, with this one in the chosen slot. */
function DayOverview({ windows, jobId, selectedSlot, selectedWindow, jobRef }: DayOverviewProps) {
  return windows.map(({ timeFrame, rating, jobIds }) => {
    const isChosen = timeFrame === selectedSlot?.toLowerCase();
    const jobsCount = jobIds.length + Number(isChosen);
    return (
      <CalendarTimeSlot key={timeFrame} timeFrame={timeFrame} rating={rating} jobsCount={jobsCount}>
        {isChosen && <BookingJobCard ref={jobRef} jobId={jobId} window={selectedWindow} />}
        {jobIds.map((id) => (
          <BookedJobCard key={id} jobId={id} />
        ))}
      </CalendarTimeSlot>
    );
  });
}

/** How booking goes, and which job it is. */
export function NoDayYet(job: { jobId: string }) {
  return (
    <ScrollView contentContainerStyle={styles.instructions}>
      <P align="center">First select a day and then a slot</P>
      <SlotPicker />
      <BookingJobCard {...job} />
    </ScrollView>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  title: { paddingTop: space[3] },
  content: { paddingBottom: space[4] },
  job: { paddingBottom: space[2], borderBottomWidth: 2, borderColor: colors.border.selected },
  instructions: { paddingVertical: space[3] },
});
