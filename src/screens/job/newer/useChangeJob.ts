import { JobInfoNewDocument } from '@/api/generated/JobInfoNew';
import type { JobDetailsInput } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { fetchNow } from '@/core/data/refetch';
import { inTime } from '@/core/writes/inTime';
import { saysYes } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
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
  const { change } = useSetJob({ onDone });
  async function read(changes: JobDetailsInput) {
    const job = (await inTime(fetchNow(client, JobInfoNewDocument, { id })))?.job;
    // The page has heard it, too, and closes.
    if (!job) return undefined;
    const contactId = getJobPrimaryContact(job).contact?.id;
    // An address brings its customer along.
    const isOther = Boolean(changes.contactId) && changes.contactId !== contactId;
    if (isOther && !(await saysYes(toClashQuestion(['customer'])))) return undefined;
    return { addressId: job.address?.id ?? null, contactId, ...changes };
  }
  const [start, busy] = useAsyncAction(
    (changes: JobDetailsInput) => change(id, () => read(changes)),
    { onError: (error) => tellFailure(error, 'Failed to update job') },
  );
  return [start, busy] as const;
}
