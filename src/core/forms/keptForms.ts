import { storage } from '@/device/storage';

const START = 'keptForm/';
const toKey = (userId: string, form: string) => `${START}${userId}/${form}`;

/** Forms that are being saved while another of their name may be begun. */
export const formsBeingSaved = new Set<string>();

/** Where that other one is kept. */
export const toNext = (form: string) => `${form}+`;

/**
 * What was typed into forms that were open when the app left the front: the phone may end it there.
 * Each user has their own; a sign-out removes all.
 */
export const keptForms = {
  async read(userId: string, form: string): Promise<unknown> {
    const kept = (await storage.read(toKey(userId, form))) ?? (await takeNext(userId, form));
    return kept ? JSON.parse(kept) : undefined;
  },
  write: (userId: string, form: string, values: unknown) =>
    storage.write(toKey(userId, form), JSON.stringify(values)),
  remove: (userId: string, form: string) => storage.remove(toKey(userId, form)),
  removeAll: () => storage.removeAll(START),
};

/** Once the form before it is gone, the next takes its place, with the section that was open in it. */
async function takeNext(userId: string, form: string) {
  const next = toNext(form);
  const kept = formsBeingSaved.has(next) ? null : await storage.read(toKey(userId, next));
  if (!kept) return null;
  for (const part of ['/section', '']) {
    const text = await storage.read(toKey(userId, next + part));
    if (text) await storage.write(toKey(userId, form + part), text);
    await storage.remove(toKey(userId, next + part));
  }
  return kept;
}
