// Addresses that open the phone's other apps. What people typed goes in encoded.

/** Some phones stop dialling at a blank or a bracket. */
const dialled = (number: string) =>
  encodeURIComponent(number.replace(/[\s()]/g, '')).replaceAll('%2B', '+');

export const phoneAddress = (number: string) => `tel:${dialled(number)}`;
export const smsAddress = (number: string) => `sms:${dialled(number)}`;

export const mailAddress = (to: string, subject?: string) =>
  `mailto:${encodeURIComponent(to).replaceAll('%40', '@')}` +
  (subject ? `?subject=${encodeURIComponent(subject)}` : '');

export const mapsAddress = (start: string, place: string) => `${start}${encodeURIComponent(place)}`;
