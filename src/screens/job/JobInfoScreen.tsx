import { useJobCardDetails } from '@/api/generated/JobCardDetails';
import { useFlag } from '@/core/flags/flags';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { useObservedState } from '@/core/react/observe';
import { currentTour } from '@/core/tour/tour';
import { Screen } from '@/ui/frame/Screen';
import { NewJobInfoScreen } from './newer/NewJobInfoScreen';
import { OldJobInfoScreen } from './older/OldJobInfoScreen';

/** One job: the newer screen for those who have it, else the older one. */
export function JobInfoScreen() {
  // The product tour explains the older one.
  const isTouring = useObservedState(currentTour) !== undefined;
  const hasNewer = useFlag('newJobDetailsScreen') && !isTouring;
  return hasNewer ? <ScreenByJob /> : <OldJobInfoScreen />;
}

function ScreenByJob() {
  const { jobId } = useRouteParams('JobInfo');
  const isNewForPartners = useFlag('newBWCJobDetailsScreen3');
  const query = useJobCardDetails({ variables: { id: jobId } });

  if (!query.data)
    return (
      <Screen title="Job Details" smallTitle back query={query} failure="Failed to load job" />
    );
  const isNew = query.data.job?.isPrivateJob || isNewForPartners;
  return isNew ? <NewJobInfoScreen /> : <OldJobInfoScreen />;
}
