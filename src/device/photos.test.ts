import { beforeEach, expect, test, vi } from 'vitest';
import { choosePhotos, findLostPhotos, takePhoto } from './photos';

const phone = vi.hoisted(() => ({
  kept: new Map<string, string>(),
  /** What the camera gave after Android had ended the app. */
  waiting: null as object | null,
}));

vi.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: async () => ({ assets: null }),
  launchImageLibraryAsync: async () => ({ assets: null }),
  async getPendingResultAsync() {
    const { waiting } = phone;
    phone.waiting = null;
    return waiting;
  },
}));
vi.mock('./storage', () => ({
  storage: {
    read: async (key: string) => phone.kept.get(key) ?? null,
    write: async (key: string, text: string) => void phone.kept.set(key, text),
  },
}));
vi.mock('./images', () => ({ getResizedRotatedImage: async (uri: string) => ({ uri }) }));
vi.mock('./ask', () => ({}));
vi.mock('./links', () => ({}));

const endApp = () => (phone.waiting = { assets: [{ uri: 'flue.jpg', width: 4, height: 3 }] });
const find = async (taker: string) => (await findLostPhotos(500, taker)).map(({ uri }) => uri);

beforeEach(() => phone.kept.clear());

test('a photo that comes after a restart goes to the field for which it was taken', async () => {
  await takePhoto(500, { taker: 'boiler/photos' });
  endApp();
  expect(await find('cooker/photos')).toEqual([]);
  expect(await find('boiler/photos')).toEqual(['flue.jpg']);
  expect(await find('boiler/photos')).toEqual([]);
});

test('what nobody has come back for goes to no other field', async () => {
  await takePhoto(500, { taker: 'boiler/photos' });
  endApp();
  await choosePhotos(500, { taker: 'cooker/photos' });
  expect(await find('cooker/photos')).toEqual([]);

  // A company's logo, say.
  await choosePhotos(500);
  endApp();
  expect(await find('cooker/photos')).toEqual([]);
});
