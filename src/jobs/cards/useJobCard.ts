import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect } from 'react';
import { useJobCardDetails } from '@/api/generated/JobCardDetails';
import { useParseQuery } from '@/api/queryResults';
import type { JobCardDetails } from '@/api/types';
import { deleteFromCache } from '@/core/data/cache';
import { readJob } from '../readJob';

/** One job as cards show it: at once what the app knows, then what the gateway says. */
export function useJobCard(jobId: string, { skip = false } = {}) {
  const { cache } = useApolloClient();
  const query = useJobCardDetails({
    variables: { id: jobId },
    fetchPolicy: 'cache-and-network',
    sparing: true,
    skip,
  });

  // Lists that still name the job let go of it.
  const isGone = query.data?.job === null;
  useEffect(() => {
    if (isGone) deleteFromCache('Job', jobId, cache);
  }, [isGone, jobId, cache]);

  const parse = useCallback((data: JobCardDetails) => readJob(data, jobId), [jobId]);
  return useParseQuery(query, parse);
}
