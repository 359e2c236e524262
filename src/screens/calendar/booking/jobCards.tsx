import { StyleSheet } from 'react-native';
import { CalendarJobDetailsCard } from '@/jobs/cards/CalendarJobDetailsCard';
import { theme } from '@/ui/theme';

const ACTIONS = {
  actions: { canCall: true, canEditDuration: true },
  colors: { color: 'action', labelColor: 'action' },
} as const;

/** The job that is being put into the day. */
export const BookingJobCard = ({
  jobId,
  isReschedule,
}: {
  jobId: string;
  isReschedule: boolean;
}) => (
  <CalendarJobDetailsCard
    jobId={jobId}
    jobStatus="Booking"
    canPressCard={false}
    actionListOptions={ACTIONS}
    shouldShowAdditionalInformation={false}
    shouldShowBookingTime={!isReschedule}
    style={styles.card}
  />
);

/** A job that is there already. */
export const BookedJobCard = ({ jobId }: { jobId: string }) => (
  <CalendarJobDetailsCard jobId={jobId} canPressCard={false} hideActionList style={styles.card} />
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  card: { marginHorizontal: space[2], marginVertical: space[1] },
});
