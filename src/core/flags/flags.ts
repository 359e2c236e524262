import { makeVar } from '@apollo/client';
import { useMemo } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import type { FlagUser, FlagValue } from '@/device/flagClient';
import { useObservedState } from '../react/observe';
import type { AuthUser } from '../session/session';
import { mainToasts } from '../toast';
import { flagDefaults, type FlagKey } from './flagTable';

export type Flags = Record<string, FlagValue>;

const FeatureFlagError = createErrorClass('FeatureFlagError');

/** What the flag service has answered so far; a flag that it stops naming keeps its last value. */
const published = makeVar<Flags | undefined>(undefined);
const readFlags = () => published() ?? {};

/** Whether the first answer is there, or has been waited for long enough. */
export const flagsLoaded = makeVar(false);
export const useFlagsLoaded = () => useObservedState(flagsLoaded);

export function useFlag(key: FlagKey): boolean {
  const value = useObservedState(published)?.[key];
  return useMemo(() => {
    if (typeof value === 'boolean') return value;
    if (value === undefined) return flagDefaults[key];
    const message = `Failed to validate value for flag "${key}"`;
    errorReporter.captureException(new FeatureFlagError(message, { extra: { flag: key, value } }));
    return flagDefaults[key];
  }, [key, value]);
}

/** All that the flag service has told, settings included. */
export const useFlags = (): Flags => useObservedState(published) ?? none;
const none: Flags = {};

/** For code outside of screens. */
export function isFlagEnabled(key: FlagKey): boolean {
  if (!published()) {
    const name = JSON.stringify(key);
    errorReporter.captureMessage(
      `Flag singleton has been accessed before initialization. Flag name: ${name}`,
    );
  }
  return Boolean(readFlags()[key] ?? flagDefaults[key]);
}

/** Tells everybody at once, and only when something has changed. */
export function publishFlags(answered: Flags) {
  const before = readFlags();
  const after = { ...before, ...answered };
  const changes = describeChanges(before, after);
  if (published() && !changes) return;

  published(after);
  for (const [key, value] of Object.entries(after))
    errorReporter.setTag(`Flag.${key}`, String(value));
  if (after.devTools === true)
    mainToasts.showToast(`Flags updated: ${changes}`, { mode: 'success' });
}

/** Whom the flag service decides for; without a user, an unnamed one. */
export function toUserContext(user: AuthUser | undefined, appVersion: string): FlagUser {
  const known = Object.entries(user?.context ?? {}).filter(([, value]) => value != null);
  const custom = Object.fromEntries(known.map(([key, value]) => [key, String(value)]));
  return {
    identifier: user?.userId ?? '',
    email: custom.email_address,
    custom: { ...custom, app_version: appVersion },
  };
}

/** "devTools - ON, greeting - hello" */
export const describeChanges = (before: Flags, after: Flags) =>
  Object.entries(after)
    .filter(([key, value]) => before[key] !== value)
    .map(
      ([key, value]) => `${key} - ${typeof value === 'boolean' ? (value ? 'ON' : 'OFF') : value}`,
    )
    .join(', ');
