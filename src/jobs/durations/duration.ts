import { useTradespersonJobTypes } from '@/api/generated/TradespersonJobTypes';

type JobType = { name?: string | null; duration?: number | null } | null;

/** Minutes, for a job type without a duration. */
export const DEFAULT_DURATION = 45;

const split = (minutes: number) => ({ hours: Math.floor(minutes / 60), minutes: minutes % 60 });

/** The duration on cards, pickers and settings: "1h 0m", "45 mins". */
export function calculateDurationLabel(duration?: number | null) {
  if (!duration) return '';
  const { hours, minutes } = split(duration);
  return hours ? `${hours}h ${minutes}m` : `${minutes} mins`;
}

/** The duration in the older job details: "1h ", "1h 30m", "45m". */
export function formatJobDuration(duration: number) {
  const { hours, minutes } = split(duration);
  const rounded = Math.round(minutes);
  return (hours ? `${hours}h ` : '') + (rounded ? `${rounded}m` : '');
}

/** What the engineer set for jobs of that type. */
export const getJobTypeDuration = (jobTypes: JobType[], name?: string | null) =>
  jobTypes.find((type) => type?.name === name)?.duration || DEFAULT_DURATION;

/** The engineer's job types with their usual durations. */
export function useGetJobTypes() {
  const { data, loading } = useTradespersonJobTypes();
  const jobTypes = data?.tradesperson?.jobTypes ?? [];
  return {
    isLoading: loading,
    jobTypes,
    getJobTypeDuration: (name?: string | null) => getJobTypeDuration(jobTypes, name),
  };
}
