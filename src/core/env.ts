type Environment = {
  ENVIRONMENT: 'production' | 'local';
  ZERVIO_GATEWAY_URI: string;
  /** Where login links lead: the app opens them. */
  LOGIN_URI: string;

  /** The error reporter's project. */
  SENTRY_DSN?: string;
  /** Stands between the app and the project's own server. */
  SENTRY_TUNNEL?: string;
  SENTRY_ENABLED: boolean;

  SEGMENT_WRITE_KEY?: string;
  SEGMENT_URI: string;
  SEGMENT_ENABLED: boolean;

  CONFIGCAT_SDK_KEY?: string;
  /** Without it the service's own servers answer. */
  CONFIGCAT_URI?: string;
  /** Where people switch the flags. */
  CONFIGCAT_DASHBOARD_URL: string;

  SMARTLOOK_SDK_KEY?: string;
  SMARTLOOK_ENABLED: boolean;

  INTERCOM_APP_ID?: string;
  INTERCOM_ANDROID_API_KEY?: string;
  INTERCOM_IOS_API_KEY?: string;

  POSTCODER_API_KEY?: string;
  POSTCODER_URI: string;

  /** Lists the releases that the developer tools can switch to. */
  APPCENTER_URI?: string;
  READONLY_APPCENTER_API_TOKEN?: string;
  APPCENTER_APP_ID: string;

  BWC_ACTION_EMAIL: string;
  /** Where the partner authorises costs that the app can't. */
  COSTS_AUTHORISATION_PHONE: string;
  /** The partner's own pages for its engineers. */
  NETWORK_PORTAL_URL: string;
  /** An outside site that sells parts for repairs. */
  PARTS_FINDER_URL: string;
  /** The product whose customers can be imported: Gas Engineer Software. */
  GES_URL: string;
  ZERVIO_SUPPORT_EMAIL: string;
  APP_STORE_URL: string;
  GOOGLE_PLAY_URL: string;
  DEMO_BOOKING_URL: string;
};

// The bundler puts a setting's value only where its whole name is written out.
const production: Environment = {
  ENVIRONMENT: 'production',
  ZERVIO_GATEWAY_URI: process.env.EXPO_PUBLIC_GATEWAY_URI ?? '',
  LOGIN_URI: process.env.EXPO_PUBLIC_LOGIN_URI ?? '',
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
  SENTRY_ENABLED: process.env.EXPO_PUBLIC_SENTRY_ENABLED !== 'false',
  SEGMENT_WRITE_KEY: process.env.EXPO_PUBLIC_SEGMENT_WRITE_KEY,
  SEGMENT_URI: 'https://events.eu1.segmentapis.com/v1/batch',
  SEGMENT_ENABLED: process.env.EXPO_PUBLIC_SEGMENT_ENABLED !== 'false',
  CONFIGCAT_SDK_KEY: process.env.EXPO_PUBLIC_CONFIGCAT_SDK_KEY,
  CONFIGCAT_DASHBOARD_URL:
    process.env.EXPO_PUBLIC_CONFIGCAT_DASHBOARD_URL ?? 'https://app.configcat.com',
  SMARTLOOK_SDK_KEY: process.env.EXPO_PUBLIC_SMARTLOOK_SDK_KEY,
  SMARTLOOK_ENABLED: process.env.EXPO_PUBLIC_SMARTLOOK_ENABLED !== 'false',
  INTERCOM_APP_ID: process.env.EXPO_PUBLIC_INTERCOM_APP_ID,
  INTERCOM_ANDROID_API_KEY: process.env.EXPO_PUBLIC_INTERCOM_ANDROID_API_KEY,
  INTERCOM_IOS_API_KEY: process.env.EXPO_PUBLIC_INTERCOM_IOS_API_KEY,
  POSTCODER_API_KEY: process.env.EXPO_PUBLIC_POSTCODER_API_KEY,
  POSTCODER_URI: 'https://ws.postcoder.com',
  APPCENTER_URI: process.env.EXPO_PUBLIC_APPCENTER_URI,
  READONLY_APPCENTER_API_TOKEN: process.env.EXPO_PUBLIC_APPCENTER_API_TOKEN,
  APPCENTER_APP_ID: `ZervioApp-${process.env.EXPO_OS === 'ios' ? 'ios' : 'android'}-production`,
  BWC_ACTION_EMAIL:
    process.env.EXPO_PUBLIC_BWC_ACTION_EMAIL ?? 'network-actions@brightwell.example',
  COSTS_AUTHORISATION_PHONE: process.env.EXPO_PUBLIC_COSTS_AUTHORISATION_PHONE ?? '0113 496 0200',
  NETWORK_PORTAL_URL:
    process.env.EXPO_PUBLIC_NETWORK_PORTAL_URL ?? 'https://network.brightwell.example',
  PARTS_FINDER_URL: process.env.EXPO_PUBLIC_PARTS_FINDER_URL ?? 'https://parts.example',
  GES_URL: process.env.EXPO_PUBLIC_GES_URL ?? 'https://ges.example',
  ZERVIO_SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@zervio.example',
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL ?? '',
  GOOGLE_PLAY_URL: process.env.EXPO_PUBLIC_GOOGLE_PLAY_URL ?? '',
  DEMO_BOOKING_URL: process.env.EXPO_PUBLIC_DEMO_BOOKING_URL ?? 'https://zervio.example/demo',
};

/** Empty where the gateway serves the app itself. */
const gateway = process.env.EXPO_PUBLIC_GATEWAY ?? 'http://localhost:4000';

/** In development and tests one local gateway plays the outside services too, and takes any key. */
const local: Environment = {
  ...production,
  ENVIRONMENT: 'local',
  ZERVIO_GATEWAY_URI: `${gateway}/graphql`,
  LOGIN_URI: 'http://localhost:8081',
  SENTRY_DSN: 'http://local@localhost/1',
  SENTRY_TUNNEL: `${gateway}/api/1/envelope/`,
  SEGMENT_WRITE_KEY: 'local',
  SEGMENT_URI: `${gateway}/v1/batch`,
  CONFIGCAT_SDK_KEY: 'configcat-proxy/local',
  CONFIGCAT_URI: `${gateway}/`,
  CONFIGCAT_DASHBOARD_URL: `${gateway}/gateway`,
  APPCENTER_URI: gateway,
  POSTCODER_API_KEY: 'local',
  POSTCODER_URI: gateway,
  GES_URL: `${gateway}/ges`,
};

/** The settings of this build. */
export const env = process.env.EXPO_PUBLIC_ENVIRONMENT === 'production' ? production : local;
