import { useCompletedTrainTracks } from '@/api/generated/CompletedTrainTracks';
import { RemoveTrainTracksActivityDocument } from '@/api/generated/RemoveTrainTracksActivity';
import { usePullToRefreshQuery } from '@/api/pullToRefresh';
import { useParseQuery } from '@/api/queryResults';
import type { CompletedTrainTracks } from '@/api/types';
import { passedSteps } from '@/core/tracks/passedSteps';
import { useWrite } from '@/core/writes/useWrite';
import { errorReporter } from '@/device/errorReporter';
import { CenteredMessage } from '@/ui/frame/CenteredMessage';
import { CTAButton } from '@/ui/kit/CTAButton';
import { ActivityList } from './ActivityList';
import { ToolPage } from './ToolPage';

/** The first steps that the engineer has been through. A deleted one comes again at the next start. */
export function TrainTracksScreen() {
  const query = useCompletedTrainTracks();
  const [write, isDeleting] = useWrite(RemoveTrainTracksActivityDocument, {
    failure: 'Could not delete the train track',
    onDone: () => void passedSteps.forget().catch(errorReporter.captureException),
  });
  const remove = (ids: string[]) => write({ ids });

  return (
    <ToolPage
      query={useParseQuery(query, toActivities)}
      failure="Failed to load train tracks"
      refresh={usePullToRefreshQuery(query)}
    >
      {(activities) =>
        activities.length === 0 ? (
          <CenteredMessage>No Train Tracks complete</CenteredMessage>
        ) : (
          <>
            <ActivityList title="Completed Train Tracks" activities={activities} remove={remove} />
            <CTAButton
              variant="secondary"
              busy={isDeleting}
              onPress={() => void remove(activities.map(({ id }) => id))}
            >
              Delete All
            </CTAButton>
          </>
        )
      }
    </ToolPage>
  );
}

const toActivities = ({ tradesperson }: CompletedTrainTracks) =>
  (tradesperson?.trainTracks?.activity ?? []).flatMap((activity) => activity ?? []);
