import { Linking } from 'react-native';
import { errorReporter } from './errorReporter';
import { LinkingError } from './errors';
import { mailAddress, phoneAddress, smsAddress } from './linkAddresses';
import { openAddress } from './openAddress';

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
  attempt(() => openAddress(address), failure);

export async function attempt(openApp: () => Promise<unknown>, failure: string) {
  try {
    await openApp();
    return true;
  } catch {
    // The cause quotes the address: somebody's number, or where they live.
    errorReporter.captureException(new LinkingError(failure));
    return false;
  }
}
