import { beforeEach, expect, test, vi } from 'vitest';
import { keptRefreshToken, keptStaffTokens } from './keptTokens';

const phone = vi.hoisted(() => {
  const createStore = () => {
    const kept = new Map<string, string>();
    return {
      kept,
      read: async (key: string) => kept.get(key) ?? null,
      write: async (key: string, text: string) => void kept.set(key, text),
      remove: async (key: string) => void kept.delete(key),
      readKeys: async () => [...kept.keys()],
    };
  };
  return { storage: createStore(), keychain: createStore() };
});
vi.mock('@/device/accessStore', () => ({ accessStore: phone.storage }));
vi.mock('@/device/secureStore', () => ({ secureStore: phone.keychain }));

beforeEach(async () => {
  phone.storage.kept.clear();
  await keptRefreshToken.write('r1');
  await keptStaffTokens.write({ accessToken: 'a', refreshToken: 'r' });
});

test.each([
  ['installed again', ['analyticsVisitor', 'analyticsLastVersion'], undefined, 0],
  ['updated', ['analyticsVisitor', 'ACCESS_TOKEN_KEY'], 'r1', 2],
  ['updated while its access token was being renewed', ['dateLastUsedApp'], 'r1', 2],
])('after the app was %s', async (_, keys, refreshToken, secrets) => {
  keys.forEach((key) => phone.storage.kept.set(key, 'kept'));
  expect(await keptRefreshToken.read()).toBe(refreshToken);
  expect(phone.keychain.kept.size).toBe(secrets);
});
