import type { ApolloClient } from '@apollo/client';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';

/** What the gateway now says of a job, for a write whose answer got lost. Cards hear it, too. */
export async function refreshJob(id: string, client: ApolloClient) {
  const { data } = await client.query({
    query: JobCardDetailsDocument,
    variables: { id },
    fetchPolicy: 'network-only',
  });
  return data;
}
