import { expect, test, vi } from 'vitest';
import { createSession } from './session';
import { createTokenStore, type TokenStorage } from './tokenStore';

const tokenOf = (claims: object) => `header.${btoa(JSON.stringify(claims))}.signature`;
const ACCESS = tokenOf({
  sub: 'engineer-1',
  exp: 1,
  ctx: { can_do_private_jobs: '1' },
  ipb: 'staff',
});

/** What the phone keeps, as the session leaves it. */
function openPhone(
  kept: { access?: string; refresh?: string },
  broken: Partial<TokenStorage> = {},
) {
  const storageOf = (name: 'access' | 'refresh'): TokenStorage => ({
    read: async () => kept[name],
    write: async (token) => void (kept[name] = token),
    remove: async () => void delete kept[name],
    ...broken,
  });
  const reported: Error[] = [];
  const report = (error: unknown) => void reported.push(error as Error);
  const onLogout = vi.fn();
  const onOtherUser = vi.fn();
  const session = createSession({
    accessToken: createTokenStore(storageOf('access'), report),
    refreshToken: createTokenStore(storageOf('refresh'), report),
    report,
    onLogout,
    onOtherUser,
  });
  return { kept, reported, onLogout, onOtherUser, session };
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

test.each([
  ['nothing', {}, 'signed out', undefined],
  ['both tokens', { access: ACCESS, refresh: 'r1' }, 'signed in', 'engineer-1'],
  ['a refresh token alone', { refresh: 'r1' }, 'starting', undefined],
  ['an access token alone', { access: ACCESS }, 'signed out', undefined],
  ['a damaged access token', { access: 'damaged', refresh: 'r1' }, 'starting', undefined],
])('started with %s', async (_, kept, state, userId) => {
  const { session } = openPhone({ ...kept });
  expect(session.state()).toBe('starting');
  await settle();
  expect(session.state()).toBe(state);
  expect(session.user()?.userId).toBe(userId);
});

test('the user is what the access token says, and outlasts it', async () => {
  const { session } = openPhone({ access: ACCESS, refresh: 'r1' });
  await settle();
  await session.accessToken.clearToken();
  expect(session.state()).toBe('signed in');
  expect(session.user()).toEqual({
    userId: 'engineer-1',
    context: { can_do_private_jobs: '1' },
    extraClaims: { ipb: 'staff' },
  });
});

test('a damaged access token is deleted and reported without a word of it', async () => {
  const { kept, reported } = openPhone({ access: 'x.secret.y', refresh: 'r1' });
  await settle();
  expect(kept).toEqual({ refresh: 'r1' });
  expect(reported.map(String)).toEqual(['DecodeTokenError: Failed to decode JWT']);
  expect(reported[0].cause).toBeUndefined();
});

test('starting ends as soon as a refresh brings an access token', async () => {
  const { session } = openPhone({ refresh: 'r1' });
  await settle();
  await session.accessToken.setToken(ACCESS);
  await settle();
  expect(session.state()).toBe('signed in');
});

test('a logout while starting leads out, and a late answer of the storage changes nothing', async () => {
  let answer = (_token: string) => {};
  const read = () => new Promise<string>((resolve) => (answer = resolve));
  const { session } = openPhone({}, { read });
  await session.logout();
  answer(ACCESS);
  await settle();
  expect(session.state()).toBe('signed out');
  expect(session.refreshToken()).toBeUndefined();
});

test('two logouts at a time are one, and forget everything although the phone refuses', async () => {
  const remove = async () => Promise.reject(new Error('locked'));
  const { session, onLogout, reported } = openPhone({ access: ACCESS, refresh: 'r1' }, { remove });
  await settle();
  await Promise.all([session.logout(), session.logout()]);
  expect(onLogout).toHaveBeenCalledTimes(1);
  expect(session.user() ?? session.accessToken() ?? session.refreshToken()).toBeUndefined();
  expect(reported).toHaveLength(2);
});

test('the next user signs in after a logout and can sign out again', async () => {
  const { session, kept, onLogout } = openPhone({ access: ACCESS, refresh: 'r1' });
  await settle();
  void session.logout();
  await session.login('r2', tokenOf({ sub: 'engineer-2' }));
  expect(session.user()).toMatchObject({ userId: 'engineer-2', context: {} });
  expect(kept.refresh).toBe('r2');

  await session.logout();
  expect(onLogout).toHaveBeenCalledTimes(2);
  expect(kept).toEqual({});
});

test.each([
  ['a renewed token', 'engineer-1', 0],
  ['somebody else', 'engineer-2', 1],
])('%s during a session: what was begun before goes on or ends, at once', async (_, sub, ended) => {
  const { session, onOtherUser } = openPhone({ access: ACCESS, refresh: 'r1' });
  await settle();
  void session.login('r2', tokenOf({ sub }));
  expect(onOtherUser).toHaveBeenCalledTimes(ended);
  expect(session.user()?.userId).toBe(sub);
});
