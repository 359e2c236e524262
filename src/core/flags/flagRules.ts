/*
 * Turns a signed-in user into the context that flags are decided by, and puts the difference
 * between two sets of flags into words. Both functions depend on their arguments alone.
 */
import type { FlagUser, FlagValue } from '@/device/flagClient';
import type { AuthUser } from '../session/user';

export type Flags = Record<string, FlagValue>;

/** Whom the flag service decides for; without a user, an unnamed one. */
export function toUserContext(user: AuthUser | undefined, appVersion: string): FlagUser {
  // Drops null and undefined, which String would turn into words; false and 0 stay.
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
