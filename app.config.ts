import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
  type ConfigPlugin,
} from 'expo/config-plugins';

const BLUE = '#1E67FC';

const fontFile = (name: string, family = 'ibm-plex-sans') =>
  `./node_modules/@expo-google-fonts/${family}/${name.split('_')[1]}/${name}.ttf`;
const regular = fontFile('IBMPlexSans_400Regular');
const medium = fontFile('IBMPlexSans_500Medium');
const semiBold = fontFile('IBMPlexSans_600SemiBold');
const bold = fontFile('IBMPlexSans_700Bold');
const display = fontFile('WorkSans_600SemiBold', 'work-sans');

/** Its links open the app; in its /.well-known the host has to name the app as well. */
const loginUri = process.env.EXPO_PUBLIC_LOGIN_URI;
const loginHost = loginUri && new URL(loginUri).host;

/** Sends the source maps of a store build to the error reporter. Without a token that build would fail. */
const sourceMaps = process.env.SENTRY_AUTH_TOKEN ? ['@sentry/react-native/expo'] : [];

/** Code over the air: phones run only what is signed for the certificate. Without server or certificate it is off. */
const {
  EXPO_PUBLIC_UPDATES_URI: updatesUri,
  EXPO_PUBLIC_UPDATES_CHANNEL: channel = 'production',
  EXPO_PUBLIC_UPDATES_CERTIFICATE: certificate,
} = process.env;
const updates: ExpoConfig['updates'] =
  updatesUri && certificate
    ? {
        url: updatesUri,
        requestHeaders: { 'expo-channel-name': channel },
        codeSigningCertificate: certificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

const config: ExpoConfig = {
  name: 'Zervio',
  slug: 'zervio',
  scheme: 'zervio',
  version: '1.5.13',
  orientation: 'portrait',
  icon: './assets/app/icon.png',
  primaryColor: BLUE,
  updates,
  runtimeVersion: { policy: 'appVersion' },
  ios: {
    bundleIdentifier: 'com.zervio.app',
    supportsTablet: false,
    userInterfaceStyle: 'light',
    associatedDomains: loginHost ? [`applinks:${loginHost}`] : undefined,
    // The session recorder asks how much room the phone has left. Its own privacy manifest doesn't get into the app.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
          NSPrivacyAccessedAPITypeReasons: ['E174.1'],
        },
      ],
    },
  },
  android: {
    package: 'com.zervio.app',
    adaptiveIcon: {
      foregroundImage: './assets/app/mark.png',
      monochromeImage: './assets/app/mark.png',
      backgroundColor: BLUE,
    },
    // A session stays on its phone.
    allowBackup: false,
    // Packages ask for them, the app has no use for them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
    ],
    intentFilters: loginHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [{ scheme: 'https', host: loginHost }],
          },
        ]
      : undefined,
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/app/splash.png', imageWidth: 128, backgroundColor: '#E8EDF9' },
    ],
    [
      'expo-font',
      {
        ios: { fonts: [regular, medium, semiBold, bold, display] },
        // By the names that the theme uses.
        android: {
          fonts: [
            {
              fontFamily: 'IBMPlexSans',
              fontDefinitions: [
                { path: regular, weight: 400 },
                { path: medium, weight: 500 },
                { path: semiBold, weight: 600 },
                { path: bold, weight: 700 },
              ],
            },
            {
              fontFamily: 'IBMPlexSans-Medium',
              fontDefinitions: [
                { path: medium, weight: 500 },
                { path: bold, weight: 700 },
              ],
            },
            { fontFamily: 'WorkSans-SemiBold', fontDefinitions: [{ path: display, weight: 600 }] },
          ],
        },
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Zervio adds the photos that you choose to your job sheets and papers.',
        cameraPermission: 'Zervio adds the photos that you take to your job sheets and papers.',
        microphonePermission: 'Zervio records the voice messages that you send to our support.',
      },
    ],
    [
      'expo-contacts',
      { contactsPermission: 'Zervio adds the contacts that you choose to your customers.' },
    ],
    'expo-mail-composer',
    // On Android a new phone would get the session from the old one: `allowBackup` doesn't keep it from that.
    ['expo-secure-store', { faceIDPermission: false }],
    ...sourceMaps,
    ['@intercom/intercom-react-native', { useManualInit: true }],
  ],
};

/** Android's own dialogs, pickers and carets: light and blue as the app, also on a phone in dark mode. */
const withColors: ConfigPlugin = (app) =>
  withAndroidStyles(app, (edited) => {
    const theme = edited.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    theme.item.push({ $: { name: 'colorAccent' }, _: BLUE });
    return edited;
  });

/** Where the session recorder's SDK lies. Its package says so too, but `expo run:android` reads that too late. */
const withRecorder: ConfigPlugin = (app) =>
  withGradleProperties(app, (edited) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      edited.modResults,
      'android.extraMavenRepos',
      JSON.stringify([{ url: 'https://sdk.smartlook.com/android/release' }]),
    );
    return edited;
  });

/** What is said of backups holds, also against a package that says otherwise: else the build would stop. */
const withoutBackup: ConfigPlugin = (app) =>
  withAndroidManifest(app, (edited) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(edited.modResults);
    const own = ['allowBackup', 'fullBackupContent', 'dataExtractionRules'];
    Object.assign($, { 'tools:replace': own.map((name) => `android:${name}`).join() });
    return edited;
  });

export default withColors(withRecorder(withoutBackup(config)));
