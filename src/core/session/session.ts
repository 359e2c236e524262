import { makeVar } from '@apollo/client';
import { follow, waitFor } from '../react/observe';
import { DecodeTokenError } from './errors';
import type { TokenStore } from './tokenStore';
import { decodeUser, type AuthUser } from './user';

export type SessionState = 'starting' | 'signed out' | 'signed in';

type Setup = {
  accessToken: TokenStore;
  refreshToken: TokenStore;
  report(error: unknown): void;
  /** What else has to be there before anything opens. */
  ready?: Promise<unknown>;
  /** What else ends with a session. */
  onLogout(): void;
};

/**
 * Starts from what the phone has kept; afterwards only a login or a logout changes its state.
 * An access token that runs out doesn't: the refresh token buys the next one.
 */
export function createSession({ accessToken, refreshToken, report, ready, onLogout }: Setup) {
  const state = makeVar<SessionState>('starting');
  const user = makeVar<AuthUser | undefined>(undefined);
  let leaving: Promise<void> = Promise.resolve();

  follow(accessToken, (token) => {
    // While a token is being renewed, its user stays.
    if (!token) return;
    try {
      user(decodeUser(token) ?? user());
    } catch {
      // The cause would quote the token.
      report(new DecodeTokenError('Failed to decode JWT'));
      accessToken.clearToken().catch(report);
    }
  });

  async function start() {
    await Promise.all([accessToken.ready, refreshToken.ready, ready]);
    if (refreshToken()) await waitFor(user);
    if (state() !== 'starting') return;
    if (refreshToken()) return void state('signed in');

    // A token that has outlived its session would fetch its owner's data for the next user.
    accessToken.clearToken().catch(report);
    user(undefined);
    state('signed out');
  }

  /** Nobody is kept out because the phone can't save: this session still works. */
  async function login(newRefreshToken: string, newAccessToken: string) {
    const saving = [refreshToken.setToken(newRefreshToken), accessToken.setToken(newAccessToken)];
    state('signed in');
    await finish(saving);
  }

  function logout() {
    if (state() !== 'signed out') leaving = leave();
    return leaving;
  }

  /** Forgets the user at once, whatever the phone then says about deleting the kept tokens. */
  async function leave() {
    const deleting = [refreshToken.clearToken(), accessToken.clearToken()];
    user(undefined);
    state('signed out');
    onLogout();
    await finish(deleting);
  }

  async function finish(steps: Promise<void>[]) {
    for (const step of await Promise.allSettled(steps))
      if (step.status === 'rejected') report(step.reason);
  }

  void start();
  return { state, user, accessToken, refreshToken, login, logout };
}
