import { useEffect, useSyncExternalStore } from 'react';
import { useDataClient } from '@/core/data/client';
import { drawerChanges } from '@/core/drafts/drawer';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { getJobSheetReport } from '@/report/sheet/report';
import { findPictureProblem } from '@/report/uploads/uploadImage';
import { findReason } from '../useChangeReport';
import type { JobWithSheet } from '../useJobSheetData';
import { findUnsent, putOnStored, sendSections, type Unsent } from './unsent';

/** The sections that were saved on the page and that the gateway doesn't have yet. */
export function useUnsent({ id, jobSheet }: JobWithSheet) {
  useSyncExternalStore(drawerChanges.subscribe, drawerChanges.get);
  useEffect(() => putOnStored(getJobSheetReport(jobSheet), findUnsent(id)), [id, jobSheet]);
  return findUnsent(id);
}

/** Stores sections. Resolves to whether nothing went wrong: else the engineer knows, and they stay unsent. */
export function useSendSections({ jobSheet }: JobWithSheet) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  return async function send(drafts: Unsent[]) {
    try {
      await sendSections(client, jobSheet.id, drafts);
      return true;
    } catch (error) {
      const reason = findReason(error) ?? findPictureProblem(error);
      tellFailure(error, reason ?? 'Failed to save jobsheet: ');
      return false;
    }
  };
}
