import { CompleteJobDocument } from '@/api';
import { useWrite } from '@/core/useWrite';
import { staleAfter } from '@/jobs/actions/staleAfter';
import { trackJobCompleted } from '@/jobs/jobEvents';
import type { JobDetails } from './useJobDetails';

/** Marks a private job as done. The screen follows from the cache. */
export function useCompleteJob(job?: JobDetails['job'], success?: string) {
  const [write, isBusy] = useWrite(CompleteJobDocument, {
    success,
    failure: 'Error completing job',
    refetch: staleAfter.completed,
    onDone: () => job && trackJobCompleted(job),
  });
  return [write, isBusy] as const;
}
