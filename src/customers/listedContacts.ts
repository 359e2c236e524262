import type { CustomerQueryFragment } from '@/api/types';
import { getAddressString, type AddressText } from './addresses';

const words = (name?: string | null) => (name ?? '').split(' ').filter(Boolean);

// Spread, so that an emoji in an address book's name isn't cut in half.
const firstLetter = (word = '') => ([...word][0] ?? '').toUpperCase();

const getLastName = (fullName?: string | null) => words(fullName).at(-1) ?? '';

/** The letter under which a list files the name. */
export const getLastNameLetter = (fullName?: string | null) => firstLetter(getLastName(fullName));

/** For sorting. Capitals come before small letters, as the imported lists have always been sorted. */
export function sortByLastName(a: string, b: string) {
  const [first, second] = [getLastName(a), getLastName(b)];
  if (first === second) return 0;
  return first < second ? -1 : 1;
}

/** What a list of customers or of import candidates needs to know of an entry. */
export type ListedContact = {
  fullName: string;
  companyName?: string | null;
  addresses: AddressText[];
  /** The entry opens a new letter heading. */
  showContactTitleLetter: boolean;
};

export type ContactListEntry = ReturnType<typeof createModifiedContactsArray>[number];

function toEntry(customer: CustomerQueryFragment) {
  const { contact, customerAddresses } = customer;
  return {
    id: contact.id,
    customerId: customer.id,
    fullName: contact.fullName,
    companyName: contact.companyName,
    emailAddress: contact.emailAddress ?? '',
    phoneNumberList: contact.phoneNumberList,
    addresses: customerAddresses.map(({ address }) => address),
    customer,
  };
}

/** Puts a heading on the first entry of each last-name letter; the order stays as it is. */
export function withLetterHeadings<Entry extends { fullName: string }>(entries: Entry[]) {
  const seen = new Set<string>();
  return entries.map((entry) => {
    const letter = getLastNameLetter(entry.fullName);
    const showContactTitleLetter = !seen.has(letter);
    seen.add(letter);
    return { ...entry, showContactTitleLetter };
  });
}

export const createModifiedContactsArray = (customers: CustomerQueryFragment[]) =>
  withLetterHeadings(customers.map(toEntry));

const ACCENTS = /[\u0300-\u036f]/g;

/** A phone's keyboard types O’Brien with a curly apostrophe, a space after each word, and Zoe for Zoë. */
export const normalise = (text?: string | null) =>
  (text ?? '').normalize('NFD').replace(ACCENTS, '').replaceAll('’', "'").toLowerCase().trim();

/** Finds by the start of the name, of any of its words, of the company, the postcode or the town. */
export function filterContacts<Entry extends ListedContact>(
  entries: Entry[],
  search?: string,
): Entry[] {
  const query = normalise(search);
  if (!query) return entries;

  const found = entries.filter(({ fullName, companyName, addresses }) =>
    [
      fullName,
      ...fullName.split(' '),
      companyName,
      ...addresses.flatMap((address) => [address.postcode, getAddressString(address)]),
    ].some((text) => normalise(text).startsWith(query)),
  );
  return withLetterHeadings(found);
}
