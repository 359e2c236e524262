import type { ApolloClient } from '@apollo/client';
import type { ImageFile } from '@/device/images';
import { uploadImage } from './uploadImage';

/** What has been sent or is on its way, whoever asked for it. */
const uploads = new WeakMap<ImageFile, Promise<string>>();

/** Stores a photo, once. After a failure it can be sent again. */
export function sendPhoto(
  client: Pick<ApolloClient, 'mutate'>,
  picture: ImageFile,
  jobSheetId?: string,
) {
  const upload = uploads.get(picture) ?? uploadImage(client, 'photo', picture, jobSheetId);
  uploads.set(picture, upload);
  upload.catch(() => uploads.delete(picture));
  return upload;
}

/** A report's values with the addresses of those photos that so far were only on this phone. */
export async function withSentPhotos<Value>(
  value: Value,
  send: (picture: ImageFile) => Promise<string>,
): Promise<Value> {
  if (Array.isArray(value))
    return (await Promise.all(value.map((each) => withSentPhotos(each, send)))) as Value;
  if (!value || typeof value !== 'object') return value;

  const { picture, ...values } = value as { picture?: ImageFile } & Record<string, unknown>;
  if (picture) return { ...values, url: await send(picture) } as Value;
  const entries = Object.entries(values).map(
    async ([name, each]) => [name, await withSentPhotos(each, send)] as const,
  );
  return Object.fromEntries(await Promise.all(entries)) as Value;
}
