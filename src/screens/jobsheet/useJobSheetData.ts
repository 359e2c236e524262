import { useMemo } from 'react';
import { useJobDetails } from '@/api/generated/JobDetails';
import { useJobPollFullDetails } from '@/api/generated/JobPollFullDetails';
import { useParseQuery } from '@/api/queryResults';
import type { JobDetails } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useLeaveMissingJob } from '@/jobs/useLeaveMissingJob';

type Job = NonNullable<JobDetails['job']>;
type Sheet = NonNullable<Job['jobSheet']>;

/** A job with all that its sheet needs. */
export type JobWithSheet = Job & {
  jobSheet: Sheet & { definition: NonNullable<Sheet['definition']> };
};

/**
 * A job and its sheet. What is known of it stays in view on a bad connection, with every section saved since;
 * the page of a job that the partner has taken away closes.
 */
export function useJobSheetData(jobId: string) {
  const variables = { id: jobId };
  const query = useJobDetails({ variables, fetchPolicy: 'cache-and-network' });
  const { data: known } = useJobDetails({ variables, fetchPolicy: 'cache-only' });
  useRefetchOnFocus(query);
  usePollJob(jobId);

  const answer = query.data ?? known;
  const isMissing = answer?.job === null;
  useLeaveMissingJob(isMissing, jobId);
  const data = isMissing ? undefined : answer;
  const source = useMemo(
    () => ({ ...query, data, error: data ? undefined : query.error }),
    [query, data],
  );
  return useParseQuery(source, readJobWithSheet);
}

/** The partner may write to the engineer or settle a dispute while the sheet is open. */
function usePollJob(id: string) {
  const { gqlConfig } = useConfiguration();
  useJobPollFullDetails({
    variables: { id },
    fetchPolicy: 'network-only',
    pollInterval: gqlConfig?.pollInterval ?? 0,
  });
}

export function readJobWithSheet({ job }: JobDetails): JobWithSheet {
  const definition = job?.jobSheet?.definition;
  if (!job?.jobSheet || !definition) throw new Error('The job has no sheet to fill in');
  return { ...job, jobSheet: { ...job.jobSheet, definition } };
}
