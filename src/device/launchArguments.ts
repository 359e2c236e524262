import { LaunchArguments } from 'react-native-launch-arguments';

/** What the app was launched with: end-to-end runs pass `e2e`. */
export const getLaunchArguments = (): Record<string, unknown> => LaunchArguments.value();

export const isE2E = () => Boolean(getLaunchArguments().e2e);
