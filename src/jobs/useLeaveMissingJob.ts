import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDropWhenGone } from '@/core/navigation/useDropWhenGone';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';

export const JOB_IS_MISSING = "Job doesn't exist.";

/** Somebody else may have taken the job away since the engineer last saw it: its screens close. */
export function useLeaveMissingJob(isMissing: boolean) {
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  useDropWhenGone(isMissing);
  useEffect(() => {
    if (!isMissing || !isFocused) return;
    goBack();
    mainToasts.showToast(JOB_IS_MISSING, { mode: 'error' });
  }, [isMissing, isFocused, goBack]);
}
