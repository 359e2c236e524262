import type { RouteName } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useDeleteJob } from '@/jobs/actions/removeJob';
import { ActionCard } from '@/ui/kit/ActionCard';
import { findRouteBefore } from '../routeBefore';
import type { JobDetails } from '../useJobInfoScreenData';

/** Deletes a private job and leaves for where the engineer came from. */
export function DeleteJobButton({ data: { job } }: { data: JobDetails }) {
  const navigateBefore = useNavigateBeforeRoute();
  const [start, isBusy] = useDeleteJob(job, { onComplete: () => navigateBefore('JobInfo') });
  return (
    <ActionCard label="Delete Job" icon="trash" onPress={() => void start()} isBusy={isBusy} />
  );
}

/** Leaves all screens of something that is gone, also those that lie further down. */
function useNavigateBeforeRoute() {
  const { rawNavigation, navigate, replace } = useNavigation();
  return (text: string) => {
    // Who has gone on to something else stays there: what is covered goes by itself.
    if (!rawNavigation.isFocused()) return;
    const route = findRouteBefore(rawNavigation.getState()?.routes ?? [], text);
    if (route) navigate(route.name as RouteName, route.params as never);
    else replace('Authenticated');
  };
}
