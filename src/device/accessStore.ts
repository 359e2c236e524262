import { storage } from './storage';

/** For the access token, which is renewed too often for a keychain. */
export const accessStore: Omit<typeof storage, 'readAll'> = storage;
