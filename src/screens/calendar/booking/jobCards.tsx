import type { Ref } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { CalendarJobDetailsCard } from '@/jobs/cards/CalendarJobDetailsCard';
import type { JobWindow } from '@/jobs/job';
import { theme } from '@/ui/theme';

const ACTIONS = {
  actions: { canCall: true, canEditDuration: true },
  colors: { color: 'action', labelColor: 'action' },
} as const;

type BookingJobCardProps = {
  jobId: string;
  /** Once a slot is chosen. */
  window?: JobWindow;
  ref?: Ref<ViewInstance>;
};

/** The job that is being put into the day. */
export const BookingJobCard = ({ jobId, window, ref }: BookingJobCardProps) => (
  <View ref={ref} style={styles.card}>
    <CalendarJobDetailsCard
      jobId={jobId}
      jobStatus="Booking"
      fulfillmentWindow={window}
      canPressCard={false}
      actionListOptions={ACTIONS}
      shouldShowAdditionalInformation={false}
      shouldShowBookingTime={false}
    />
  </View>
);

/** A job that is there already. */
export const BookedJobCard = ({ jobId }: { jobId: string }) => (
  <View style={styles.card}>
    <CalendarJobDetailsCard jobId={jobId} canPressCard={false} hideActionList />
  </View>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  card: { marginHorizontal: space[2], marginVertical: space[1] },
});
