import type { AttachmentsPdfInput } from '@/api/types';
import { mayGoOn } from '../unsaved';

/** Customers get the files with all that was saved. */
export const maySend = (owner: string, files: AttachmentsPdfInput[]) =>
  mayGoOn(
    owner,
    files.map(({ type, attachmentId }) => ({ name: type, id: attachmentId })),
    'Send',
  );
