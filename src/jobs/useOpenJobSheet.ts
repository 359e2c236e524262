import type { Job } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';

/** Opens a job's sheet: on one page where the job asks for that, else section by section. */
export function useOpenJobSheet() {
  const { push } = useNavigation();
  const hasOnePage = useFlag('showConsolidatedJobsheets');
  return ({ id, useConsolidatedJobsheet }: Pick<Job, 'id' | 'useConsolidatedJobsheet'>) =>
    push(hasOnePage && useConsolidatedJobsheet ? 'ConsolidatedJobSheet' : 'JobSheet', {
      jobId: id,
    });
}
