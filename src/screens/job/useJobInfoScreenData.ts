import { useCallback, useMemo } from 'react';
import { useJobCardDetails } from '@/api/generated/JobCardDetails';
import type { RefreshableQuery } from '@/api/pullToRefresh';
import { useParseQuery } from '@/api/queryResults';
import type { Query } from '@/api/queryResults';
import type { JobInfoNew } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import type { JobView } from '@/jobs/jobView';
import { readJob } from '@/jobs/readJob';
import { useLeaveMissingJob } from '@/jobs/useLeaveMissingJob';

/** Both screens' queries answer in this shape; the older one asks for a little less. */
type Answer = JobInfoNew;

export type JobDetails = JobView<NonNullable<Answer['job']>> & {
  /** False while only what the job's card had loaded is there: no documents yet, no log. */
  isWhole: boolean;
  /** The query for the rest, when it failed. */
  failed?: Query<unknown>;
};

/**
 * What a job's own screen shows: at once what its card has loaded, then everything.
 * A job that the gateway no longer knows has no data, and its screen closes.
 */
export function useJobInfoScreenData(
  jobId: string,
  query: Query<Answer> & RefreshableQuery,
  surface: 'details' | 'olderDetails',
) {
  useRefetchOnFocus(query);
  const { data: known } = useJobCardDetails({
    variables: { id: jobId },
    fetchPolicy: 'cache-only',
  });

  const whole = query.data;
  const answer: Answer | undefined = whole ?? (known?.job ? known : undefined);
  const isWhole = answer === whole;
  const failed = !isWhole && query.error ? query : undefined;
  const source = useMemo(
    // Where something is known no failure lies over it: on a bad connection the customer can still be called.
    () => ({ ...query, data: answer, error: answer ? undefined : query.error }),
    [query, answer],
  );
  const parse = useCallback(
    ({ job, appointment }: Answer): JobDetails | null =>
      job ? { ...readJob({ job, appointment }, jobId, surface), isWhole, failed } : null,
    [jobId, surface, isWhole, failed],
  );

  const details = useParseQuery(source, parse);
  useLeaveMissingJob(details.data === null, jobId);
  return details;
}
