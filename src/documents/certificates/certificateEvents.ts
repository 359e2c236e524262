import type { ApolloClient } from '@apollo/client';
import { trackEvent } from '@/core/services/analytics';
import type { Report } from '@/report/sheet/report';
import { findJob } from '../findJob';
import type { RecordData } from './recordData';

type Described = Partial<Pick<RecordData, 'recordType' | 'jobId'>> & {
  id?: string;
  report?: Report | null;
  detailsOfWorkDone?: string | null;
  detailsOfWorkRequired?: string | null;
};

type Origin = { source?: string | null; selected_screen_name?: string };

/** What the events about a certificate tell of it: how much there is, not what. */
export function describeCertificate(
  { id = '', recordType = '', jobId, report, ...details }: Described,
  { source, selected_screen_name = '' }: Origin,
) {
  const { appliances, checks, riddor } = report?.sections ?? {};
  const items = appliances?.items;
  return {
    record_id: id,
    record_type: recordType,
    // A form without a job has an empty one.
    job_id: jobId || null,
    source: source ?? '',
    number_of_appliances: Array.isArray(items) ? items.length : null,
    number_of_checks_completed: checks ? Object.keys(checks).length : null,
    is_details_of_work_carried_out_completed: Boolean(details.detailsOfWorkDone),
    is_details_of_work_required_completed: Boolean(details.detailsOfWorkRequired),
    is_riddor_reporting_completed: Boolean(riddor && Object.keys(riddor).length > 0),
    selected_screen_name,
  };
}

export async function trackCertificatePreviewed(
  { id, jobId }: { id: string; jobId?: string | null },
  client: ApolloClient,
) {
  const job = await findJob(jobId, client);
  trackEvent('Record previewed', {
    record_id: id,
    job_id: jobId ?? null,
    job_type: job?.type?.name ?? null,
    brand: job?.brand?.name ?? null,
    is_created_from_job: Boolean(jobId),
  });
}
