import { StyleSheet } from 'react-native';
import { useCanDoPrivateJobs } from '@/core/session/AuthProvider';
import { getTimePeriod, TimePeriod } from '@/core/time/dates';
import { EmptyStateCard } from '@/ui/connected/EmptyStateCard';
import { CenteredMessage, CenteredScreenView } from '@/ui/frame/CenteredMessage';
import { theme } from '@/ui/theme';
import { NoJobsBookedIcon } from './NoJobsBookedIcon';

/** A day without jobs; who can find jobs of their own is shown the way to more. */
export function EmptyDay({ day }: { day: Date }) {
  const canDoPrivateJobs = useCanDoPrivateJobs();
  const period = getTimePeriod(day);
  if (canDoPrivateJobs && period !== TimePeriod.Past)
    return <EmptyStateCard topMargin={space[4]} />;
  return (
    <CenteredScreenView>
      <NoJobsBookedIcon style={styles.picture} />
      <CenteredMessage>{EMPTY_STATE_MESSAGES[period]}</CenteredMessage>
    </CenteredScreenView>
  );
}

const EMPTY_STATE_MESSAGES: Record<TimePeriod, string> = {
  today: 'There are no jobs booked',
  Past: 'There were no jobs completed',
  Future: 'There are no jobs booked',
};

const { space } = theme.tokens;
const styles = StyleSheet.create({ picture: { marginBottom: space[8] } });
