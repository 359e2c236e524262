import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { CenteredMessage } from '@/ui/frame/CenteredMessage';
import { ErrorFallback, ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Fallback } from '@/ui/frame/Fallback';
import type { MessageColorKey } from '@/ui/theme';
import type { JobWindow } from '../job';
import type { JobView } from '../jobView';
import { useJobStatus } from '../readJob';
import type { JobStatus } from '../rules';
import { GreekJobCard } from './GreekJobCard';
import { JobDetailsCard, type JobDetailsCardProps } from './JobDetailsCard';
import { useJobDetailsCardData } from './useJobDetailsCardData';

type Size = 'small' | 'medium' | 'large';

type Props = Omit<JobDetailsCardProps, 'view' | 'jobStatus'> & {
  jobId: string;
  /** In place of the job's own: "Booking" for the one that is being booked. */
  jobStatus?: JobStatus;
  /** In place of the job's own: where it is about to be booked. */
  fulfillmentWindow?: JobWindow;
  greekColor?: MessageColorKey;
  /** A job that no longer exists leaves its list, in place of a message. */
  hideMissing?: boolean;
  /** Is told how much of an address the card shows: lists of fixed heights need to know. */
  onResizeParent?(size: Size): void;
};

/** The app's one job card. It loads its job itself; give it constants, and it draws itself only once. */
export const CalendarJobDetailsCard = memo(function CalendarJobDetailsCard({
  jobId,
  greekColor,
  hideMissing,
  onResizeParent,
  jobStatus,
  fulfillmentWindow,
  ...card
}: Props) {
  const { appointmentId } = card;
  const query = useJobDetailsCardData(jobId, {
    appointmentId: hideMissing ? appointmentId : undefined,
  });
  const getStatus = useJobStatus();
  const size = getSize(query.data);
  useEffect(() => onResizeParent?.(size), [size, onResizeParent]);

  return (
    // A box of its own: the guard takes what room there is, and in a list that is the others'.
    <View>
      <ErrorGuard
        query={query}
        message="Tap to retry"
        // Without a connection, a job that the app knows stays in reach.
        filterErrors={query.data ? () => false : 'apollo'}
      >
        <ErrorFallback
          query={query}
          filterErrors="parse"
          fallback={() =>
            !hideMissing && <CenteredMessage>{`No Job for job id ${jobId}`}</CenteredMessage>
          }
        >
          <Fallback query={query} fallback={<GreekJobCard color={greekColor} />}>
            {(view) => (
              <JobDetailsCard
                view={fulfillmentWindow ? { ...view, fulfillmentWindow } : view}
                jobStatus={jobStatus ?? getStatus(view)}
                {...card}
              />
            )}
          </Fallback>
        </ErrorFallback>
      </ErrorGuard>
    </View>
  );
});

function getSize(view?: Pick<JobView, 'addressText' | 'townAndPostCode'>): Size {
  const lines = [view?.addressText, view?.townAndPostCode].filter(Boolean).length;
  return (['small', 'medium', 'large'] as const)[lines]!;
}
