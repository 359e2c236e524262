import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import type { DataClient } from '@/core/data/client';
import { mainToasts } from '@/core/toast';
import { errorReporter } from '@/device/errorReporter';
import type { Report } from '@/report/sheet/report';
import { getReportWriter } from '@/report/writer';

/** Stores a change of the report. Resolves to nothing when that failed: the engineer has been told. */
export function useChangeReport(sheetId: string) {
  const client = useApolloClient() as DataClient;
  return useCallback(
    async (change: (report: Report) => Report) => {
      try {
        return await getReportWriter(client).write(sheetId, change);
      } catch (error) {
        // The session has ended, and the sign-in page says so.
        if (client.isStopped) return undefined;
        errorReporter.captureException(error);
        mainToasts.showToast('Failed to save section', { mode: 'error' });
        return undefined;
      }
    },
    [client, sheetId],
  );
}
