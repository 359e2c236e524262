import type { ApolloClient } from '@apollo/client';
import { dropDraftsOf } from '@/core/drafts/drawer';
import type { JobWithSheet } from './useJobSheetData';

/** The answer to "Submit" speaks of the sheet alone; every card of the job shows it as done. */
export function markCompleted({ cache }: ApolloClient, job: JobWithSheet, at?: string | null) {
  cache.modify({
    id: cache.identify(job),
    fields: { completedAt: (known) => known ?? at },
  });
  dropDraftsOf(job.jobSheet.id);
}
