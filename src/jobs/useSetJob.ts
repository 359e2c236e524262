import type { ErrorLike } from '@apollo/client';
import { SetJobDetailsDocument } from '@/api/generated/SetJobDetails';
import type { SetJobDetails, SetJobDetailsVariables } from '@/api/types';
import { isUnanswered, type SentForm } from '@/core/writes/sendOnce';
import { useMake, useWrite } from '@/core/writes/useWrite';
import { checkJob, newJob, type SavedJob } from './newJob';

type Options = Pick<
  NonNullable<Parameters<typeof useWrite<SetJobDetails, SetJobDetailsVariables>>[1]>,
  'success' | 'failure' | 'onFailed'
> & {
  /** Whose content is saved. */
  form?: SentForm;
  onDone?(job: SavedJob, details: SetJobDetailsVariables): void;
};

/**
 * Saves a job's customer, address and type; without an id it makes a new private job of them.
 * An empty text for `success` or `failure` keeps quiet.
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
  const [change, isChanging] = useWrite(SetJobDetailsDocument, { ...told, check: checkJob });
  const save = (details: SetJobDetailsVariables) => (details.id ? change : make)(details);
  return [save, isMaking || isChanging] as const;
}

const describeFailedCreation = (error: ErrorLike) =>
  isUnanswered(error) ? "No answer. Save again: the job won't be made twice" : 'Failed to save job';
