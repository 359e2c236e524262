import { Linking } from 'react-native';
import { errorReporter } from './errorReporter';
import { LinkingError } from './errors';
import { mailAddress, phoneAddress, smsAddress } from './linkAddresses';

// Each resolves to whether the other app opened. A failure is reported; the engineer sees nothing.

export const openPhone = (number: string) => open(phoneAddress(number), 'Failed to open phone app');

export const openSms = (number: string) => open(smsAddress(number), 'Failed to open sms app');

export const openMail = (to: string, subject?: string) =>
  open(mailAddress(to, subject), 'Failed to open mail app');

export const openWeb = (address: string) => open(address, 'Failed to open web address');

export async function open(address: string, failure: string) {
  try {
    await Linking.openURL(address);
    return true;
  } catch (error) {
    errorReporter.captureException(LinkingError.from(error, failure));
    return false;
  }
}
