import { storage } from '@/device/storage';

const START = 'keptForm/';
const toKey = (userId: string, form: string) => `${START}${userId}/${form}`;

/**
 * What was typed into forms that were open when the app left the front: the phone may end it there.
 * Each user has their own; a sign-out removes all.
 */
export const keptForms = {
  async read(userId: string, form: string): Promise<unknown> {
    const kept = await storage.read(toKey(userId, form));
    return kept ? JSON.parse(kept) : undefined;
  },
  write: (userId: string, form: string, values: unknown) =>
    storage.write(toKey(userId, form), JSON.stringify(values)),
  remove: (userId: string, form: string) => storage.remove(toKey(userId, form)),
  removeAll: () => storage.removeAll(START),
};
