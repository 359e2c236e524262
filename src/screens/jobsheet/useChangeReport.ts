import type { ErrorLike } from '@apollo/client';
import { useCallback } from 'react';
import { useDataClient } from '@/core/data/client';
import { isUnanswered } from '@/core/writes/sendOnce';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { createErrorClass } from '@/device/errors';
import type { Report } from '@/report/sheet/report';
import { getReportWriter } from '@/report/writer';

const SubmittedError = createErrorClass('SubmittedError');

/**
 * Stores a change of the report. Resolves to nothing when that failed: the engineer has been told. The partner
 * pays for what was submitted, so nothing is added afterwards.
 */
export function useChangeReport(sheetId: string) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  return useCallback(
    async (change: (report: Report) => Report | undefined, onUnanswered?: () => void) => {
      try {
        return await getReportWriter(client).write(sheetId, (report, submittedAt) => {
          if (submittedAt) throw new SubmittedError(sheetId);
          return change(report);
        });
      } catch (error) {
        const isSubmitted = error instanceof SubmittedError;
        tellFailure(error, isSubmitted ? ALREADY_SUBMITTED : 'Failed to save section');
        if (!isSubmitted && isUnanswered(error as ErrorLike)) onUnanswered?.();
        return undefined;
      }
    },
    [client, sheetId, tellFailure],
  );
}

const ALREADY_SUBMITTED =
  'Not saved: this job sheet has been submitted and can no longer be changed';
