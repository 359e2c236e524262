import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'zervio',
  slug: 'zervio',
  scheme: 'zervio',
  version: '1.5.13',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.zervio.app', supportsTablet: false },
  android: { package: 'com.zervio.app' },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
