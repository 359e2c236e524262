// Addresses that open the phone's other apps. What people typed goes in encoded.

/** Some phones stop dialling at a blank or a bracket. */
const dialled = (number: string) =>
  encodeURIComponent(number.replace(/[\s()]/g, '')).replaceAll('%2B', '+');

export const phoneAddress = (number: string) => `tel:${dialled(number)}`;
export const smsAddress = (number: string) => `sms:${dialled(number)}`;

export const mailAddress = (to: string, subject?: string) =>
  `mailto:${encodeURIComponent(to).replaceAll('%40', '@')}` +
  (subject ? `?subject=${encodeURIComponent(subject)}` : '');

/** Google's maps, unless another app's start is given. */
export const mapsAddress = (place: string, start = 'https://www.google.com/maps?q=') =>
  start + encodeURIComponent(place);
