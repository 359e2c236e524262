import { useEffect, useRef, type ReactNode } from 'react';
import { useAppState } from '../appState/useAppState';
import { env } from '../env';
import { isFlagEnabled, useFlag, useFlagsLoaded } from '../flags/flags';
import { useAsyncAction } from '../writes/useAsyncAction';
import { log, runChecksAndAlertUser } from './newVersion';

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

  useAppState({ onForeground: () => isWanted && void check() });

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
