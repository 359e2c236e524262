import { useRef } from 'react';
import { useDataClient } from '@/core/data/useDataClient';
import { useTellFailure } from '@/core/writes/useTellFailure';
import type { ImageFile } from '@/device/images';
import { uploadImage, type UploadKind } from '@/report/uploads/uploadImage';

/** Uploads a picture and gives its address, or nothing after a failure. What has arrived isn't sent twice. */
export function useStorePicture(kind: UploadKind, failure: string) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const stored = useRef<{ picture: ImageFile; address: string }>(undefined);

  return async function store(picture: ImageFile) {
    try {
      if (stored.current?.picture !== picture)
        stored.current = { picture, address: await uploadImage(client, kind, picture) };
      return stored.current.address;
    } catch (error) {
      tellFailure(error, failure);
      return undefined;
    }
  };
}
