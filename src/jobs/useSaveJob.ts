import type { ApolloClient, ErrorLike } from '@apollo/client';
import { subMinutes } from 'date-fns/subMinutes';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import { SetJobDetailsDocument } from '@/api/generated/SetJobDetails';
import { JobOrderBy, type SetJobDetails, type SetJobDetailsVariables } from '@/api/types';
import { EmptyAnswerError, isUnanswered, type Before } from '@/core/writes/sendOnce';
import { useWrite } from '@/core/writes/useWrite';

export type SavedJob = NonNullable<SetJobDetails['setJobDetails']>['job'];

type Options = Pick<
  NonNullable<Parameters<typeof useWrite<SetJobDetails, SetJobDetailsVariables>>[1]>,
  'success' | 'failure' | 'onFailed'
> & {
  onDone?(job: SavedJob, details: SetJobDetailsVariables): void;
};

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
    change: changeNewJob,
    onDone: ({ setJobDetails }, details) => onDone?.(setJobDetails!.job, details),
  });
}

const describeFailedCreation = (error: ErrorLike) =>
  isUnanswered(error) ? "No answer. Save again: the job won't be made twice" : 'Failed to save job';

/** The private job that was made of these details since then. */
async function findNewJob(
  { id, data }: SetJobDetailsVariables,
  before: Before,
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
        // The phone's clock may be ahead.
        createdAtAfter: subMinutes(before.at, 10).toISOString(),
      },
      orderBy: JobOrderBy.AddedDesc,
      paging: { page: 1, pageSize: 1 },
    },
    fetchPolicy: 'no-cache',
  });
  const newest = answer.data?.tradesperson?.paginatedJobs?.results[0];
  // The same work may have been entered twice on purpose.
  if (!newest || before.knew(newest)) return undefined;
  return {
    setJobDetails: {
      __typename: 'SetJobDetailsMutationResult',
      job: { __typename: 'Job', id: newest.id, contactList: [] },
    },
  };
}

async function changeNewJob(
  { setJobDetails }: SetJobDetails,
  { data }: SetJobDetailsVariables,
  client: ApolloClient,
) {
  const variables = { id: setJobDetails!.job.id, data };
  const answer = await client.mutate({ mutation: SetJobDetailsDocument, variables });
  return answer.data!;
}
