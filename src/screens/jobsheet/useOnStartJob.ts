import type { ApolloClient } from '@apollo/client';
import { JobDetailsDocument } from '@/api/generated/JobDetails';
import { StartJobDocument } from '@/api/generated/StartJob';
import { StartJobTravelDocument } from '@/api/generated/StartJobTravel';
import { fetchNow } from '@/core/data/refetch';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { trackJobEnRoute, trackStartJob } from '@/jobs/jobEvents';
import type { JobWithSheet } from './useJobSheetData';

/** The engineer sets off. */
export function useOnStartTravelToJob(job: JobWithSheet) {
  const [write, busy] = useWrite(StartJobTravelDocument, {
    success: 'Started travelling to Job',
    failure: 'Failed to start travel to Job',
    findMade: findTravel,
    onDone: () => trackJobEnRoute(job),
  });
  return [() => void write({ id: job.id }), busy] as const;
}

/** The work begins, and with it ends a journey that nobody has recorded. */
export function useOnStartJob(job: JobWithSheet) {
  const failure = 'Failed to start Job';
  const [travel] = useWrite(StartJobTravelDocument, { failure, findMade: findTravel });
  const [begin] = useWrite(StartJobDocument, {
    failure,
    findMade: findStart,
    onDone: () => trackStartJob(job),
  });
  const [start] = useAsyncAction(async () => {
    if (job.startedAt) return;
    const hasTravelled = job.startedTravelAt || (await travel({ id: job.id }));
    if (hasTravelled) await begin({ id: job.id });
  });
  return start;
}

type Id = { id: string };

async function findTravel({ id }: Id, _before: unknown, client: ApolloClient) {
  const job = await fetchJob(id, client);
  return job?.startedTravelAt ? { startJobTravel: job } : undefined;
}

async function findStart({ id }: Id, _before: unknown, client: ApolloClient) {
  const job = await fetchJob(id, client);
  return job?.startedAt ? { startJob: job } : undefined;
}

/** After an answer got lost. The open sheet hears of it, too. */
const fetchJob = async (id: string, client: ApolloClient) =>
  (await fetchNow(client, JobDetailsDocument, { id }))?.job;
