import { useRef, useState } from 'react';
import { useDataClient } from '@/core/data/client';
import { useEffectOnce } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { errorReporter } from '@/device/errorReporter';
import type { ImageFile } from '@/device/images';
import { findLostPhotos, type takePhoto } from '@/device/photos';
import type { Form } from '../fields/form';
import { useField } from '../fields/useForm';
import { getRowKey, useRows } from '../fields/useRows';
import { sendPicture } from './uploadImage';

/** A photo of a job sheet: stored, or still only on this phone. */
type Photo = { url?: string; description?: string | null; picture?: ImageFile };

export const MAX_DESCRIPTION_LENGTH = 100;

/** What keeps a photo from being saved. */
const findPhotoProblems = ({ url, description }: Photo) => ({
  url: url ? undefined : 'A photo hasn’t been sent yet',
  description:
    (description ?? '').length > MAX_DESCRIPTION_LENGTH
      ? `Description must be ${MAX_DESCRIPTION_LENGTH} characters or less`
      : undefined,
});

/**
 * A form's list of photos. Each is in its row as soon as it is taken, and stays there when it can't be
 * sent: then it can be sent again. Those on one page belong to no job sheet, are smaller, and may go out
 * with their section.
 */
export function usePhotos(form: Form, name: string, jobSheetId = '') {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const fail = (error: unknown) => tellFailure(error, 'Failed to upload photo');
  const longestSide = jobSheetId ? 1000 : 500;
  const taker = form.toPlace(name);
  const checkRow = jobSheetId ? findPhotoProblems : undefined;
  const { rows, add, change, amend, remove } = useRows<Photo>(form, name, checkRow);
  /** Pictures that are still being made smaller: to save now would lose them. */
  const awaited = useRef(0);
  useField(form, name, {
    check: () => (awaited.current > 0 ? 'A photo is still being added' : undefined),
  });
  const [sending, setSending] = useState<readonly string[]>([]);
  /** What has been sent from here needn't be loaded again. */
  const [sent, setSent] = useState<Record<string, string>>({});

  const getPhotos = () => (form.getValue(name) ?? []) as readonly Photo[];

  async function send(key: string, picture: ImageFile) {
    setSending((keys) => [...keys, key]);
    try {
      const url = await sendPicture(client, 'photo', picture, jobSheetId);
      setSent((pictures) => ({ ...pictures, [key]: picture.uri }));
      amend(key, { url, picture: undefined });
      const stored = getPhotos().filter((photo) => photo.url).length;
      trackEvent('Photos Uploaded', { upload_count: 1, total_count: stored });
    } catch (error) {
      // Nobody waits for one that was deleted, or for a form that was left.
      if (getPhotos().some((photo) => getRowKey(photo) === key)) fail(error);
    }
    setSending((keys) => keys.filter((each) => each !== key));
  }

  function addPicture(picture: ImageFile) {
    const photo: Photo = { picture, description: '' };
    add(photo);
    void send(getRowKey(photo), picture);
  }

  async function waitFor<Pictures>(picking: Promise<Pictures>) {
    awaited.current += 1;
    try {
      return await picking;
    } finally {
      awaited.current -= 1;
      // Nothing has changed but whether the form can be saved.
      form.change({});
    }
  }

  const [pick, isPicking] = useAsyncAction(
    (open: typeof takePhoto) => waitFor(open(longestSide, { taker })),
    { onComplete: (photos) => photos.forEach(addPicture), onError: fail },
  );

  // The phone may have ended the app behind its camera, or while a photo was on its way.
  useEffectOnce(() => {
    for (const photo of rows) if (photo.picture) void send(getRowKey(photo), photo.picture);
    void findLostPhotos(longestSide, taker).then(
      (photos) => photos.forEach(addPicture),
      errorReporter.captureException,
    );
  });

  const photos = rows.map((photo) => {
    const key = getRowKey(photo);
    const { url, picture, description } = photo;
    return {
      key,
      uri: picture?.uri ?? sent[key] ?? url ?? '',
      description: description ?? '',
      isSending: sending.includes(key),
      sendAgain: picture && !sending.includes(key) ? () => void send(key, picture) : undefined,
      describe: (text: string) => change(key, { description: text }),
      remove: () => remove(key),
    };
  });
  return { photos, pick, isPicking, taker, waitFor, addPicture };
}
