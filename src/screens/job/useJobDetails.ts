import { useMemo } from 'react';
import { useJobCardDetails, useParseQuery } from '@/api';
import type { JobInfoNew } from '@/api/types';
import type { RefreshableQuery } from '@/api/pullToRefresh';
import type { Query } from '@/api/queryResults';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import type { JobView } from '@/jobs/jobView';
import { readJob } from '@/jobs/readJob';

/** Both screens' queries answer in this shape; the older one asks for a little less. */
type Answer = JobInfoNew;

export type JobDetails = JobView<NonNullable<Answer['job']>> & {
  /** False while only what the job's card had loaded is there: no documents yet, no log. */
  isWhole: boolean;
};

/**
 * What a job's own screen shows: at once what its card has loaded, then everything.
 * The data is null when the gateway knows no such job.
 */
export function useJobDetails(
  jobId: string,
  query: Query<Answer> & RefreshableQuery,
  surface: 'details' | 'olderDetails',
) {
  useRefetchOnFocus(query);
  const { data: known } = useJobCardDetails({
    variables: { id: jobId },
    fetchPolicy: 'cache-only',
  });

  const [source, parse] = useMemo(() => {
    const isWhole = query.data !== undefined;
    const data: Answer | undefined = query.data ?? (known?.job ? known : undefined);
    const toDetails = (answer: Answer): JobDetails | null =>
      answer.job ? { ...readJob(answer, jobId, surface), isWhole } : null;
    return [{ ...query, data }, toDetails];
  }, [query, known, jobId, surface]);

  return useParseQuery(source, parse);
}
