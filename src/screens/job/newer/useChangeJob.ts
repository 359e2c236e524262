import { JobInfoNewDocument } from '@/api/generated/JobInfoNew';
import type { JobDetailsInput } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { fetchNow } from '@/core/data/refetch';
import { whenWritten } from '@/core/data/retry';
import { inTime } from '@/core/writes/sendOnce';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { saysYes } from '@/core/writes/useConfirmedWrite';
import { toClashQuestion } from '@/core/writes/useSettle';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { getJobPrimaryContact } from '@/jobs/primaryContact';
import { useSetJob } from '@/jobs/useSetJob';

/**
 * Changes a private job where it stands. Customer and address go along as the job has them by now: another
 * device may have given it to somebody else.
 */
export function useChangeJob(id: string, onDone: () => void) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const [write] = useSetJob({ onDone });
  const [change, busy] = useAsyncAction(
    async (changes: JobDetailsInput) => {
      await whenWritten(`SetJobDetails ${id}`);
      const job = (await inTime(fetchNow(client, JobInfoNewDocument, { id })))?.job;
      // The page has heard it, too, and closes.
      if (!job) return;
      const contactId = getJobPrimaryContact(job).contact?.id;
      // An address brings its customer along.
      const isOther = Boolean(changes.contactId) && changes.contactId !== contactId;
      if (isOther && !(await saysYes(toClashQuestion(['customer'])))) return;
      const data = { addressId: job.address?.id ?? null, contactId, ...changes };
      await write({ id, data });
    },
    { onError: (error) => tellFailure(error, 'Failed to update job') },
  );
  return [change, busy] as const;
}
