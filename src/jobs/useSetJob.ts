import type { ApolloClient, ErrorLike } from '@apollo/client';
import { subMinutes } from 'date-fns/subMinutes';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import { SetJobDetailsDocument } from '@/api/generated/SetJobDetails';
import {
  JobOrderBy,
  type JobDetailsInput,
  type SetJobDetails,
  type SetJobDetailsVariables,
} from '@/api/types';
import type { Added } from '@/core/data/lists';
import { fetchNow } from '@/core/data/refetch';
import { readPartners } from '@/core/partners/partnerRules';
import { EmptyAnswerError, isUnanswered, type Before } from '@/core/writes/sendOnce';
import { useWrite } from '@/core/writes/useWrite';

export type SavedJob = NonNullable<SetJobDetails['setJobDetails']>['job'];

type Options = Pick<
  NonNullable<Parameters<typeof useWrite<SetJobDetails, SetJobDetailsVariables>>[1]>,
  'success' | 'failure' | 'onFailed' | 'draft'
> & {
  onDone?(job: SavedJob, details: SetJobDetailsVariables): void;
};

/**
 * Saves a job's customer, address and type; without an id it makes a new private job of them.
 * An empty text for `success` or `failure` keeps quiet.
 */
export function useSetJob({
  success = (_, { id }) => (id ? 'Job successfully updated' : 'Job successfully created'),
  failure = (error, { id }) => (id ? 'Failed to update job' : describeFailedCreation(error)),
  onDone,
  ...options
}: Options = {}) {
  return useWrite(SetJobDetailsDocument, {
    ...options,
    success,
    failure,
    check({ setJobDetails }) {
      if (!setJobDetails?.job) throw new EmptyAnswerError('The gateway answered without a job');
    },
    findMade: findNewJob,
    change: changeNewJob,
    add: ({ setJobDetails }, { id, data }, client) =>
      id ? undefined : toNewRow(setJobDetails!.job, data, client),
    onDone: ({ setJobDetails }, details) => onDone?.(setJobDetails!.job, details),
  });
}

/** A new private job, for every list that shows such jobs. */
const toNewRow = (job: SavedJob, data: JobDetailsInput, client: ApolloClient): Added => ({
  lists: ['paginatedJobs'],
  item: { __typename: 'Job', id: job.id, appointmentId: job.appointment?.id ?? null },
  traits: {
    booked: false,
    completed: false,
    partnerId: readPartners(client).private?.partnerId,
    contactId: job.contactList[0]?.id ?? data.contactId,
    addressId: job.address?.id ?? data.addressId,
    jobType: job.type?.name ?? data.jobType,
  },
});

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
  const asked = {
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
  };
  const found = await fetchNow(client, PaginatedJobsDocument, asked, 'no-cache');
  const newest = found?.tradesperson?.paginatedJobs?.results[0];
  // The same work may have been entered twice on purpose.
  if (!newest || before.knew(newest)) return undefined;
  return {
    setJobDetails: {
      __typename: 'SetJobDetailsMutationResult',
      job: {
        __typename: 'Job',
        id: newest.id,
        appointment: newest.appointmentId
          ? { __typename: 'Appointment', id: newest.appointmentId, jobId: newest.id }
          : null,
        contactList: [],
        tags: [],
      },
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
