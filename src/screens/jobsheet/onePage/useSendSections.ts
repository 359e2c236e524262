import { useCallback } from 'react';
import { useTellFailure } from '@/core/writes/useTellFailure';
import type { UnsentSections } from './unsentSections';

/** Stores what isn't yet. Resolves to whether that was done; else the engineer knows why. */
export function useSendSections(unsent: UnsentSections) {
  const tellFailure = useTellFailure();
  return useCallback(async () => {
    try {
      return await unsent.send();
    } catch (error) {
      tellFailure(error, 'Failed to save jobsheet: ');
      return false;
    }
  }, [tellFailure, unsent]);
}
