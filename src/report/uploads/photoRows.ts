import type { ImageFile } from '@/device/images';

/** A photo of a job sheet: stored, or still only on this phone. */
export type Photo = { url?: string; description?: string | null; picture?: ImageFile };

export const MAX_DESCRIPTION_LENGTH = 100;

/** What keeps a photo from being saved. */
export const findPhotoProblems = ({ url, description }: Photo) => ({
  url: url ? undefined : 'A photo hasn’t been sent yet',
  description:
    (description ?? '').length > MAX_DESCRIPTION_LENGTH
      ? `Description must be ${MAX_DESCRIPTION_LENGTH} characters or less`
      : undefined,
});
