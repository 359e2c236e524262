import { parsePhoneNumberFromString, type MetadataJson } from 'libphonenumber-js/core';
import type { Contact, PhoneNumber } from '@/api/types';
// The library's own metadata.mobile.json, cut down to the British Isles: 2 kB instead of 90.
import metadata from './phoneMetadata.json';

export type PhoneEntry = Pick<PhoneNumber, 'id' | 'phoneNumber' | 'label'>;

/** Who can be reached how: a job's contact or a customer's. */
export type Reachable = {
  phoneNumberList: PhoneEntry[];
  emailAddress?: Contact['emailAddress'];
};

/** Customers write their numbers as at home: without a country they are British. */
function isMobileNumber(phoneNumber: string) {
  const parsed = parsePhoneNumberFromString(phoneNumber, 'GB', metadata as unknown as MetadataJson);
  return parsed?.getType() === 'MOBILE';
}

export const getPhoneNumbers = (contact?: Reachable): PhoneEntry[] =>
  contact?.phoneNumberList ?? [];

const getMobileNumbers = (contact?: Reachable) =>
  getPhoneNumbers(contact).filter(({ phoneNumber }) => isMobileNumber(phoneNumber));

export const canCall = (contact?: Reachable) => getPhoneNumbers(contact).length > 0;
export const canSMS = (contact?: Reachable) => getMobileNumbers(contact).length > 0;

/** Whether the customer can be told of a booking by text or e-mail. */
export const hasContactDetails = (contact?: Reachable) =>
  canSMS(contact) || Boolean(contact?.emailAddress);
