import { Platform } from 'react-native';
import { analytics } from '@/device/analytics';
import { appState } from '@/device/appState';
import { errorReporter } from '@/device/errorReporter';
import { messenger } from '@/device/messenger';
import { phone } from '@/device/phone';
import { recorder } from '@/device/recorder';
import { storage } from '@/device/storage';
import { env } from '../env';
import { release, thisBuild } from '../version/appVersion';
import { trackEvent } from './analytics';

const LAST_VERSION_KEY = 'analyticsLastVersion';
const version = phone.appVersion ?? thisBuild.version;

/** Once, before the app is drawn. A service without its key stays silent. */
export function startServices() {
  errorReporter.start({
    dsn: env.SENTRY_ENABLED ? env.SENTRY_DSN : undefined,
    tunnel: env.SENTRY_TUNNEL,
    environment: env.ENVIRONMENT,
    ...release,
  });
  initSmartlook();
  startAnalytics();
  initIntercom();
}

function initSmartlook() {
  const { SMARTLOOK_ENABLED, SMARTLOOK_SDK_KEY } = env;
  if (SMARTLOOK_ENABLED && SMARTLOOK_SDK_KEY) recorder.start(SMARTLOOK_SDK_KEY).catch(() => {});
}

function startAnalytics() {
  const { SEGMENT_ENABLED, SEGMENT_WRITE_KEY, SEGMENT_URI } = env;
  if (!SEGMENT_ENABLED || !SEGMENT_WRITE_KEY) return;
  analytics.start({
    writeKey: SEGMENT_WRITE_KEY,
    address: SEGMENT_URI,
    context: {
      app: { name: 'zervio', version },
      device: { model: phone.model },
      os: { name: Platform.OS, version: String(Platform.Version) },
    },
  });
  trackInstallation().catch(() => {});
  trackEvent('Application Opened', { version, from_background: false });
  trackLeavingAndReturning();
}

async function trackInstallation() {
  const lastVersion = await storage.read(LAST_VERSION_KEY);
  if (!version || lastVersion === version) return;
  await storage.write(LAST_VERSION_KEY, version);
  if (lastVersion) trackEvent('Application Updated', { version, previous_version: lastVersion });
  else trackEvent('Application Installed', { version });
}

function trackLeavingAndReturning() {
  let isAway = false;
  appState.onChange((state) => {
    if (state === 'background') {
      isAway = true;
      trackEvent('Application Backgrounded');
      // The phone may end the app before the next batch is due.
      analytics.flush().catch(() => {});
    } else if (state === 'active' && isAway) {
      isAway = false;
      trackEvent('Application Opened', { version, from_background: true });
    }
  });
}

function initIntercom() {
  const { INTERCOM_ANDROID_API_KEY, INTERCOM_IOS_API_KEY, INTERCOM_APP_ID } = env;
  const apiKey = Platform.OS === 'android' ? INTERCOM_ANDROID_API_KEY : INTERCOM_IOS_API_KEY;
  void messenger.setApiKey(apiKey, INTERCOM_APP_ID);
}
