import { useJobTrackingDetails } from '@/api/generated/JobTrackingDetails';
import { capitalizeAllWords } from '@/jobs/labels';

/** "Boiler Service": what kind of job a document is for; nothing without a job. */
export function useJobTypeName(jobId?: string | null) {
  const { data } = useJobTrackingDetails({ variables: { id: jobId ?? '' }, skip: !jobId });
  const name = data?.job?.type?.name;
  return name ? capitalizeAllWords(name.replaceAll('_', ' ')) : undefined;
}
