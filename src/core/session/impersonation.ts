import { analytics } from '@/device/analytics';
import { errorReporter } from '@/device/errorReporter';
import { useReinitApolloClient } from '../events';
import { saysYes, type Question } from '../writes/saysYes';
import { AuthenticationError, useAuth } from './AuthProvider';
import { keptStaffTokens, type Tokens } from './keptTokens';
import { decodeUser, type AuthUser } from './session';

/** Lets a staff member act as an engineer; the staff member's own tokens wait on the phone. */
export function useImpersonate() {
  const { user, accessToken, refreshToken, loginUser } = useAuth();

  return async function impersonate(engineer: Tokens) {
    // From one engineer to the next, what waits is still the staff member's.
    if (!user?.extraClaims.ipb) {
      const own = { accessToken: accessToken(), refreshToken: refreshToken() };
      if (!own.accessToken || !own.refreshToken)
        throw new AuthenticationError('No own session to come back to');
      await keptStaffTokens.write(own as Tokens);
    }
    analytics.setEnabled(false);
    await loginUser(engineer.refreshToken, engineer.accessToken);
  };
}

/** Gives a staff member the own session back. Does nothing for anybody else. */
export function useCancelImpersonation() {
  const { user, loginUser, logoutUser } = useAuth();
  const reinitApolloClient = useReinitApolloClient();

  async function restoreTPAccess() {
    if (!user?.extraClaims.ipb) return;
    const own = await findOwnTokens(user).catch(() => undefined);
    if (!own) {
      if (await saysYes(lostSession)) await logoutUser();
      return;
    }

    const signingIn = loginUser(own.refreshToken, own.accessToken);
    // In the same moment: the engineer's pages have nothing to ask any more.
    reinitApolloClient();
    await signingIn;
    await keptStaffTokens.remove().catch(errorReporter.captureException);
    analytics.setEnabled(true);
  }

  return [restoreTPAccess];
}

const lostSession: Question = {
  title: 'Could not restore your access',
  message: 'Your own session is no longer on this phone. Log out, and sign in as yourself.',
  no: 'Cancel',
  yes: 'Log out',
};

/** Only those of the very staff member who acts as this engineer. */
async function findOwnTokens(engineer?: AuthUser): Promise<Tokens | undefined> {
  const own = await keptStaffTokens.read();
  const staff = own && decodeUser(own.accessToken);
  return staff && staff.userId === engineer?.extraClaims.ipb ? own : undefined;
}
