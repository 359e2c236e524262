import { useRouteParams } from '@/core/navigation/useNavigation';
import { Screen } from '@/ui/frame/Screen';
import { useJobSheetData } from '../useJobSheetData';
import { OnePageSheet } from './OnePageSheet';

/** The job sheet on one page: the newer way to tell a partner what was done and what it costs. */
export function ConsolidatedJobSheetScreen() {
  const { jobId } = useRouteParams('ConsolidatedJobSheet');
  const query = useJobSheetData(jobId);

  if (query.data) return <OnePageSheet job={query.data} />;
  return (
    <Screen
      title="Job Sheet"
      back
      query={{ ...query, data: undefined }}
      failure="Failed to load jobsheet, tap to retry"
    />
  );
}
