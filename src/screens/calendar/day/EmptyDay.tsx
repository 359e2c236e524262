import { StyleSheet } from 'react-native';
import { useCanDoPrivateJobs } from '@/core/session/useCanDoPrivateJobs';
import { TimePeriod, getTimePeriod } from '@/core/time/dates';
import { EmptyStateCard } from '@/ui/connected/EmptyStateCard';
import { CenteredMessage, CenteredScreenView } from '@/ui/frame/CenteredMessage';
import { theme } from '@/ui/theme';
import { EMPTY_STATE_MESSAGES } from './dayRows';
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

const { space } = theme.tokens;
const styles = StyleSheet.create({ picture: { marginBottom: space[8] } });
