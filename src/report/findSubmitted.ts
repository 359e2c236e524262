import type { ApolloClient } from '@apollo/client';
import { JobSheetDetailsDocument } from '@/api/generated/JobSheetDetails';
import type { SubmitJobSheet } from '@/api/generated/types';
import { fetchNow } from '@/core/data/fetchNow';

/**
 * Whether a sheet has been submitted after all, when the answer to "Submit" got lost: as the answer
 * would have said it. A sheet that can be submitted again names the time it had before.
 */
export async function findSubmitted(
  id: string,
  client: ApolloClient,
  before?: string | null,
): Promise<SubmitJobSheet | undefined> {
  const data = await fetchNow(client, JobSheetDetailsDocument, { id });
  const submittedAt = data?.jobSheet?.submittedAt;
  if (!submittedAt || submittedAt === before) return undefined;
  return { submitJobSheet: { __typename: 'JobSheet', id, submittedAt } };
}
