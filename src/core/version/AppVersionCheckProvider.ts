import { useEffect, useRef, type ReactNode } from 'react';
import { useAppState } from '../appState/useAppState';
import { env } from '../env';
import { isFlagEnabled, useFlag, useFlagsLoaded } from '../flags/flags';
import { useAsyncAction } from '../writes/useAsyncAction';
import { DATE_LAST_USED_APP_KEY, log, runChecksAndAlertUser, storeNow } from './newVersion';

/** Looks for a newer version once the flags are known, and whenever the engineer comes back. */
export function AppVersionCheckProvider({ children }: { children: ReactNode }) {
  const isWanted = useFlag('checkIfNewNativeAppVersionExists');
  const flagsLoaded = useFlagsLoaded();
  const hasChecked = useRef(false);
  // One at a time: two answers of the store would ask twice.
  const [check] = useAsyncAction(checkForNewVersion, { onError: (error) => log(String(error)) });

  useEffect(() => {
    if (!flagsLoaded || !isWanted || hasChecked.current) return;
    hasChecked.current = true;
    void check();
  }, [flagsLoaded, isWanted, check]);

  useAppState({
    onForeground: () => isWanted && void check(),
    onBackground: () => void storeNow(DATE_LAST_USED_APP_KEY).catch(() => {}),
  });

  return children;
}

async function checkForNewVersion() {
  if (env.ENVIRONMENT !== 'production' && !isFlagEnabled('allowAppVersionCheckInNonProd')) {
    log(`Skipping check on ${env.ENVIRONMENT}`);
    return;
  }
  await runChecksAndAlertUser({
    canInstantlyUpdate: isFlagEnabled('checkIfNewNativeAppVersionCanBeInstantlyUpdated'),
    force: isFlagEnabled('showVersionPromptWhenOnLatestVersion'),
  });
}
