import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { DeclineJobDocument } from '@/api/generated/DeclineJob';
import { DeleteJobDocument } from '@/api/generated/DeleteJob';
import { JobExistsDocument } from '@/api/generated/JobExists';
import { fetchNow } from '@/core/data/refetch';
import { useEvent } from '@/core/events';
import type { Question } from '@/core/writes/saysYes';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import { createErrorClass } from '@/device/errors';
import type { JobRecord } from '../job';
import { trackJobDeclined, trackJobDeleted, type TrackedJob } from '../jobEvents';
import { staleAfter } from './jobWrites';

export const DeclineJobsError = createErrorClass('DeclineJobsError');
const DeleteJobsError = createErrorClass('DeleteJobsError');

type Removable = TrackedJob & Pick<JobRecord, 'appointmentId'>;
type Outcome = { onComplete?(): void; onError?(): void };

/** Turns a partner's job down. */
export function useDeclineJob(job: Removable, { onComplete, onError }: Outcome = {}) {
  const emitDeclined = useJobDeclineSuccess();
  return useRemoveJob(declining, job, {
    onComplete() {
      emitDeclined();
      onComplete?.();
    },
    onError,
  });
}

/** Removes a job for good. */
export const useDeleteJob = (job: Removable, outcome: Outcome = {}) =>
  useRemoveJob(deleting, job, outcome);

/** Listens for declined jobs, for counters of other screens; returns what tells of one. */
export const useJobDeclineSuccess = (handler?: () => void) =>
  useEvent('job-decline-success', handler);

type Removal = {
  document: TypedDocumentNode<object, { id: string }>;
  question: Question;
  success: string;
  failure: string;
  reportAs(error: unknown): Error;
  track(job: TrackedJob): void;
};

const declining: Removal = {
  document: DeclineJobDocument,
  question: {
    title: 'Decline',
    message: 'Are you sure you want to decline this job?',
    no: 'Cancel',
    yes: 'OK',
  },
  success: 'Job successfully declined',
  failure: 'Could not decline job',
  reportAs: (error) => DeclineJobsError.from(error, 'Single Decline'),
  track: trackJobDeclined,
};

const deleting: Removal = {
  document: DeleteJobDocument,
  question: {
    title: 'Delete job?',
    message: "This will permanently delete the job and can't be undone.",
    no: 'Cancel',
    yes: 'Delete',
    isFinal: true,
  },
  success: 'Job deleted',
  failure: 'Error deleting job',
  reportAs: (error) => DeleteJobsError.from(error, 'Single Delete'),
  track: trackJobDeleted,
};

function useRemoveJob(
  { document, question, track, ...outcomes }: Removal,
  job: Removable,
  { onComplete, onError }: Outcome,
) {
  const { id, appointmentId } = job;
  const [remove, busy] = useConfirmedWrite(document, question, {
    ...outcomes,
    // A removal whose answer got lost would be refused the second time.
    findMade: async (_variables, _since, client) => ((await isGone(id, client)) ? {} : undefined),
    evict: () => toRecords(id, appointmentId),
    refetch: staleAfter.removed,
    onDone() {
      track(job);
      onComplete?.();
    },
    onFailed: onError,
  });
  return [() => remove({ id }), busy] as const;
}

/** Days list appointments, the other lists jobs. */
export const toRecords = (jobId: string, appointmentId?: string | null) => [
  ...(appointmentId ? [{ __typename: 'Appointment', id: appointmentId }] : []),
  { __typename: 'Job', id: jobId },
];

export async function isGone(id: string, client: ApolloClient) {
  const data = await fetchNow(client, JobExistsDocument, { id }, 'no-cache');
  return data?.job === null;
}
