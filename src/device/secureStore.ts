import * as SecureStore from 'expo-secure-store';

/** Secrets, in the phone's keychain. */
export const secureStore = {
  read: (key: string) => SecureStore.getItemAsync(key),
  write: (key: string, text: string) =>
    SecureStore.setItemAsync(key, text, {
      // A locked iPhone can save a new one, and no backup takes it to another phone.
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
