import { getDocumentAsync } from 'expo-document-picker';
import { decodeText } from './decodeText';
import { localFiles } from './localFiles';

/** Lets the engineer choose a file of the given media types; nothing, if they think better of it. */
export async function pickDocument(types: string[]) {
  const { assets } = await getDocumentAsync({ type: types, base64: false });
  if (!assets?.[0]) return undefined;
  const { name, uri } = assets[0];
  return { name, readText: async () => decodeText(await localFiles.readBytes(uri)) };
}
