import { useCallback } from 'react';
import { useDataClient } from '@/core/data/useDataClient';
import { tellFailure } from '@/core/writes/tellFailure';
import type { Report } from '@/report/sheet/report';
import { getReportWriter } from '@/report/writer';

/** Stores a change of the report. Resolves to nothing when that failed: the engineer has been told. */
export function useChangeReport(sheetId: string) {
  const client = useDataClient();
  return useCallback(
    async (change: (report: Report) => Report) => {
      try {
        return await getReportWriter(client).write(sheetId, change);
      } catch (error) {
        if (!client.isStopped) tellFailure(error, 'Failed to save section');
        return undefined;
      }
    },
    [client, sheetId],
  );
}
