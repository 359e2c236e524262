import { makeVar } from '@apollo/client';
import type { Observed } from '../react/observe';

/** Where a token is kept between two runs. */
export type TokenStorage = {
  read(): Promise<string | null | undefined>;
  write(token: string): Promise<void>;
  remove(): Promise<void>;
};

/** A token that can be read and followed, and that is kept on the phone. */
export type TokenStore = Observed<string | undefined> & {
  /** Settles once the kept token has been read. */
  ready: Promise<void>;
  setToken(token: string): Promise<void>;
  clearToken(): Promise<void>;
};

export function createTokenStore(
  storage: TokenStorage,
  onReadFailed: (error: unknown) => void,
): TokenStore {
  const token = makeVar<string | undefined>(undefined);
  let isKnown = false;
  let saved: Promise<void> = Promise.resolve();

  /** Everybody sees the new token at once. Saving takes its turn, so that the last one stays. */
  function replace(next: string | undefined, save: () => Promise<void>) {
    isKnown = true;
    token(next);
    const saving = saved.then(save);
    saved = saving.catch(() => {});
    return saving;
  }

  const clearToken = () => replace(undefined, storage.remove);

  return Object.assign(() => token(), {
    onNextChange: token.onNextChange,
    ready: storage.read().then((kept) => {
      if (kept && !isKnown) token(kept);
    }, onReadFailed),
    setToken: (next: string) => (next ? replace(next, () => storage.write(next)) : clearToken()),
    clearToken,
  });
}
