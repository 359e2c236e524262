import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { keptPictures } from './keptPictures';

/** A picture in a file of its own on this phone, ready to be sent. */
export type ImageFile = { uri: string; type: string; name: string };

type Change = {
  /** With one of them the other follows. */
  width?: number;
  height?: number;
  /** Clockwise, in degrees. */
  rotation?: number;
  isPNG?: boolean;
};

/** A new picture made from a file's or a data address. It stands upright, whatever way the phone was held. */
export async function getResizedRotatedImage(
  uri: string,
  { width, height, rotation, isPNG = false }: Change,
): Promise<ImageFile> {
  const context = ImageManipulator.manipulate(uri);
  if (rotation) context.rotate(rotation);
  if (width || height) context.resize({ width, height });
  const image = await context.renderAsync();

  const type = isPNG ? 'image/png' : 'image/jpeg';
  const saved = await image.saveAsync({
    format: isPNG ? SaveFormat.PNG : SaveFormat.JPEG,
    compress: isPNG ? 1 : 0.8,
    base64: process.env.EXPO_OS === 'web',
  });
  return {
    // A browser's files end with the page; a picture in its address can be kept like any text.
    uri: saved.base64 ? `data:${type};base64,${saved.base64}` : await keptPictures.keep(saved.uri),
    type,
    name: isPNG ? 'image.png' : 'image.jpg',
  };
}
