import { secureStore } from '@/device/secureStore';
import { storage } from '@/device/storage';
import { AuthTokenError, TokenStorageError } from './errors';
import type { TokenStorage } from './tokenStore';

const ACCESS_TOKEN_KEY = 'ACCESS_TOKEN_KEY';
const REFRESH_TOKEN = 'REFRESH_TOKEN';
const IMPERSONATION_TOKENS_KEY = 'IMPERSONATION_TOKENS_KEY';

const failWith =
  (message: string, Named = TokenStorageError) =>
  (cause: unknown) => {
    throw Named.from(cause, message);
  };

export const keptAccessToken: TokenStorage = {
  read: () =>
    storage
      .read(ACCESS_TOKEN_KEY)
      .catch(failWith('Failed to get access token from device storage')),
  write: (accessToken) =>
    storage.write(ACCESS_TOKEN_KEY, accessToken).catch(failWith('Failed to save access token')),
  remove: () =>
    storage
      .remove(ACCESS_TOKEN_KEY)
      .catch(failWith('Failed to remove access token', AuthTokenError)),
};

export const keptRefreshToken: TokenStorage = {
  read: () =>
    secureStore
      .read(REFRESH_TOKEN)
      .then((kept) => (kept ? JSON.parse(kept).refreshToken : undefined))
      .catch(failWith('Failed to get token from Keychain')),
  write: (refreshToken) =>
    secureStore
      .write(REFRESH_TOKEN, JSON.stringify({ refreshToken }))
      .catch(failWith('Failed to save refresh token')),
  remove: () => secureStore.remove(REFRESH_TOKEN).catch(failWith('Failed to remove refresh token')),
};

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
