import type { ApolloClient, ErrorLike } from '@apollo/client';
import { subMinutes } from 'date-fns';
import { PaginatedJobsDocument, SetJobDetailsDocument } from '@/api';
import { JobOrderBy, type SetJobDetails, type SetJobDetailsVariables } from '@/api/types';
import { gatewayErrors } from '@/core/data/gatewayErrors';
import { createErrorClass } from '@/core/errors';
import { useWrite } from '@/core/useWrite';

export type SavedJob = NonNullable<SetJobDetails['setJobDetails']>['job'];

type Options = Pick<
  NonNullable<Parameters<typeof useWrite<SetJobDetails, SetJobDetailsVariables>>[1]>,
  'success' | 'failure' | 'onFailed'
> & { onDone?(job: SavedJob, details: SetJobDetailsVariables): void };

/**
 * Saves a job's customer, address and type; without an id it makes a new private job of them.
 * An empty text for `success` or `failure` keeps quiet.
 */
export function useSaveJob({
  success = (_, { id }) => (id ? 'Job successfully updated' : 'Job successfully created'),
  failure = (error, { id }) => (id ? 'Failed to update job' : describeFailedCreation(error)),
  onDone,
  onFailed,
}: Options = {}) {
  return useWrite(SetJobDetailsDocument, {
    success,
    failure,
    onFailed,
    check({ setJobDetails }) {
      if (!setJobDetails?.job) throw new EmptyAnswerError('The gateway answered without a job');
    },
    findMade: findNewJob,
    onDone: ({ setJobDetails }, details) => onDone?.(setJobDetails!.job, details),
  });
}

const EmptyAnswerError = createErrorClass('EmptyAnswerError');

/** Nobody knows yet whether the job was saved; saving again finds out. */
export const isUnanswered = (error: ErrorLike) =>
  gatewayErrors(error).length === 0 && !(error instanceof EmptyAnswerError);

export const describeFailedCreation = (error: ErrorLike) =>
  isUnanswered(error) ? "No answer. Save again: the job won't be made twice" : 'Failed to save job';

/** The private job that was made of these details a moment ago. */
export async function findNewJob(
  { id, data }: SetJobDetailsVariables,
  since: Date,
  client: ApolloClient,
): Promise<SetJobDetails | undefined> {
  // A change of a job can be sent twice.
  if (id) return undefined;
  const { contactId, addressId, jobType, fullName } = data;
  const answer = await client.query({
    query: PaginatedJobsDocument,
    variables: {
      filter: {
        contactId,
        addressId,
        jobType,
        q: fullName,
        // The phone's clock may be a little ahead.
        createdAtAfter: subMinutes(since, 1).toISOString(),
      },
      orderBy: JobOrderBy.AddedDesc,
      paging: { page: 1, pageSize: 1 },
    },
    fetchPolicy: 'no-cache',
  });
  const made = answer.data?.tradesperson?.paginatedJobs?.results[0];
  return (
    made && {
      setJobDetails: {
        __typename: 'SetJobDetailsMutationResult',
        job: { __typename: 'Job', id: made.id, contactList: [] },
      },
    }
  );
}
