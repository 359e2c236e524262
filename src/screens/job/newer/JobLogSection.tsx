import { StyleSheet } from 'react-native';
import { useToggle } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { activeRouteName } from '@/core/stores';
import { format, formatDay, parseISO } from '@/core/time/dates';
import { identifyJob } from '@/jobs/jobEvents';
import { Icon } from '@/ui/kit/Icon';
import { Inline } from '@/ui/kit/Inline';
import { P, Strong } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import type { JobDetails } from '../useJobInfoScreenData';

/** "Monday, 3 June 14:05" */
const formatMoment = (moment: string) =>
  `${formatDay(moment, 'EEEE, d MMMM')} ${format(parseISO(moment), 'HH:mm')}`;

/** What happened to the job so far, folded away at first. */
export function JobLogSection({ data: { job, bookedBy } }: { data: JobDetails }) {
  const [isOpen, toggle] = useToggle();
  const press = () => {
    toggle();
    if (isOpen) return;
    trackEvent('Log opened', { ...identifyJob(job), selected_screen_name: activeRouteName() });
  };

  const moments: [string, string | null | undefined][] = [
    [job.isPrivateJob ? 'Created' : 'Added', job.createdAt],
    ['Last edited', job.updatedAt],
    [bookedBy ? `Booked by ${bookedBy}` : 'Booked', job.bookedAt],
    ['Completed', job.completedAt],
  ];

  return (
    <Stack style={styles.section}>
      <PressableOpacity onPress={press} aria-expanded={isOpen} aria-label="Log" style={styles.row}>
        <Icon name="page" color="action" />
        <P flex="flexibile">
          <Strong>Log</Strong>
        </P>
        <Icon name={isOpen ? 'arrowUp' : 'arrowDown'} color="action" />
      </PressableOpacity>
      {isOpen &&
        moments.map(
          ([label, moment]) =>
            moment && (
              <Inline key={label} spaceBetween={4} style={styles.moment}>
                <P color="dark">{label}</P>
                <P flex="flexibile" align="right">
                  <Strong>{formatMoment(moment)}</Strong>
                </P>
              </Inline>
            ),
        )}
    </Stack>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  section: { backgroundColor: colors.background.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: space[4], padding: space[4] },
  moment: { paddingHorizontal: space[4], paddingBottom: space[3] },
});
