import { storage } from '@/device/storage';

const KEY = 'firstStepsPassedBy';

/** Who had no first steps left when the phone last heard: the app opens for them without asking first. */
export const passedSteps = {
  /** Holds for one start of the app. The next one asks the gateway, unless `keep` was called since. */
  async spend() {
    const userId = await storage.read(KEY);
    await storage.remove(KEY);
    return userId;
  },
  keep: (userId: string) => storage.write(KEY, userId),
  forget: () => storage.remove(KEY),
};
