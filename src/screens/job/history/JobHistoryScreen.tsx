import { useRouteParams } from '@/core/navigation/useRouteParams';
import { Screen } from '@/ui/frame';
import { JobHistoryCard } from './JobHistoryCard';

export function JobHistoryScreen() {
  const params = useRouteParams('JobHistory');
  return (
    <Screen title="Job History" smallTitle back>
      <JobHistoryCard {...params} shouldRenderTitle={false} />
    </Screen>
  );
}
