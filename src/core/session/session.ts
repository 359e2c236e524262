import { makeVar } from '@apollo/client';
import { jwtDecode } from 'jwt-decode';
import { createErrorClass } from '@/device/errors';
import { follow, waitFor } from '../react/observe';
import type { TokenStore } from './tokenStore';

export type AuthUser = {
  userId: string;
  /** What the gateway tells about the user, such as `can_do_private_jobs`: "1" means yes. */
  context: Record<string, string>;
  /** `ipb` is there during an impersonation: the id of the staff member behind it. */
  extraClaims: Record<string, unknown>;
};

const READ_ELSEWHERE = ['iss', 'sub', 'exp', 'nbf', 'iat', 'jti', 'ctx'];

/** The user whom an access token stands for. Whether it is still valid, the gateway decides. */
export function decodeUser(accessToken: string): AuthUser | undefined {
  const claims = jwtDecode<Record<string, any>>(accessToken);
  if (!claims.sub) return undefined;
  const extra = Object.entries(claims).filter(([name]) => !READ_ELSEWHERE.includes(name));
  return { userId: claims.sub, context: claims.ctx ?? {}, extraClaims: Object.fromEntries(extra) };
}

/** Whose what is typed is. A staff member who acts as an engineer leaves that engineer's own alone. */
export const toOwner = (user?: AuthUser) =>
  [user?.extraClaims.ipb, user?.userId].filter(Boolean).join('/');

const DecodeTokenError = createErrorClass('DecodeTokenError');

export type SessionState = 'starting' | 'signed out' | 'signed in';

type Setup = {
  accessToken: TokenStore;
  refreshToken: TokenStore;
  report(error: unknown): void;
  /** What else has to be there before anything opens. */
  ready?: Promise<unknown>;
  /** What else ends with a session. */
  onLogout(): void;
  /** Somebody signs in over a session that hasn't ended: a staff member as an engineer, or back. */
  onOtherUser(): void;
};

/**
 * Starts from what the phone has kept; afterwards only a login or a logout changes its state.
 * An access token that runs out doesn't: the refresh token buys the next one.
 */
export function createSession({ accessToken, refreshToken, report, ready, ...tell }: Setup) {
  const state = makeVar<SessionState>('starting');
  const user = makeVar<AuthUser | undefined>(undefined);
  let leaving: Promise<void> = Promise.resolve();

  follow(accessToken, (token) => {
    const before = user();
    // While a token is being renewed, its user stays.
    const next = (token ? readUser(token) : undefined) ?? before;
    // At once: nothing that the one before has begun may go out with this token.
    if (before && next?.userId !== before.userId) tell.onOtherUser();
    user(next);
  });

  function readUser(token: string) {
    try {
      return decodeUser(token);
    } catch {
      // The cause would quote the token.
      report(new DecodeTokenError('Failed to decode JWT'));
      accessToken.clearToken().catch(report);
      return undefined;
    }
  }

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
    tell.onLogout();
    await finish(deleting);
  }

  async function finish(steps: Promise<void>[]) {
    for (const step of await Promise.allSettled(steps))
      if (step.status === 'rejected') report(step.reason);
  }

  void start();
  return { state, user, accessToken, refreshToken, login, logout };
}
