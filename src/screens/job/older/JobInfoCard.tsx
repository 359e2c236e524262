import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfiguration } from '@/core/configuration';
import { useNavigation } from '@/core/navigation/useNavigation';
import { format, parseISO } from '@/core/time/dates';
import { AddressCard } from '@/customers/AddressSection';
import { JobActionList } from '@/jobs/actions/JobActionList';
import { formatBookingDateTime, getAgreedStart } from '@/jobs/bookingTime';
import { JobCard } from '@/jobs/cards/JobCard';
import { formatJobDuration } from '@/jobs/durations/duration';
import { capitalizeAllWords } from '@/jobs/labels';
import { categoryIsIn } from '@/jobs/rules';
import { DividerComponent } from '@/ui/kit/dividers';
import { Inline } from '@/ui/kit/Inline';
import { P, Strong } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import type { JobDetails } from '../useJobInfoScreenData';

/** The job in short, with all that can be done with it. */
export function JobInfoCard({ data }: { data: JobDetails }) {
  const { job, contactName, isBooked, isComplete, actionList, noAccessCallAttempts } = data;
  const { goBack } = useNavigation();
  // A long action takes the row for itself.
  const isCrowded = actionList.length > 2 && actionList.includes('DurationAndStart');

  return (
    <JobCard tags={job.tags} contactName={contactName} hideContactName={job.isPrivateJob}>
      {(!isBooked || isComplete) && <AddressCard address={job.address} />}
      <JobSummary data={data} />
      {actionList.length > 0 && (
        <JobActionList
          divider
          view={data}
          actions={actionList}
          noAccessCallAttempts={noAccessCallAttempts}
          customOverflowNumber={isCrowded ? 1 : undefined}
          onRemoved={goBack}
        />
      )}
    </JobCard>
  );
}

/** The job's dates, as far as they matter in its present state. */
function JobSummary({ data }: { data: JobDetails }) {
  const { job, appointment, jobCategory, bookedBy } = data;
  // Callouts are urgent: how long one has been waiting is no news.
  const tellsAge = !categoryIsIn(['Unbooked Callouts', 'Booked Callouts', 'Unknown'], jobCategory);
  const isBooked = categoryIsIn(
    ['Booked Callouts', 'Booked Private', 'Booked Services'],
    jobCategory,
  );
  const sentToAutobookAt =
    jobCategory === 'Could not be Autobooked' && appointment?.setForAutobookingAt;
  const booker = bookedBy && <Item label="Booked by">{bookedBy}</Item>;

  if (!tellsAge && !isBooked) return null;
  return (
    <>
      <DividerComponent space={4} />
      <Stack dividers spaceBetween={4}>
        {tellsAge && job.createdAt && <Item label="Added">{toWeekday(job.createdAt)}</Item>}
        {sentToAutobookAt && <Item label="Sent to autobook">{toWeekday(sentToAutobookAt)}</Item>}
        {isBooked && (
          <Inline dividers spaceBetween={6}>
            <View style={styles.long}>
              <Item label="Booked for">
                <AppointmentTime {...data} />
              </Item>
            </View>
            {booker}
          </Inline>
        )}
        {isBooked && (
          <Inline>
            <View style={styles.half}>
              <Item label="Duration">{job.duration && formatJobDuration(job.duration)}</Item>
            </View>
            <Item label="Start Time">{formatStartTime(data)}</Item>
          </Inline>
        )}
        {job.completedAt && (
          <Inline dividers spaceBetween={6}>
            <Item label="Completed on">{toWeekday(job.completedAt)}</Item>
            {booker}
          </Inline>
        )}
      </Stack>
    </>
  );
}

const toWeekday = (date: string) => format(parseISO(date), 'EEE dd MMM');

/** "After 09:30" */
function formatStartTime({ job, fulfillmentWindow }: JobDetails) {
  const { startLabel, startTime } = getAgreedStart(job, fulfillmentWindow);
  return startLabel && startTime && `${capitalizeAllWords(startLabel)} ${startTime.slice(0, -3)}`;
}

/** "Mon 03 Jan Morning (8-12)", the day in bold. */
function AppointmentTime({ fulfillmentWindow }: Pick<JobDetails, 'fulfillmentWindow'>) {
  const { dailySlotShape } = useConfiguration();
  const formatPart = (part: { shouldShowDate?: false; shouldShowTime?: false }) =>
    formatBookingDateTime('olderDetails', { fulfillmentWindow, dailySlotShape, ...part });
  return (
    <>
      <Strong>{formatPart({ shouldShowTime: false })}</Strong>{' '}
      {formatPart({ shouldShowDate: false })}
    </>
  );
}

const Item = ({ label, children }: { label: string; children?: ReactNode }) => (
  <SummaryItem label={label}>
    {children ? <P>{children}</P> : <P color="mid">Not set</P>}
  </SummaryItem>
);

const styles = StyleSheet.create({
  half: { width: '50%' },
  // On a narrow phone it takes a second line.
  long: { flexShrink: 1 },
});
