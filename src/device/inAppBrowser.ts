import {
  getCustomTabsSupportingBrowsersAsync,
  openAuthSessionAsync,
  openBrowserAsync,
} from 'expo-web-browser';
import { Platform } from 'react-native';

/** Web pages that open over the app, with a way back. */
export const inAppBrowser = {
  async isAvailable() {
    if (Platform.OS !== 'android') return true;
    const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  open: (address: string) => openBrowserAsync(address),
  /** Ends when the pages lead to the return link, or when the engineer closes them. */
  openSession: (address: string, returnLink: string) => openAuthSessionAsync(address, returnLink),
};
