import type { AddressInput, CustomerQueryFragment, PhoneNumberInput } from '@/api/types';
import { withLetterHeadings, type ListedContact } from '@/customers/listedContacts';
import { sortByLastName } from '@/customers/names';
import { getContactHashFromProperties, hashSaved, hashSent } from './contactHash';

/** Somebody whom a source knows. */
export type SourceContact = {
  fullName: string;
  companyName: string;
  emailAddress: string;
  phoneNumbers: PhoneNumberInput[];
  addresses: AddressInput[];
  notes: string;
  /** What the source has as their first number, if it isn't the first that is going to be saved. */
  firstNumber?: string;
};

/** Somebody who can become a customer. */
export type ImportedContact = SourceContact & ListedContact & { id: string };

/**
 * Whom of a source the engineer can choose, by last name: nobody without a name, nobody twice, and
 * nobody who is a customer.
 */
export function transformImportedContacts(
  people: SourceContact[],
  customers: CustomerQueryFragment[],
): ImportedContact[] {
  const seen = new Set(customers.map(({ contact }) => hashSaved(contact)));

  const isNew = (person: SourceContact) => {
    const { fullName, emailAddress, firstNumber } = person;
    const hashes = [hashSent(person)];
    if (firstNumber) hashes.push(getContactHashFromProperties(fullName, emailAddress, firstNumber));
    const isSeen = hashes.some((hash) => seen.has(hash));
    hashes.forEach((hash) => seen.add(hash));
    return !isSeen;
  };
  return withLetterHeadings(
    people
      .filter(({ fullName }) => fullName.trim())
      .sort((one, other) => sortByLastName(one.fullName, other.fullName))
      .filter(isNew)
      .map((person) => ({ ...person, id: `${hashSent(person)}` })),
  );
}

export const getContactFullName = (first: string, last: string) =>
  [first, last].filter(Boolean).join(' ');

/** The first number has to reach the customer: the mobile, if there is one. */
export function getPhoneNumbersArray(mobile?: string, landline?: string, fallback?: string) {
  const numbers: PhoneNumberInput[] = [];
  if (mobile) numbers.push({ label: 'mobile', phoneNumber: mobile });
  if (landline) numbers.push({ label: 'landline', phoneNumber: landline });
  if (numbers.length === 0 && fallback) numbers.push({ label: 'mobile', phoneNumber: fallback });
  return numbers;
}
