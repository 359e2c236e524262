import type {
  AddressInput,
  Contact,
  CreateCustomerInput,
  CustomerQueryFragment,
  PhoneNumberInput,
} from '@/api/types';
import { hashFunctionCyrb53 } from '@/core/hash';
import { sortByLastName, withLetterHeadings, type ListedContact } from '@/customers/listedContacts';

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

/** Equal for one person, however their number is written: the gateway keeps 0113 496 0142 as +441134960142. */
const getContactHashFromProperties = (
  fullName?: string | null,
  emailAddress?: string | null,
  phoneNumber?: string | null,
) =>
  hashFunctionCyrb53([fullName, emailAddress, phoneNumber?.replace(/\D/g, '').slice(-5)].join(''));

type Saved = Pick<Contact, 'fullName' | 'emailAddress'> & {
  phoneNumberList: { phoneNumber: string }[];
};

export const hashSaved = ({ fullName, emailAddress, phoneNumberList }: Saved) =>
  getContactHashFromProperties(fullName, emailAddress, phoneNumberList[0]?.phoneNumber);

type Sent = Pick<CreateCustomerInput, 'fullName' | 'emailAddress' | 'phoneNumbers'>;

/** By the number that is going to be saved first. */
export const hashSent = ({ fullName, emailAddress, phoneNumbers }: Sent) =>
  getContactHashFromProperties(fullName, emailAddress, phoneNumbers?.[0]?.phoneNumber);
