import type { AddressInput } from '@/api/types';
import type { AddressBookContact } from '@/device/addressBook';
import { getContactFullName, getPhoneNumbersArray, type SourceContact } from './candidates';

export function transformNativeContact(contact: AddressBookContact): SourceContact {
  const { phoneNumbers } = contact;
  const labelled = (wanted: string) => phoneNumbers.find(({ label }) => label === wanted)?.number;
  const fallback = phoneNumbers.find(({ number }) => number)?.number;
  return {
    fullName: getContactFullName(contact.givenName, contact.familyName),
    companyName: contact.company,
    emailAddress: contact.emailAddresses[0] ?? '',
    phoneNumbers: getPhoneNumbersArray(labelled('mobile'), labelled('home'), fallback),
    addresses: contact.addresses.map(toAddress),
    notes: contact.note,
    firstNumber: phoneNumbers[0]?.number,
  };
}

function toAddress({ street, city, region, postcode }: AddressBookContact['addresses'][number]) {
  const [line1, secondLine] = street.split(/\r?\n/);
  const line2 = [secondLine, region].filter(Boolean).join(', ');
  return { line1, line2, town: city, postcode } satisfies AddressInput;
}
