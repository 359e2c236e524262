import { useCallback, useEffect } from 'react';
import { useJobCardDetails } from '@/api/generated/JobCardDetails';
import { useParseQuery } from '@/api/queryResults';
import type { JobCardDetails } from '@/api/types';
import { deleteFromCache } from '@/core/data/cache';
import { useDataClient } from '@/core/data/client';
import { readJob } from '../readJob';

type Options = {
  skip?: boolean;
  /** By which the card's list knows the job. */
  appointmentId?: string;
};

/** One job as cards show it: at once what the app knows, then what the gateway says. */
export function useJobDetailsCardData(
  jobId: string,
  { skip = false, appointmentId }: Options = {},
) {
  const { cache } = useDataClient();
  const query = useJobCardDetails({
    variables: { id: jobId },
    fetchPolicy: 'cache-and-network',
    sparing: true,
    skip,
  });

  // Lists that still name the job let go of it.
  const isGone = query.data?.job === null;
  useEffect(() => {
    if (!isGone) return;
    deleteFromCache('Job', jobId, cache);
    if (appointmentId) deleteFromCache('Appointment', appointmentId, cache);
  }, [isGone, jobId, appointmentId, cache]);

  const parse = useCallback((data: JobCardDetails) => readJob(data, jobId), [jobId]);
  return useParseQuery(query, parse);
}
