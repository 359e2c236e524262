import { useGetJobTypeStats } from '@/api/generated/GetJobTypeStats';
import { useParseQuery } from '@/api/queryResults';
import type { GetJobTypeStats, JobFilter } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useFlag } from '@/core/flags/flags';
import type { FiltersState } from '@/core/lists/useListFilters';
import type { Partner } from '@/core/partners/partnerRules';
import { capitalizeAllWords } from '@/jobs/labels';
import { toCountFilter } from '@/jobs/lists/jobFilters';
import { useJobCount } from '@/jobs/lists/useJobCount';
import { Filters, FilterTotal } from '@/ui/lists/Filters';

type Props = { filters: FiltersState<'jobs'>; partner: Partner };

/** The states in which a partner's jobs can be, each with its number of jobs. */
export function JobFilters({ filters: { state, setStateProperties }, partner }: Props) {
  const hasTotals = useFlag('useJobFilterTotals');
  return (
    <Filters
      filterOptions={partner.jobFilters.map((value) => ({ value }))}
      selectedFilter={state.filter}
      onSelectFilter={(filter) => setStateProperties({ filter })}
      renderOptionTotal={({ value }) =>
        hasTotals && (
          <JobFilterOptionTotal filter={toCountFilter(partner.partnerId, state, value)} />
        )
      }
    />
  );
}

const JobFilterOptionTotal = ({ filter }: { filter: JobFilter }) => (
  <FilterTotal total={useJobCount(filter).data} />
);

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
