import type { ApolloClient } from '@apollo/client';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import { fetchNow } from '@/core/data/fetchNow';

/** What the gateway now says of a job, for a write whose answer got lost. Cards hear it, too. */
export const refreshJob = (id: string, client: ApolloClient) =>
  fetchNow(client, JobCardDetailsDocument, { id });
