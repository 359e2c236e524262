import { useCallback } from 'react';
import { useTellFailure } from '@/core/writes/useTellFailure';
import type { UnsentSections } from './unsentSections';

/** Stores what isn't yet. Resolves to whether that worked; else the engineer has been told. */
export function useSendSections(unsent: UnsentSections) {
  const tellFailure = useTellFailure();
  return useCallback(async () => {
    try {
      await unsent.send();
      return true;
    } catch (error) {
      tellFailure(error, 'Failed to save jobsheet: ');
      return false;
    }
  }, [tellFailure, unsent]);
}
