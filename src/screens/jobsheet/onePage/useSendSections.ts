import { useCallback } from 'react';
import { useDataClient } from '@/core/data/useDataClient';
import { tellFailure } from '@/core/writes/tellFailure';
import type { UnsentSections } from './unsentSections';

/** Stores what isn't yet. Resolves to whether that worked; else the engineer has been told. */
export function useSendSections(unsent: UnsentSections) {
  const client = useDataClient();
  return useCallback(async () => {
    try {
      await unsent.send();
      return true;
    } catch (error) {
      if (!client.isStopped) tellFailure(error, 'Failed to save jobsheet: ');
      return false;
    }
  }, [client, unsent]);
}
