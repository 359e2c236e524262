import type { JobHistories } from '@/api/types';

/** Earlier visits to the property. The job's own reference counts as it stands on its tag. */
export const parseJobHistory = (data: JobHistories, jobReferenceId: string) =>
  (data.jobHistory ?? []).filter(
    ({ tags }) => !tags.some(({ name, label }) => name === 'id' && label === jobReferenceId),
  );

/** The partner's texts mark a new line by a backslash and an n. */
export const toParagraphs = (text?: string | null) => (text || 'N/A').split('\\n');
