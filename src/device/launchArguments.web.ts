/** The browser has no launch arguments: the address that it loaded stands in, wherever the app has led since. */
const loaded = performance.getEntriesByType('navigation')[0]?.name ?? '';
const atStart = Object.fromEntries(new URLSearchParams(loaded.split('?')[1]));

export const getLaunchArguments: typeof import('./launchArguments').getLaunchArguments = () =>
  atStart;

export const isE2E = () => Boolean(getLaunchArguments().e2e);
