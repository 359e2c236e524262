import { useCallback } from 'react';
import { useJobInvoicingDetails } from '@/api/generated/JobInvoicingDetails';
import { useParseQuery } from '@/api/queryResults';
import type { JobInvoicingDetails } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import type { FieldOptions, SheetOwner } from '../fields/fieldProps';
import type { Form } from '../fields/form';
import { useFormState } from '../fields/useForm';
import { getJobSheetReport } from '../sheet/report';
import { getRateType, readRateCard } from './rateCard';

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

/**
 * The rate card that counts for a job's sheet, by what was chosen on its open form, or else by what is
 * saved. Nothing while it loads, and where there is none.
 */
export function useSheetRates({ id, jobSheet }: SheetOwner, chosen?: string) {
  const report = getJobSheetReport({ report: jobSheet?.report });
  const rateType = getRateType(report, jobSheet?.definition?.jobType ?? '', chosen);
  return useRateCard(id, rateType).data ?? undefined;
}

/** The rate card for what a job sheet's form says. */
export function useFormRates(form: Form, options?: FieldOptions) {
  const chosen = useFormState(form, () => form.getValue('rateType') as string | undefined);
  if (!options?.job) throw new Error('A field for costs needs to know the job');
  return useSheetRates(options.job, chosen);
}
