import {
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
} from 'expo-image-picker';
import { ask } from './ask';
import { getResizedRotatedImage, type ImageFile } from './images';
import { openSettings } from './links';
import { storage } from './storage';

// Each resolves to the pictures, upright and with no side longer than asked: none when the engineer
// thinks better of it. A failure rejects.

type Options = {
  /** Names the field that gets them, also after a restart. */
  taker?: string;
  several?: boolean;
};

/** Opens the camera. Without permission it says so, and leads to the phone's settings. */
export async function takePhoto(
  longestSide: number,
  { taker }: Options = {},
): Promise<ImageFile[]> {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) {
    const answer = await ask(
      'Zervio can’t use the camera',
      'Allow it in your phone’s settings to take photos.',
      [{ text: 'Not now', style: 'cancel' }, { text: 'Open settings' }],
    );
    if (answer === 1) await openSettings();
    return [];
  }
  await rememberTaker(taker);
  return prepare(await launchCameraAsync(), longestSide);
}

/** Opens the photo library, which needs no permission: the app only sees what is chosen. */
export async function choosePhotos(
  longestSide: number,
  { taker, several = false }: Options = {},
): Promise<ImageFile[]> {
  await rememberTaker(taker);
  const chosen = await launchImageLibraryAsync({
    allowsMultipleSelection: several,
    orderedSelection: several,
  });
  return prepare(chosen, longestSide);
}

const TAKER = 'photos/taker';

async function rememberTaker(taker = '') {
  // Takes away a photo that its own field never came back for: it would end up here.
  await getPendingResultAsync();
  await storage.write(TAKER, taker);
}

/** Android may end the app behind its own camera. The photo waits for whom it was taken. */
export async function findLostPhotos(longestSide: number, taker: string): Promise<ImageFile[]> {
  if ((await storage.read(TAKER)) !== taker) return [];
  const waiting = await getPendingResultAsync();
  if (!waiting) return [];
  if ('code' in waiting) throw new Error(waiting.message);
  return prepare(waiting, longestSide);
}

type Picked = { assets: ImagePickerAsset[] | null };

/** One after the other: a phone has no room for ten open pictures. */
async function prepare({ assets }: Picked, longestSide: number) {
  const photos: ImageFile[] = [];
  for (const { uri, width, height, mimeType = '' } of assets ?? []) {
    const isTooLarge = Math.max(width, height) > longestSide;
    const size = width > height ? { width: longestSide } : { height: longestSide };
    // A logo may have a transparent ground, which would turn black.
    const isPNG = /png|webp|gif/.test(mimeType);
    photos.push(await getResizedRotatedImage(uri, { ...(isTooLarge && size), isPNG }));
  }
  return photos;
}
