import type { ApolloClient } from '@apollo/client';
import { subMinutes } from 'date-fns/subMinutes';
import { JobInfoDocument } from '@/api/generated/JobInfo';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import { SetJobDetailsDocument } from '@/api/generated/SetJobDetails';
import { jobTypeLabels, type JobTypeKey } from '@/api/jobTypes';
import {
  JobOrderBy,
  type JobDetailsInput,
  type SetJobDetails,
  type SetJobDetailsVariables,
} from '@/api/types';
import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import type { Added } from '@/core/data/lists';
import { fetchNow } from '@/core/data/refetch';
import { isSame } from '@/core/drafts/rebase';
import type { Before } from '@/core/drafts/unanswered';
import { readPartners } from '@/core/partners/partnerRules';
import type { Making } from '@/core/writes/useWrite';
import { getJobPrimaryContact } from './primaryContact';

export type SavedJob = NonNullable<SetJobDetails['setJobDetails']>['job'];

export function checkJob({ setJobDetails }: SetJobDetails) {
  if (!setJobDetails?.job) throw new EmptyAnswerError('The gateway answered without a job');
}

/** How a private job is made, and found again should the answer get lost. */
export const newJob: Making<SetJobDetails, SetJobDetailsVariables> = {
  document: SetJobDetailsDocument,
  typename: 'Job',
  findMade: findNewJob,
  idOf: ({ setJobDetails }) => setJobDetails!.job.id,
  toForm: ({ setJobDetails }) => toJobForm(setJobDetails!.job),
  isAlike: (one, other) => isSame(one.data, other.data),
  isSameForm: (form: JobForm, sent: JobForm) => form.customerId === sent.customerId,
  check: checkJob,
  success: 'Job successfully created',
  add: ({ setJobDetails }, { data }, client) => toNewRow(setJobDetails!.job, data, client),
};

/** Whom a private job is for, where and what. */
export type JobForm = {
  customerId?: string;
  addressId?: string;
  jobType?: { label?: string; value: string };
};

/** As the job has it. */
export function toJobForm(job: Pick<SavedJob, 'id' | 'type' | 'contactList' | 'address'>): JobForm {
  const name = job.type?.name;
  return {
    customerId: getJobPrimaryContact(job).contact?.customerId ?? undefined,
    addressId: job.address?.id,
    jobType: name ? { label: jobTypeLabels[name as JobTypeKey], value: name } : undefined,
  };
}

/** For every list that shows such jobs. */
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

/** The private job that was made of these details since then. */
async function findNewJob(
  { data }: SetJobDetailsVariables,
  before: Before,
  client: ApolloClient,
): Promise<SetJobDetails | undefined> {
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
  const job = (await fetchNow(client, JobInfoDocument, { id: newest.id }))?.job;
  // Left out, it has filtered nothing.
  if (addressId === null && job?.address) return undefined;
  return job ? { setJobDetails: { __typename: 'SetJobDetailsMutationResult', job } } : undefined;
}
