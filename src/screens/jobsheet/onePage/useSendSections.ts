import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import type { DataClient } from '@/core/data/client';
import { mainToasts } from '@/core/toast';
import { errorReporter } from '@/device/errorReporter';
import type { UnsentSections } from './unsentSections';

/** Stores what isn't yet. Resolves to whether that worked; else the engineer has been told. */
export function useSendSections(unsent: UnsentSections) {
  const client = useApolloClient() as DataClient;
  return useCallback(async () => {
    try {
      await unsent.send();
      return true;
    } catch (error) {
      // The session has ended, and the sign-in page says so.
      if (client.isStopped) return false;
      errorReporter.captureException(error);
      mainToasts.showToast('Failed to save jobsheet: ', { mode: 'error' });
      return false;
    }
  }, [client, unsent]);
}
