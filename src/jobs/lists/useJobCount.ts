import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import type { Query } from '@/api/queryResults';
import type { JobFilter } from '@/api/types';
import { useQuery } from '@/api/useQuery';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';

/** How many jobs there are of a kind. While a new number is fetched the last one stands. */
export function useJobCount(
  filter: JobFilter,
  { skip = false }: { skip?: boolean } = {},
): Query<number> {
  const query = useQuery(PaginatedJobsDocument, {
    variables: { filter, paging: { page: 1, pageSize: 0 } },
    fetchPolicy: 'cache-and-network',
    skip,
  });
  useRefetchOnFocus(query);
  const { data = query.previousData } = query;
  return { ...query, data: data?.tradesperson?.paginatedJobs?.count ?? undefined };
}
