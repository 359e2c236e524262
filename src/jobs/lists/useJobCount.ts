import type { ApolloClient } from '@apollo/client';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import type { Query } from '@/api/queryResults';
import type { JobFilter } from '@/api/types';
import { useQuery } from '@/api/useQuery';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';

const toVariables = (filter: JobFilter) => ({ filter, paging: { page: 1, pageSize: 0 } });

/** How many jobs there are of a kind. While a new number is fetched the last one stands. */
export function useJobCount(
  filter: JobFilter,
  { skip = false }: { skip?: boolean } = {},
): Query<number> {
  const query = useQuery(PaginatedJobsDocument, {
    variables: toVariables(filter),
    fetchPolicy: 'cache-and-network',
    skip,
  });
  useRefetchOnFocus(query);
  const { data = query.previousData } = query;
  return { ...query, data: data?.tradesperson?.paginatedJobs?.count ?? undefined };
}

/** The same number for a press: at once if it is known, else from the answer that is on its way. */
export async function countJobs(client: ApolloClient, filter: JobFilter) {
  const query = { query: PaginatedJobsDocument, variables: toVariables(filter) };
  return (await client.query(query)).data?.tradesperson?.paginatedJobs?.count;
}
