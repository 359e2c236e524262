import { useMemo, useState, type ReactNode } from 'react';
import { analytics } from '@/device/analytics';
import { closeQuestions } from '@/device/ask';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import { launchLink } from '@/device/launchLink';
import { emptyDrawer, openDrawer } from '../drafts/drawer';
import { unanswered } from '../drafts/unanswered';
import { useApolloEvents, useReinitApolloClient } from '../events';
import { createSafeContext } from '../react/context';
import { follow, useObservedState } from '../react/observe';
import { stopSmartlook } from '../services/analytics';
import { setUserContext } from '../services/userContext';
import { mainToasts } from '../toast';
import { keptDeliveries } from './keptDeliveries';
import { keptAccessToken, keptRefreshToken, keptStaffTokens } from './keptTokens';
import { createSession, toOwner, type AuthUser } from './session';
import { createTokenStore, type TokenStore } from './tokenStore';

export const AuthenticationError = createErrorClass('AuthenticationError');

type Auth = {
  user?: AuthUser;
  /** Of what is typed. */
  owner: string;
  accessToken: TokenStore;
  refreshToken: TokenStore;
  isAuthenticated: boolean;
  /** The kept session has been read and judged. */
  isAuthReady: boolean;
  loginUser(refreshToken: string, accessToken: string): Promise<void>;
  logoutUser(): Promise<void>;
};

const [AuthContext, useAuth] = createSafeContext<Auth>('Auth');
export { useAuth };

/** Whether the engineer may also do jobs of their own, beside the partners'. */
export function useCanDoPrivateJobs() {
  const { isAuthenticated, user } = useAuth();
  return isAuthenticated && user?.context.can_do_private_jobs === '1';
}

export function AuthProvider({ children }: { children: ReactNode }) {
  const reinitApolloClient = useReinitApolloClient();
  const [session] = useState(() => startSession(reinitApolloClient));
  const state = useObservedState(session.state);
  const user = useObservedState(session.user);

  /** In the middle of work: the sign-in page has to say why it is there. */
  function endSession(error: Error) {
    report(error);
    closeQuestions();
    void session.logout();
    mainToasts.showToast('Your session has ended. Please sign in again.', { mode: 'error' });
  }
  useApolloEvents({
    onTokenRefreshFailed: (error) =>
      endSession(AuthenticationError.from(error, 'Failed to fetch new access tokens')),
    onNoRefreshToken() {
      // Signed out, operations simply wait for a sign-in.
      if (session.state() !== 'signed in' || session.refreshToken()) return;
      endSession(new AuthenticationError('Missing refresh token while authenticated'));
    },
  });

  const owner = toOwner(user);
  const auth = useMemo(
    () => ({
      user,
      owner,
      accessToken: session.accessToken,
      refreshToken: session.refreshToken,
      isAuthenticated: state === 'signed in',
      isAuthReady: state !== 'starting',
      loginUser: session.login,
      logoutUser() {
        const leaving = session.logout();
        // A session that merely ends leaves what was typed for the next one.
        forget(owner);
        return leaving;
      },
    }),
    [session, state, user, owner],
  );
  return <AuthContext value={auth}>{children}</AuthContext>;
}

const report = errorReporter.captureException;

/** All that the phone keeps for a user. */
function forget(owner: string) {
  emptyDrawer(owner);
  unanswered.dropOf(owner);
  keptDeliveries.drop(owner);
}

function startSession(reinitApolloClient: (keepsScreens?: boolean) => void) {
  const session = createSession({
    accessToken: createTokenStore(keptAccessToken, report),
    refreshToken: createTokenStore(keptRefreshToken, report),
    report,
    ready: openDrawer().then(unanswered.open).catch(report),
    onLogout() {
      // The next user doesn't land on this one's page.
      launchLink.leavePage();
      stopSmartlook();
      // An impersonation ends here, too.
      keptStaffTokens.remove().catch(report);
      analytics.setEnabled(true);
      reinitApolloClient();
    },
    onOtherUser: () => reinitApolloClient(true),
  });
  let staff: string | undefined;
  follow(session.user, (user) => {
    setUserContext(user?.context);
    const owner = toOwner(user);
    unanswered.belongTo(owner);
    // What a staff member has typed for an engineer stays with neither.
    if (staff && staff !== owner) forget(staff);
    staff = user?.extraClaims.ipb ? owner : undefined;
  });
  return session;
}
