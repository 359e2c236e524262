import type { ApolloClient } from '@apollo/client';
import { JobSheetDetailsDocument } from '@/api/generated/JobSheetDetails';
import type { SubmitJobSheet } from '@/api/generated/types';

/**
 * Whether a sheet has been submitted after all, when the answer to "Submit" got lost: as the answer
 * would have said it. A sheet that can be submitted again names the time it had before.
 */
export async function findSubmitted(
  id: string,
  client: ApolloClient,
  before?: string | null,
): Promise<SubmitJobSheet | undefined> {
  const { data } = await client.query({
    query: JobSheetDetailsDocument,
    variables: { id },
    fetchPolicy: 'network-only',
    // One that was asked before the submission may be answered only now.
    context: { queryDeduplication: false },
  });
  const submittedAt = data?.jobSheet?.submittedAt;
  if (!submittedAt || submittedAt === before) return undefined;
  return { submitJobSheet: { __typename: 'JobSheet', id, submittedAt } };
}
