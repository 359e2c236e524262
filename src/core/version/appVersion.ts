import satisfies from 'semver/functions/satisfies';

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

type Range = { minAppVersion?: string | null; maxAppVersion?: string | null };

/** For what only some versions of the app can show. A development build can show everything. */
export function isVersionCompatible(
  version: string | undefined,
  { minAppVersion, maxAppVersion }: Range,
) {
  if (version === 'local') return true;
  const isInside = (range: string) => satisfies(version ?? '0.0.0', range);
  return (
    (!minAppVersion || isInside(`>=${minAppVersion}`)) &&
    (!maxAppVersion || isInside(`<=${maxAppVersion}`))
  );
}

const installed = {
  appVersion: thisBuild.version,
  releaseHash: thisBuild.hash,
  isAppVersionCompatible: (range: Range) => isVersionCompatible(thisBuild.version, range),
};

export const useAppVersion = () => installed;
