import { useCallback } from 'react';
import { useJobHistories } from '@/api/generated/JobHistories';
import { useParseQuery } from '@/api/queryResults';
import type { JobHistories } from '@/api/types';

export type JobHistoryOf = {
  /** The partner's reference of the property. Without one there is nothing to ask for. */
  addressReferenceId?: string | null;
  /** The job at hand, by the label of its tag: it is no part of its own history. */
  jobReferenceId?: string;
};

/** Earlier visits to the property. */
export function useJobHistory({ addressReferenceId, jobReferenceId = '' }: JobHistoryOf) {
  const isQuerySkipped = !addressReferenceId;
  const answer = useJobHistories({
    variables: { id: addressReferenceId ?? '' },
    skip: isQuerySkipped,
  });
  const parse = useCallback(
    ({ jobHistory }: JobHistories) =>
      (jobHistory ?? []).filter(
        ({ tags }) => !tags.some(({ name, label }) => name === 'id' && label === jobReferenceId),
      ),
    [jobReferenceId],
  );
  return { query: useParseQuery(answer, parse), isQuerySkipped };
}
