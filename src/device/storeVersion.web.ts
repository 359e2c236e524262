/** A browser always has the latest version. */
export const checkStoreVersion: typeof import('./storeVersion').checkStoreVersion = async () =>
  undefined;
