/** Releases of the app that the update service knows, for the list in the developer tools. */
const RELEASES: [name: string, targets?: string][] = [
  ['Production', '>=1.5.0'],
  ['Staging', '>=1.5.0'],
  ['PR-482', '>=1.4.0'],
  ['PR-517', '>=9.0.0'],
  ['PR-520'],
  ['Old', '1.5.0'],
];

export const deployments = RELEASES.map(([name, targets]) => ({
  name,
  key: `key-${name.toLowerCase()}`,
  latest_release: targets ? { target_binary_range: targets } : null,
}));
