import type { ApolloClient } from '@apollo/client';
import { JobInvoicingDetailsDocument } from '@/api/generated/JobInvoicingDetails';
import { useDataClient } from '@/core/data/client';
import { isSame } from '@/core/drafts/rebase';
import { mainToasts } from '@/core/toast';
import { inTime } from '@/core/writes/inTime';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { isFree } from '@/report/costs/costs';
import { findRate, getRateType } from '@/report/costs/rateCard';
import { getSection } from '@/report/sheet/definition';
import type { Report } from '@/report/sheet/report';
import { getReportWriter } from '@/report/writer';
import { findReason } from './useChangeReport';
import type { JobWithSheet } from './useJobSheetData';

export const PAYS_NOTHING =
  'The job costs come to £0, so the partner will pay nothing for this job.';

/** Whether that is so for a report of the job. */
export async function paysNothing(client: ApolloClient, job: JobWithSheet, report: Report) {
  const { definition } = job.jobSheet;
  if (!getSection(definition, 'job-costs')) return false;
  const costs = report.sections['job-costs'] ?? {};
  // Without labour and parts it takes the rates to know: the price may be fixed. Nobody else waits for them.
  const fetchPolicy = isFree(costs) ? 'cache-first' : 'cache-only';
  const variables = { id: job.id };
  const known = await inTime(
    client.query({ query: JobInvoicingDetailsDocument, variables, fetchPolicy }),
  ).catch(() => undefined);
  return isFree(costs, findRate(known?.data?.job, getRateType(report, definition.jobType)));
}

/**
 * Submits a sheet for the costs that the engineer has seen. They may have been changed on another device: then
 * the page shows those first.
 */
export function useSubmitSeen<Answer>(
  id: string,
  submit: (variables: { id: string }) => Promise<Answer>,
  failure: string,
) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  return async function submitSeen(seen: Report) {
    try {
      return await getReportWriter(client).hold(id, async (stored) => {
        if (isSame(stored.sections['job-costs'], seen.sections['job-costs'])) return submit({ id });
        const message = 'The job costs have changed. Check them, then submit again';
        mainToasts.showToast(message, { mode: 'error' });
        return undefined;
      });
    } catch (error) {
      tellFailure(error, findReason(error) ?? failure);
      return undefined;
    }
  };
}
