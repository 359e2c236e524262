/** The browser has no launch arguments: the address that the app was opened with stands in. */
const atStart = Object.fromEntries(new URLSearchParams(globalThis.location?.search));

export const getLaunchArguments: typeof import('./launchArguments').getLaunchArguments = () =>
  atStart;

export const isE2E = () => Boolean(getLaunchArguments().e2e);
