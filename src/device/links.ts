import { Linking } from 'react-native';
import { errorReporter } from './errorReporter';
import { LinkingError } from './errors';
import { mailAddress, phoneAddress, smsAddress } from './linkAddresses';

// Each resolves to whether the other app opened. A failure is reported; the engineer sees nothing.

export const openPhone = (number: string) => open(phoneAddress(number), 'Failed to open phone app');

export const openSms = (number: string) => open(smsAddress(number), 'Failed to open sms app');

export const MAIL_FAILURE = 'Failed to open mail app';
export const openMail = (to: string, subject?: string) =>
  open(mailAddress(to, subject), MAIL_FAILURE);

export const openWeb = (address: string) => open(address, 'Failed to open web address');

/** The app's own page in the phone's settings, with its permissions. */
export const openSettings = () =>
  attempt(() => Linking.openSettings(), 'Failed to open the settings');

export const open = (address: string, failure: string) =>
  attempt(() => Linking.openURL(address), failure);

let isOpening = false;
/** A browser takes the way to the phone or the mail for a farewell to the page. */
export const isOpeningApp = () => isOpening;

export async function attempt(openApp: () => Promise<unknown>, failure: string) {
  isOpening = true;
  setTimeout(() => (isOpening = false), 1000);
  try {
    await openApp();
    return true;
  } catch {
    // The cause quotes the address: somebody's number, or where they live.
    errorReporter.captureException(new LinkingError(failure));
    return false;
  }
}
