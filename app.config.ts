import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'zervio',
  slug: 'zervio',
  scheme: 'zervio',
  version: '1.5.13',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  ios: { bundleIdentifier: 'com.zervio.app', supportsTablet: false },
  android: {
    package: 'com.zervio.app',
    adaptiveIcon: {
      foregroundImage: './assets/app/mark.png',
      monochromeImage: './assets/app/mark.png',
      backgroundColor: '#1E67FC',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/app/splash.png', imageWidth: 128, backgroundColor: '#E8EDF9' },
    ],
    'expo-mail-composer',
    '@sentry/react-native/expo',
    ['@intercom/intercom-react-native', { useManualInit: true }],
  ],
};

export default config;
