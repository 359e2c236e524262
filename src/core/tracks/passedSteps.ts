import { storage } from '@/device/storage';

const KEY = 'firstStepsPassedBy';

/** Who had no first steps left when the phone last heard: the app opens for them without asking again. */
export const passedSteps = {
  by: () => storage.read(KEY).catch(() => null),
  keep: (userId: string) => storage.write(KEY, userId),
  forget: () => storage.remove(KEY),
};
