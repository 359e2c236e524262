import { useCallback, useEffect, useRef, type ReactNode } from 'react';
import { env } from './env';
import { isFlagEnabled, useFlag, useFlagsLoaded } from './flags';
import { log, runChecksAndAlertUser } from './newVersion';
import { useAppState } from './useAppState';
import { useUpdatingRef } from './useUpdatingRef';

type Props = {
  children?: ReactNode;
  /** After each check that was allowed to run, however it ended. */
  markTestAsComplete?(): void;
};

/** Looks for a newer version once the flags are known, and whenever the engineer comes back. */
export function AppVersionCheckProvider({ children, markTestAsComplete }: Props) {
  const isWanted = useFlag('checkIfNewNativeAppVersionExists');
  const flagsLoaded = useFlagsLoaded();
  const check = useCheckForNewVersion(markTestAsComplete);
  const hasChecked = useRef(false);

  useEffect(() => {
    if (!flagsLoaded || !isWanted || hasChecked.current) return;
    hasChecked.current = true;
    void check();
  }, [flagsLoaded, isWanted, check]);

  useAppState({ onForeground: () => isWanted && void check() });

  return children;
}

export function useCheckForNewVersion(markTestAsComplete?: () => void) {
  const onDone = useUpdatingRef(markTestAsComplete);
  return useCallback(async () => {
    log(`Env ${env.ENVIRONMENT}`);
    if (env.ENVIRONMENT !== 'production' && !isFlagEnabled('allowAppVersionCheckInNonProd')) return;
    try {
      await runChecksAndAlertUser({
        canInstantlyUpdate: isFlagEnabled('checkIfNewNativeAppVersionCanBeInstantlyUpdated'),
        force: isFlagEnabled('showVersionPromptWhenOnLatestVersion'),
      });
    } catch (error) {
      log(String(error));
    }
    onDone.current?.();
  }, [onDone]);
}
