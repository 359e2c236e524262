import { useEffect, useRef, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { ask } from '@/device/ask';
import { now } from '@/device/clock';
import { openWeb } from '@/device/links';
import { storage } from '@/device/storage';
import { checkStoreVersion } from '@/device/storeVersion';
import { useAppState } from '../appState/useAppState';
import { env } from '../env';
import { isFlagEnabled, useFlag, useFlagsLoaded } from '../flags/flags';
import { trackEvent } from '../services/analytics';
import { formatISO } from '../time/dates';
import { useAsyncAction } from '../writes/useAsyncAction';
import { thisBuild } from './appVersion';
import { isPromptDue } from './updatePrompt';

/** When the app last left the front. */
export const DATE_LAST_USED_APP_KEY = 'dateLastUsedApp';
/** When the store first had something newer than the installed version. */
export const DATE_UPDATE_DETECTED_KEY = 'dateNewUpdateDetected';
/** When the engineer was last asked to update. */
export const DATE_LAST_PROMPTED_FOR_UPDATE_KEY = 'lastPromptedForAppUpdate';

/** Written to the device log, for whoever looks into a phone that won't ask. */
const log = (text: string) => console.log(`VersionCheck - ${text}`);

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

type Options = {
  canInstantlyUpdate: boolean;
  /** Whatever the store says, its version counts as newer. */
  force: boolean;
};

/** Asks the engineer to update, at most once a day, while the store has a newer version. */
async function runChecksAndAlertUser({ canInstantlyUpdate, force }: Options) {
  log(`Env ${env.ENVIRONMENT}`);
  const answer = await getCheckVersionResponse();
  if (!answer) return;
  const isNew = force || answer.isNewer;
  await updateStorageFromVersionCheck(isNew);

  if (!isNew) return;
  console.log(`VersionCheck Result - new, ${answer.detail}`);
  const prompted = await storage.read(DATE_LAST_PROMPTED_FOR_UPDATE_KEY);
  const detected = await storage.read(DATE_UPDATE_DETECTED_KEY);
  if (isPromptDue(now(), { prompted, detected, canInstantlyUpdate })) await triggerUpdateAppAlert();
}

async function getCheckVersionResponse() {
  const { version = 'Unknown' } = thisBuild;
  log(`LocalVer: ${version}`);
  if (version === 'Unknown') return undefined;
  return checkStoreVersion(version === 'local' ? '1.0.0' : version, {
    appStore: env.APP_STORE_URL,
    googlePlay: env.GOOGLE_PLAY_URL,
    country: 'gb',
  });
}

async function updateStorageFromVersionCheck(isNew: boolean) {
  if (!isNew) await storage.remove(DATE_UPDATE_DETECTED_KEY);
  else if (!(await storage.read(DATE_UPDATE_DETECTED_KEY)))
    await storeNow(DATE_UPDATE_DETECTED_KEY);
}

const storeNow = (key: string) => storage.write(key, formatISO(now()));

async function triggerUpdateAppAlert() {
  await storeNow(DATE_LAST_PROMPTED_FOR_UPDATE_KEY);
  const answer = await ask(
    'Latest app version available',
    'We’ve given the app an upgrade to help you better manage your work',
    [{ text: 'I’ll update later' }, { text: 'Update now' }],
  );
  if (answer === 0) trackEvent('App - I’ll update later');
  if (answer !== 1) return;
  await openWeb(Platform.OS === 'ios' ? env.APP_STORE_URL : env.GOOGLE_PLAY_URL);
  trackEvent('App - Update now');
}
