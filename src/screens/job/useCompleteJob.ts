import type { ApolloClient } from '@apollo/client';
import { CompleteJobDocument } from '@/api/generated/CompleteJob';
import { MarkJobAsIncompleteDocument } from '@/api/generated/MarkJobAsIncomplete';
import { activeRouteName } from '@/core/stores';
import { waitMs } from '@/core/time/dates';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { refreshJob, staleAfter } from '@/jobs/actions/jobWrites';
import { identifyJob, trackJobCompleted } from '@/jobs/jobEvents';
import type { JobDetails } from './useJobInfoScreenData';

const DOUBLE_TAP_MS = 500;

/** Marks a private job as done, or one that is done as not done after all. The screen follows from the cache. */
export function useCompleteJob(job?: JobDetails['job'], success?: string) {
  const [complete, isCompleting] = useWrite(CompleteJobDocument, {
    success,
    failure: 'Error completing job',
    findMade: ({ id }, _before, client) => findMarked(id, 'done', client),
    refetch: staleAfter.completed,
    onDone: () => job && trackJobCompleted(job),
  });
  const [reopen, isReopening] = useWrite(MarkJobAsIncompleteDocument, {
    failure: 'Failed to update job',
    findMade: ({ id }, _before, client) => findMarked(id, 'open', client),
    refetch: staleAfter.completed,
    event: () => [
      'Job marked as incomplete',
      { ...(job && identifyJob(job)), selected_screen_name: activeRouteName() },
    ],
  });

  const [press] = useAsyncAction(async () => {
    if (!job) return;
    const write = job.completedAt ? reopen : complete;
    await write({ id: job.id });
    // The button now does the opposite: the second tap of a double tap isn't meant for that.
    await waitMs(DOUBLE_TAP_MS);
  });
  return [press, isCompleting || isReopening] as const;
}

/** Looks a job up whose mark got no answer. Its screens hear of it, too. */
async function findMarked(id: string, wanted: 'done' | 'open', client: ApolloClient) {
  const job = (await refreshJob(id, client))?.job;
  return job && Boolean(job.completedAt) === (wanted === 'done') ? {} : undefined;
}
