import type { ErrorLike } from '@apollo/client';
import { SetJobDetailsDocument } from '@/api/generated/SetJobDetails';
import type { JobDetailsInput, SetJobDetails, SetJobDetailsVariables } from '@/api/types';
import { isUnanswered } from '@/core/data/gatewayErrors';
import type { SentForm } from '@/core/drafts/unanswered';
import { useChange, useMake, type WriteOptions } from '@/core/writes/useWrite';
import { checkJob, newJob, type SavedJob } from './newJob';

type Options = Pick<
  WriteOptions<SetJobDetails, SetJobDetailsVariables>,
  'success' | 'failure' | 'onFailed'
> & {
  /** Whose content is saved. */
  form?: SentForm;
  onDone?(job: SavedJob, details: SetJobDetailsVariables): void;
};

/**
 * Makes a private job of a customer, an address and a type, or changes those of one. An empty text for `success`
 * or `failure` keeps quiet.
 */
export function useSetJob({
  success = (_, { id }) => (id ? 'Job successfully updated' : 'Job successfully created'),
  failure = (error, { id }) => (id ? 'Failed to update job' : describeFailedCreation(error)),
  onFailed,
  form,
  onDone,
}: Options = {}) {
  const told = {
    success,
    failure,
    onFailed,
    form,
    onDone: ({ setJobDetails }: SetJobDetails, details: SetJobDetailsVariables) =>
      onDone?.(setJobDetails!.job, details),
  };
  const [make, isMaking] = useMake(newJob, told);
  const [change, isChanging] = useChange(SetJobDetailsDocument, { ...told, check: checkJob });
  return {
    make: (data: JobDetailsInput) => make({ data }),
    /** `read` gives what to change, by what the job has by then. */
    change: (id: string, read: () => Promise<JobDetailsInput | undefined>) =>
      change(id, async () => {
        const data = await read();
        return data && { id, data };
      }),
    busy: isMaking || isChanging,
  };
}

const describeFailedCreation = (error: ErrorLike) =>
  isUnanswered(error) ? "No answer. Save again: the job won't be made twice" : 'Failed to save job';
