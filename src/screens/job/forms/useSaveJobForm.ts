import type { ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { equal } from '@wry/equality';
import { useRef } from 'react';
import type { JobDetailsInput } from '@/api/types';
import { useToast } from '@/core/toast';
import { useAsyncAction } from '@/core/useAsyncAction';
import { now } from '@/device/clock';
import {
  describeFailedCreation,
  findNewJob,
  isUnanswered,
  useSaveJob,
  type SavedJob,
} from '@/jobs/useSaveJob';

type Options = {
  /** Without it the form makes a new job. */
  jobId?: string;
  onDone(job: SavedJob): void;
  onFailed?(error: ErrorLike): void;
};

/**
 * Saves a job's form, which makes one job at most: when the answer to a new one got lost and the form
 * has changed since, the job is looked for, and changed if it is there.
 */
export function useSaveJobForm({ jobId, onDone, onFailed }: Options) {
  const client = useApolloClient();
  const { showToast } = useToast();
  const savedId = useRef(jobId);
  const startedAt = useRef(now());
  const unanswered = useRef<{ data: JobDetailsInput; since: Date }>(undefined);

  const [write] = useSaveJob({
    success: jobId ? undefined : 'Job successfully created',
    onDone,
    onFailed(error, { id, data }) {
      if (!id && isUnanswered(error)) unanswered.current ??= { data, since: startedAt.current };
      onFailed?.(error);
    },
  });

  async function save(data: JobDetailsInput) {
    const earlier = unanswered.current;
    if (earlier && !equal(earlier.data, data)) {
      const made = await findNewJob({ data: earlier.data }, earlier.since, client);
      savedId.current = made?.setJobDetails?.job.id;
      unanswered.current = undefined;
    }
    startedAt.current = now();
    await write({ id: savedId.current, data });
  }
  return useAsyncAction(save, {
    onError: (error) => showToast(describeFailedCreation(error as ErrorLike), { mode: 'error' }),
  });
}
