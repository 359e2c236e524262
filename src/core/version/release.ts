/** Which build this is: the app's identifier, "@", its version, "+" and the commit. */
export const release = {
  release: process.env.EXPO_PUBLIC_RELEASE ?? 'com.zervio.app@local',
  dist: process.env.EXPO_PUBLIC_DIST,
};

export function readRelease(text: string) {
  const [, version, hash] = /@([^+]*)(?:\+(.*))?$/.exec(text) ?? [];
  return { version, hash };
}

export const thisBuild = readRelease(release.release);
