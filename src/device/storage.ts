import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that the app keeps on the phone between two runs. Nothing secret. */
export const storage = {
  read: (key: string) => AsyncStorage.getItem(key),
  write: (key: string, text: string) => AsyncStorage.setItem(key, text),
  remove: (key: string) => AsyncStorage.removeItem(key),
  /** Every text whose key starts so. */
  async removeAll(start: string) {
    const keys = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(keys.filter((key) => key.startsWith(start)));
  },
};
