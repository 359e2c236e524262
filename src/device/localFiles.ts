import { File } from 'expo-file-system';
import type { ImageFile } from './images';

/** Files on this phone, by their addresses. */
export const localFiles = {
  /** What a form sends. The address alone, as forms once took it, is refused today. */
  toFormPart: async ({ uri }: ImageFile): Promise<Blob> => new File(uri),
  readBytes: (uri: string): Promise<Uint8Array> => new File(uri).bytes(),
};
