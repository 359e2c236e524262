import { TimePeriod, getTimePeriod } from '@/core/dates';
import { useCanDoPrivateJobs } from '@/core/session/useCanDoPrivateJobs';
import { EmptyStateCard } from '@/ui/connected';
import { CenteredMessage, CenteredScreenView } from '@/ui/frame';
import { EMPTY_STATE_MESSAGES } from './calendarDay';
import { NoJobsBookedIcon } from './NoJobsBookedIcon';

/** A day without jobs; who can find jobs of their own is shown the way to more. */
export function EmptyDay({ day }: { day: Date }) {
  const canDoPrivateJobs = useCanDoPrivateJobs();
  const period = getTimePeriod(day);
  if (canDoPrivateJobs && period !== TimePeriod.Past) return <EmptyStateCard />;
  return (
    <CenteredScreenView>
      <NoJobsBookedIcon />
      <CenteredMessage>{EMPTY_STATE_MESSAGES[period]}</CenteredMessage>
    </CenteredScreenView>
  );
}
