/*
 * Fetches feature flags for the current user and publishes them to the app's shared flag state.
 * Auth becoming ready, a changed user, the interval and the refresh function in the context all
 * lead to refreshFlags. While flags don't yet count as loaded, it first recalls those stored for
 * the same user; then it asks the service, publishes the answer and stores it for the next start.
 */
import { useEffect, type ReactNode } from 'react';
import { createFlagClient } from '@/device/flagClient';
import { phone } from '@/device/phone';
import { storage } from '@/device/storage';
import { env } from '../env';
import { createSafeContext } from '../react/context';
import { useDeepCompareEffect } from '../react/hooks';
import { useAuth } from '../session/AuthProvider';
import type { AuthUser } from '../session/session';
import { waitMs } from '../time/dates';
import { useInterval } from '../time/useTimers';
import { thisBuild } from '../version/appVersion';
import { useAsyncAction } from '../writes/useAsyncAction';
import { flagsLoaded, publishFlags, toUserContext } from './flags';

const REFRESH_EVERY_MS = 60_000;
/** On a bad connection the app rather starts with what it knows. */
const WAIT_AT_MOST_MS = 4000;
const REMEMBERED_KEY = 'rememberedFlags';
/** With remembered flags the day's work comes first. */
const DAY_FIRST_MS = 1500;

const { CONFIGCAT_SDK_KEY: sdkKey, CONFIGCAT_URI: address } = env;
const client = sdkKey ? createFlagClient({ sdkKey, address }) : undefined;
const appVersion = phone.appVersion ?? thisBuild.version ?? 'Unknown';

/** Fetches them anew at once, for the developer tools. */
const [RefreshContext, useRefreshFlags] = createSafeContext<() => Promise<void>>('Flags');
export { useRefreshFlags };

/** Keeps the flags fresh for whoever is signed in. */
export function FeatureFlagsProvider({ children }: { children: ReactNode }) {
  const { user, isAuthReady } = useAuth();
  const [refresh] = useAsyncAction(() => refreshFlags(user), { again: true });
  const refreshWhenReady = () => {
    if (isAuthReady) void refresh();
  };

  // Turns the published flags from undefined into an empty set, so isFlagEnabled no longer reports
  // an access before initialization; defaults apply until values come.
  useEffect(() => publishFlags({}), []);
  useDeepCompareEffect(refreshWhenReady, [isAuthReady, user]);
  useInterval(refreshWhenReady, REFRESH_EVERY_MS);

  return <RefreshContext value={refresh}>{children}</RefreshContext>;
}

async function refreshFlags(user?: AuthUser) {
  const waitedLongEnough = setTimeout(() => flagsLoaded(true), WAIT_AT_MOST_MS);
  const asked = toUserContext(user, appVersion);
  try {
    // Once flags count as loaded, later refreshes skip the recall and the pause and go straight to
    // the service.
    if (!flagsLoaded()) {
      await recallFlags(asked.identifier).catch(() => {});
      if (flagsLoaded()) await waitMs(DAY_FIRST_MS);
    }
    if (!client) return;
    const { values, failure } = await client.fetchFlags(asked);
    publishFlags(values);
    await storage.write(REMEMBERED_KEY, JSON.stringify({ userId: asked.identifier, values }));
    // Thrown only now, so that the values that came along with a failure are already published and
    // stored.
    if (failure) throw failure;
  } finally {
    clearTimeout(waitedLongEnough);
    // Reached after the early return and after an error too: whoever waits for the flags goes on,
    // with defaults if need be.
    flagsLoaded(true);
  }
}

/** The next start knows its flags at once. */
async function recallFlags(userId: string) {
  // With nothing stored this parses to null, which matches no user.
  const remembered = JSON.parse((await storage.read(REMEMBERED_KEY)) ?? 'null');
  if (remembered?.userId !== userId) return;
  publishFlags(remembered.values);
  flagsLoaded(true);
}
