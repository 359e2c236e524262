import { useEffect, useRef, type ReactNode } from 'react';
import { env } from './env';
import { isFlagEnabled, useFlag, useFlagsLoaded } from './flags';
import { log, runChecksAndAlertUser } from './newVersion';
import { useAppState } from './useAppState';

/** Looks for a newer version once the flags are known, and whenever the engineer comes back. */
export function AppVersionCheckProvider({ children }: { children: ReactNode }) {
  const isWanted = useFlag('checkIfNewNativeAppVersionExists');
  const flagsLoaded = useFlagsLoaded();
  const hasChecked = useRef(false);

  useEffect(() => {
    if (!flagsLoaded || !isWanted || hasChecked.current) return;
    hasChecked.current = true;
    void checkForNewVersion();
  }, [flagsLoaded, isWanted]);

  useAppState({ onForeground: () => isWanted && void checkForNewVersion() });

  return children;
}

async function checkForNewVersion() {
  if (env.ENVIRONMENT !== 'production' && !isFlagEnabled('allowAppVersionCheckInNonProd')) {
    log(`Skipping check on ${env.ENVIRONMENT}`);
    return;
  }
  try {
    await runChecksAndAlertUser({
      canInstantlyUpdate: isFlagEnabled('checkIfNewNativeAppVersionCanBeInstantlyUpdated'),
      force: isFlagEnabled('showVersionPromptWhenOnLatestVersion'),
    });
  } catch (error) {
    log(String(error));
  }
}
