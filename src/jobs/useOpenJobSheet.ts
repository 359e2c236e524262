import type { Job } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';

/**
 * Opens a job's sheet: on one page or section by section, as its partner has made it. The other page doesn't
 * know all of its fields, such as the costs: what is submitted there is never paid.
 */
export function useOpenJobSheet() {
  const { push } = useNavigation();
  const hasOnePage = useFlag('showConsolidatedJobsheets');
  return ({ id, useConsolidatedJobsheet }: Pick<Job, 'id' | 'useConsolidatedJobsheet'>) =>
    push(hasOnePage && useConsolidatedJobsheet ? 'ConsolidatedJobSheet' : 'JobSheet', {
      jobId: id,
    });
}
