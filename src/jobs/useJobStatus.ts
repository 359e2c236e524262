import { useAppState } from '@/core/appState/useAppState';
import { now } from '@/device/clock';
import type { JobView } from './jobView';
import { getJobStatus } from './rules';

/** Tells how a job stands at this moment: its time may have passed while the phone was in a pocket. */
export function useJobStatus() {
  // Draws again when the app comes back to the front.
  useAppState();
  return (view: JobView) => getJobStatus(view, view.fulfillmentWindow?.endDateTime, now());
}
