import { useApolloClient } from '@apollo/client/react';
import { useEffect, useMemo } from 'react';
import { useJobCardDetails, useParseQuery } from '@/api';
import type { JobCardDetails } from '@/api/types';
import { deleteFromCache } from '@/core/data/cache';
import type { JobView } from '../jobView';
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

  const parse = useMemo(() => createReader(jobId), [jobId]);
  return useParseQuery(query, parse);
}

/** A query also changes when it only ends loading: the card isn't drawn again for the same job. */
function createReader(jobId: string) {
  let read: JobCardDetails | undefined;
  let view: JobView<NonNullable<JobCardDetails['job']>>;
  return (data: JobCardDetails) => {
    if (data !== read) view = readJob(data, jobId);
    read = data;
    return view;
  };
}
