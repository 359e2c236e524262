import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { dropDrafts } from '@/core/drafts/drawer';
import { useDropWhenGone } from '@/core/navigation/useDropWhenGone';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';

export const JOB_IS_MISSING = "Job doesn't exist.";

/**
 * Somebody else may have taken the job away since the engineer last saw it: its screens close, and what was typed
 * on them goes, too. A partner's sheet keeps it: the job may come back.
 */
export function useLeaveMissingJob(isMissing: boolean, jobId: string) {
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  useDropWhenGone(isMissing);
  useEffect(() => {
    const own = [`job/${jobId}`, `jobNotes/${jobId}`];
    if (isMissing) dropDrafts(({ name }) => own.includes(name));
  }, [isMissing, jobId]);
  useEffect(() => {
    if (!isMissing || !isFocused) return;
    goBack();
    mainToasts.showToast(JOB_IS_MISSING, { mode: 'error' });
  }, [isMissing, isFocused, goBack]);
}
