import * as SecureStore from 'expo-secure-store';

/** Secrets, in the phone's keychain. */
export const secureStore = {
  read: (key: string) => SecureStore.getItemAsync(key),
  write: (key: string, text: string) => SecureStore.setItemAsync(key, text),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
