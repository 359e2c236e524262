import { useAppState } from '@/core/appState/useAppState';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import type { AppointmentRecord, JobRecord } from './job';
import { jobView, type JobView } from './jobView';
import { getJobStatus } from './rules';

type Answer<Job> = { job?: Job | null; appointment?: AppointmentRecord | null };

/**
 * Turns a job query's answer into the view; for `useParseQuery`, which shows what is thrown.
 * Hand it over in a stable function: each run reports a job without a clear primary contact.
 */
export function readJob<Job extends JobRecord>(
  { job, appointment }: Answer<Job>,
  jobId: string,
  surface?: Parameters<typeof jobView>[3],
) {
  if (!job) throw new Error(`No Job exists for id ${jobId}`);
  const view = jobView(job, appointment, now(), surface);
  if (view.contactProblem) errorReporter.captureException(view.contactProblem);
  return view;
}

/** Tells how a job stands at this moment: its time may have passed while the phone was in a pocket. */
export function useJobStatus() {
  // Draws again when the app comes back to the front.
  useAppState();
  return (view: JobView) => getJobStatus(view, view.fulfillmentWindow?.endDateTime, now());
}
