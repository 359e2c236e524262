import type { JobFilter } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import type { FiltersState } from '@/core/lists/useListFilters';
import type { Partner } from '@/core/partners/partnerRules';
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
