import Smartlook, { Properties } from 'react-native-smartlook-analytics';

const { analytics, preferences, state, user } = Smartlook.instance;
let isReady = false;

/** Films the app for the maker's own eyes. Without a key it does nothing. */
export const recorder = {
  /** Recording itself waits for `record`. */
  async start(projectKey: string) {
    isReady = true;
    await preferences.setProjectKey(projectKey);
    // Screens are reported by name; the recorder would only know native ones.
    await preferences.eventTrackingNavigationDisableAll();
  },
  async record() {
    if (isReady) await Smartlook.instance.start();
  },
  async stop() {
    if (isReady) await Smartlook.instance.stop();
  },
  isRecording: async () => isReady && (await state.isRecording()),
  async identify(userId: string, traits: Record<string, string> = {}) {
    await user.setIdentifier(userId);
    for (const [name, value] of Object.entries(traits)) await user.setUserProperty(name, value);
  },
  enterScreen: (name: string) => analytics.trackNavigationEnter(name),
  logEvent: (name: string, details: Record<string, string> = {}) =>
    analytics.trackEvent(name, toProperties(details)),
};

function toProperties(details: Record<string, string>) {
  const properties = new Properties();
  for (const [name, value] of Object.entries(details)) properties.putString(name, value);
  return properties;
}
