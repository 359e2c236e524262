import type { ErrorLike } from '@apollo/client';
import { useCallback } from 'react';
import { useDataClient } from '@/core/data/client';
import { isUnanswered } from '@/core/data/gatewayErrors';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { createErrorClass } from '@/device/errors';
import { JOB_IS_MISSING } from '@/jobs/useLeaveMissingJob';
import type { Report } from '@/report/sheet/report';
import { getReportWriter, SheetMissingError } from '@/report/writer';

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
        const reason = findReason(error);
        tellFailure(error, reason ?? 'Failed to save section');
        if (!reason && isUnanswered(error as ErrorLike)) onUnanswered?.();
        return undefined;
      }
    },
    [client, sheetId, tellFailure],
  );
}

/** Why a report can't be stored any more, where it is that. */
export function findReason(error: unknown) {
  if (error instanceof SubmittedError)
    return 'Not saved: this job sheet has been submitted and can no longer be changed';
  return error instanceof SheetMissingError ? JOB_IS_MISSING : undefined;
}
