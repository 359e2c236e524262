import type { ApolloClient } from '@apollo/client';
import { JobTrackingDetailsDocument } from '@/api/generated/JobTrackingDetails';
import type { JobTrackingDetails } from '@/api/types';

/** What events tell of a document's job. An event without it says more than none. */
export const findJob = async (
  id: string | null | undefined,
  client: ApolloClient,
): Promise<JobTrackingDetails['job']> =>
  id
    ? client.query({ query: JobTrackingDetailsDocument, variables: { id } }).then(
        ({ data }) => data?.job,
        () => undefined,
      )
    : undefined;
