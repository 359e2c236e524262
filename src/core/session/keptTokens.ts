import { accessStore } from '@/device/accessStore';
import { createErrorClass } from '@/device/errors';
import { secureStore } from '@/device/secureStore';
import type { TokenStorage } from './tokenStore';

const ACCESS_TOKEN_KEY = 'ACCESS_TOKEN_KEY';
const REFRESH_TOKEN = 'REFRESH_TOKEN';
const IMPERSONATION_TOKENS_KEY = 'IMPERSONATION_TOKENS_KEY';

const TokenStorageError = createErrorClass('TokenStorageError');
const AuthTokenError = createErrorClass('AuthTokenError');

const failWith =
  (message: string, Named = TokenStorageError) =>
  (cause: unknown) => {
    throw Named.from(cause, message);
  };

export const keptAccessToken: TokenStorage = {
  read: () =>
    accessStore
      .read(ACCESS_TOKEN_KEY)
      .catch(failWith('Failed to get access token from device storage')),
  write: (accessToken) =>
    accessStore.write(ACCESS_TOKEN_KEY, accessToken).catch(failWith('Failed to save access token')),
  remove: () =>
    accessStore
      .remove(ACCESS_TOKEN_KEY)
      .catch(failWith('Failed to remove access token', AuthTokenError)),
};

export const keptRefreshToken: TokenStorage = {
  read: () => readRefreshToken().catch(failWith('Failed to get token from Keychain')),
  write: (refreshToken) =>
    secureStore
      .write(REFRESH_TOKEN, JSON.stringify({ refreshToken }))
      .catch(failWith('Failed to save refresh token')),
  remove: () => secureStore.remove(REFRESH_TOKEN).catch(failWith('Failed to remove refresh token')),
};

async function readRefreshToken(): Promise<string | undefined> {
  const [kept, isNew] = await Promise.all([secureStore.read(REFRESH_TOKEN), isNewlyInstalled()]);
  if (!kept) return undefined;
  if (!isNew) return JSON.parse(kept).refreshToken;
  await Promise.all([REFRESH_TOKEN, IMPERSONATION_TOKENS_KEY].map(secureStore.remove));
  return undefined;
}

/**
 * An iPhone's keychain outlives the app, and whoever installs it again may be somebody else. The storage is
 * deleted with the app: at the next first start, only analytics have written to it by now.
 */
const isNewlyInstalled = () =>
  accessStore.readKeys().then(
    (keys) => keys.every((key) => key.startsWith('analytics')),
    () => false,
  );

export type Tokens = { accessToken: string; refreshToken: string };

/** A staff member's own, while they act as an engineer. */
export const keptStaffTokens = {
  async read(): Promise<Tokens | undefined> {
    const kept = await secureStore.read(IMPERSONATION_TOKENS_KEY);
    return kept ? JSON.parse(kept) : undefined;
  },
  write: (tokens: Tokens) => secureStore.write(IMPERSONATION_TOKENS_KEY, JSON.stringify(tokens)),
  remove: () => secureStore.remove(IMPERSONATION_TOKENS_KEY),
};
