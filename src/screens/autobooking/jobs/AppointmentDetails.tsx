import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { format, parseISO } from '@/core/time/dates';
import { AddressCard } from '@/customers/AddressSection';
import { GreekJobCard } from '@/jobs/cards/GreekJobCard';
import { JobCard } from '@/jobs/cards/JobCard';
import { JobDetailsCard } from '@/jobs/cards/JobDetailsCard';
import { useJobDetailsCardData } from '@/jobs/cards/useJobDetailsCardData';
import { useJobStatus } from '@/jobs/readJob';
import { CenteredMessage } from '@/ui/frame/CenteredMessage';
import { ErrorFallback, ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Fallback } from '@/ui/frame/Fallback';
import { DividerComponent } from '@/ui/kit/dividers';
import { P } from '@/ui/kit/P';
import { Selectable } from '@/ui/kit/Selectable';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import type { Service } from './services';

export type AppointmentDetailsProps = {
  appointment: Service;
  selected: boolean;
  selectDisabled?: boolean;
  onSelect(appointmentId: string): void;
  /** As the calendar shows jobs, in place of the simple card. */
  useNewJobCard?: boolean;
};

/** One of the jobs to choose from. It loads its job itself; one that is gone leaves the list. */
export const AppointmentDetails = memo(function AppointmentDetails({
  appointment: { id, jobId },
  selected,
  selectDisabled,
  onSelect,
  useNewJobCard,
}: AppointmentDetailsProps) {
  const query = useJobDetailsCardData(jobId, { appointmentId: id });
  const Content = useNewJobCard ? NewCard : SimpleCard;
  return (
    <View>
      <ErrorGuard
        query={query}
        message="Failed to load, tap to try again"
        // Without a connection, a job that the app knows can still be chosen.
        filterErrors={query.data ? () => false : 'apollo'}
      >
        <ErrorFallback
          query={query}
          filterErrors="parse"
          fallback={() => <CenteredMessage>The Job no longer exists</CenteredMessage>}
        >
          <Fallback
            query={query}
            fallback={
              <View style={styles.besideBox}>
                <GreekJobCard />
              </View>
            }
          >
            {(view) => (
              <Selectable
                visible
                initialVisible
                selected={selected}
                disabled={selectDisabled}
                onPress={() => onSelect(id)}
                accessibilityLabel={`Select ${view.label}, ${view.contactName}, ${view.reference}`}
              >
                <Content view={view} />
              </Selectable>
            )}
          </Fallback>
        </ErrorFallback>
      </ErrorGuard>
    </View>
  );
});

type CardProps = { view: NonNullable<ReturnType<typeof useJobDetailsCardData>['data']> };

function NewCard({ view }: CardProps) {
  const getStatus = useJobStatus();
  return (
    <JobDetailsCard
      view={view}
      jobStatus={getStatus(view)}
      hideActionList
      noShadow
      shouldNavigateOnPress={false}
    />
  );
}

const SimpleCard = ({ view: { job, contactName, additionalInformation } }: CardProps) => (
  <JobCard tags={job.tags} contactName={contactName}>
    <AddressCard address={job.address} />
    {(additionalInformation.length > 0 || job.createdAt) && <DividerComponent space={4} />}
    <Stack dividers spaceBetween={4}>
      {additionalInformation.map(({ key, label, value }) => (
        <SummaryItem key={key} label={label}>
          <P>{value}</P>
        </SummaryItem>
      ))}
      {job.createdAt && (
        <SummaryItem label="Added">
          <P>{format(parseISO(job.createdAt), 'EEE dd MMM')}</P>
        </SummaryItem>
      )}
    </Stack>
  </JobCard>
);

// Where the card is going to be, with its tick box at the left.
const styles = StyleSheet.create({ besideBox: { marginLeft: theme.tokens.space[10] } });
