import { useTradespersonJobTypes } from '@/api/generated/TradespersonJobTypes';
import { getJobTypeDuration } from './duration';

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
