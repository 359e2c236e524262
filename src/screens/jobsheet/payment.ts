import type { ApolloClient } from '@apollo/client';
import { equal } from '@wry/equality';
import { JobInvoicingDetailsDocument } from '@/api/generated/JobInvoicingDetails';
import { useDataClient } from '@/core/data/client';
import { mainToasts } from '@/core/toast';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { isFree } from '@/report/costs/costs';
import { findRate, getRateType } from '@/report/costs/rateCard';
import type { Report } from '@/report/sheet/report';
import { getReportWriter } from '@/report/writer';
import { findReason } from './useChangeReport';
import type { JobWithSheet } from './useJobSheetData';

export const PAYS_NOTHING =
  'The job costs come to £0, so the partner will pay nothing for this job.';

/** Whether that is so for a report of the job. */
export async function paysNothing(client: ApolloClient, job: JobWithSheet, report: Report) {
  const { jobType, definition } = job.jobSheet.definition;
  const section = definition.sections.find(({ type }) => type.endsWith('job-costs'));
  if (!section) return false;
  const query = { query: JobInvoicingDetailsDocument, variables: { id: job.id } };
  const known = await client.query(query).catch(() => undefined);
  const rate = findRate(known?.data?.job, getRateType(report, jobType));
  return isFree(report.sections[section.name] ?? {}, rate);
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
  const tellFailure = useTellFailure();
  const { write, hold } = getReportWriter(useDataClient());

  async function submitSeen(seen: Report) {
    let isSeen = false;
    try {
      await write(id, (stored) => {
        isSeen = equal(stored.sections['job-costs'], seen.sections['job-costs']);
        return undefined;
      });
    } catch (error) {
      return void tellFailure(error, findReason(error) ?? failure);
    }
    if (isSeen) return submit({ id });
    const message = 'The job costs have changed. Check them, then submit again';
    return void mainToasts.showToast(message, { mode: 'error' });
  }
  return (seen: Report) => hold(id, submitSeen(seen));
}
