import AsyncStorage from '@react-native-async-storage/async-storage';

const findKeys = async (start: string) =>
  (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith(start));

/** Texts that the app keeps between two runs. No other app reads them, but nothing encrypts them either. */
export const storage = {
  read: (key: string) => AsyncStorage.getItem(key),
  write: (key: string, text: string) => AsyncStorage.setItem(key, text),
  remove: (key: string) => AsyncStorage.removeItem(key),
  /** Every text whose key starts so. */
  async readAll(start: string) {
    const kept = await AsyncStorage.multiGet(await findKeys(start));
    return kept.flatMap(([, text]) => text ?? []);
  },
  /** Under which keys there is something. */
  readKeys: () => findKeys(''),
};
