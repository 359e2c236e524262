import { useCallback } from 'react';
import { useJobInvoicingDetails } from '@/api/generated/JobInvoicingDetails';
import { useParseQuery } from '@/api/queryResults';
import type { JobInvoicingDetails } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import { readRateCard } from './rateCard';

/** The job's own rate card, or that for a type of rate: see `getRateType`. Prices may change while a form is open. */
export function useRateCard(jobId: string, rateType?: string) {
  const { gqlConfig } = useConfiguration();
  const query = useJobInvoicingDetails({
    variables: { id: jobId },
    fetchPolicy: 'cache-and-network',
    pollInterval: gqlConfig?.pollInterval ?? 0,
  });
  const parse = useCallback(
    (answer: JobInvoicingDetails) => readRateCard(answer, jobId, rateType),
    [jobId, rateType],
  );
  return useParseQuery(query, parse);
}
