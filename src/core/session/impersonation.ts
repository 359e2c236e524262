import { useApolloClient } from '@apollo/client/react';
import { useReinitApolloClient } from '@/core/events';
import { analytics } from '@/device/analytics';
import { errorReporter } from '@/device/errorReporter';
import { secureStore } from '@/device/secureStore';
import { useAuth } from './AuthProvider';
import { decodeUser, type AuthUser } from './user';

type Tokens = { accessToken: string; refreshToken: string };

const IMPERSONATION_TOKENS_KEY = 'IMPERSONATION_TOKENS_KEY';

/** Lets a staff member act as an engineer; the staff member's own tokens wait on the phone. */
export function useImpersonate() {
  const { user, accessToken, refreshToken, loginUser } = useAuth();
  const client = useApolloClient();

  return async function impersonate(engineer: Tokens) {
    // From one engineer to the next, what waits is still the staff member's.
    if (!user?.extraClaims.ipb) {
      const own: Tokens = { accessToken: accessToken() ?? '', refreshToken: refreshToken() ?? '' };
      await secureStore.write(IMPERSONATION_TOKENS_KEY, JSON.stringify(own));
    }
    analytics.setEnabled(false);
    await loginUser(engineer.refreshToken, engineer.accessToken);
    // Only now: what is fetched again is the engineer's.
    await client.resetStore().catch(errorReporter.captureException);
  };
}

/** Gives a staff member the own session back. Does nothing for anybody else. */
export function useCancelImpersonation() {
  const { user, loginUser } = useAuth();
  const client = useApolloClient();
  const reinitApolloClient = useReinitApolloClient();

  async function restoreTPAccess() {
    const own = await findOwnTokens(user).catch(() => undefined);
    if (!own) return;

    client.stop();
    await loginUser(own.refreshToken, own.accessToken);
    await secureStore.remove(IMPERSONATION_TOKENS_KEY).catch(errorReporter.captureException);
    reinitApolloClient();
    analytics.setEnabled(true);
  }

  return [restoreTPAccess];
}

/** Only those of the very staff member who acts as this engineer. */
async function findOwnTokens(engineer?: AuthUser): Promise<Tokens | undefined> {
  const kept = await secureStore.read(IMPERSONATION_TOKENS_KEY);
  if (!kept || !engineer) return undefined;
  const own: Tokens = JSON.parse(kept);
  const staff = decodeUser(own.accessToken);
  return staff && staff.userId === engineer.extraClaims.ipb ? own : undefined;
}
