import { useGetJobTypeStats } from '@/api/generated/GetJobTypeStats';
import { useParseQuery } from '@/api/queryResults';
import type { GetJobTypeStats, JobFilter } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { capitalizeAllWords } from '@/jobs/labels';

/** "boiler_service_recall" reads "Boiler Service Recall". */
export const formatTypeFilterOption = (type: string) =>
  capitalizeAllWords(type.replaceAll('_', ' '));

const toOption = (value: string, total: number) => ({
  value,
  label: formatTypeFilterOption(value),
  total,
});

/** The types of a partner's jobs, each with its number; all of them first. */
export function useJobTypeOptions(partnerId: JobFilter['partnerId']) {
  const query = useGetJobTypeStats({ variables: { filter: { partnerId } }, skip: !partnerId });
  useRefetchOnFocus(query);
  return useParseQuery({ query, defaultData: none }, toOptions).data;
}

function toOptions({ tradesperson }: GetJobTypeStats) {
  const { total = 0, jobTypes = [] } = tradesperson?.jobStats ?? {};
  return [
    toOption('all', total),
    ...jobTypes.map(({ jobType, count }) => toOption(jobType, count)),
  ];
}

const none = [toOption('all', 0)];
