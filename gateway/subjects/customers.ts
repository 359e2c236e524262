/*
 * Keeps the engineer's customers with their contacts and addresses. Contact details pass through
 * `findFaults` before they are stored, and phone numbers are saved in international form beside
 * the text as entered. Addresses go through `toAddress`, which changes a known one in place or
 * makes a new one. `findAddress` and `findContact` look beyond the customers, in jobs and papers,
 * so records that survive only there can still be found.
 */
import { randomUUID } from 'node:crypto';
import type {
  AddressInput,
  CreateCustomerInput,
  MutationCreateCustomerArgs,
  MutationCreateCustomersArgs,
  MutationDeleteCustomerArgs,
  MutationUpdateCustomerArgs,
  PhoneNumberInput,
} from '@/api/types';
import type { Address, Contact, Customer, Store } from '../store';
import { findById, refusal, type Subject } from './context';

/**
 * The fields that creating and updating a customer have in common, so both can share one check.
 */
type Person = Pick<
  CreateCustomerInput,
  'fullName' | 'companyName' | 'emailAddress' | 'phoneNumbers'
>;

/**
 * The contact is checked first, because `toAddress` may already change a stored address. The
 * customer joins the store last, after everything that can throw.
 */
export function createCustomer(input: CreateCustomerInput, store: Store): Customer {
  checkContact(input);
  const { fullName, companyName, emailAddress, notes, phoneNumbers, addresses } = input;
  const id = randomUUID();
  const customer: Customer = {
    id,
    notes: notes ?? '',
    contact: {
      id: randomUUID(),
      customerId: id,
      fullName,
      companyName,
      emailAddress,
      contactType: 'primary',
      tags: [],
      phoneNumberList: (phoneNumbers ?? []).map(toPhoneNumber),
    },
    customerAddresses: (addresses ?? []).map((address) =>
      toCustomerAddress(toAddress(address, store)),
    ),
  };
  store.customers.push(customer);
  return customer;
}

/**
 * Changes the contact in place. Without `phoneNumbers` the old list stays, while an empty list
 * clears it.
 */
export function changeContact(contact: Contact, person: Person) {
  checkContact(person);
  const { phoneNumbers, ...fields } = person;
  Object.assign(contact, fields);
  if (phoneNumbers) contact.phoneNumberList = phoneNumbers.map(toPhoneNumber);
}

function checkContact(person: Person) {
  const body = findFaults(person);
  if (body) throw refusal('The contact is not valid', { body });
}

/** What nobody could be reached by, under the names of the fields as the app expects it. */
function findFaults({ fullName, emailAddress, phoneNumbers }: Person) {
  const body: Record<string, unknown> = {};
  if (!fullName.trim()) body.fullName = 'Enter a name';
  if (emailAddress && !isEmailAddress(emailAddress)) {
    body.emailAddress = 'Enter a valid email address';
  }
  // Valid numbers keep an entry without errors, so positions match the input: if the second of
  // three is wrong, all three are listed and only the second has `errors`.
  const numbers = (phoneNumbers ?? []).map(({ label, phoneNumber }) => ({
    label,
    errors: isPhoneNumber(phoneNumber)
      ? undefined
      : { phoneNumber: ['Enter a valid phone number'] },
  }));
  if (numbers.some(({ errors }) => errors)) body.phoneNumbers = numbers;
  // No faults gives undefined rather than an empty object, which callers would take for a fault.
  return Object.keys(body).length ? body : undefined;
}

export const isEmailAddress = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** An address book writes them in many ways: "+44 (0)113 496-0001", "0113 4960001 #123". */
export const toInternational = (phoneNumber: string) =>
  phoneNumber.replace(/[^\d+#]/g, '').replace(/^(\+44)?0/, '+44');

/**
 * After 44 come 9 or 10 digits, after another plus sign 7 to 14, then perhaps an extension of 3 or
 * 4. The `(?!44)` keeps a UK number of the wrong length from passing as a foreign one. "0113
 * 4960001 #123" becomes "+441134960001#123" and passes with 10 digits.
 */
const isPhoneNumber = (text: string) =>
  /^\+(44\d{9,10}|(?!44)\d{7,14})(#\d{3,4})?$/.test(toInternational(text));

const toPhoneNumber = ({ id, label, phoneNumber }: PhoneNumberInput) => ({
  id: id ?? randomUUID(),
  label,
  phoneNumber: toInternational(phoneNumber),
  originallyEnteredAs: phoneNumber,
});

/** The link of a customer to an address has an id of its own. */
export const toCustomerAddress = (address: Address) => ({ id: `customer-${address.id}`, address });

/** A known address is changed for everything that refers to it. */
export function toAddress({ id, ...lines }: AddressInput, store: Store): Address {
  if (id) return Object.assign(findAddress(id, store), lines);
  // The input is spread last, so a country it names replaces the default.
  return { id: randomUUID(), country: 'United Kingdom', referenceId: null, ...lines };
}

/** Invoices, quotes and certificates keep contacts and addresses that are gone elsewhere. */
const getPapers = ({ invoices, quotes, certificates }: Store) => [
  ...invoices,
  ...quotes,
  ...certificates,
];

export function findAddress(id: string, store: Store): Address {
  // The first match wins, so customers and jobs come before the papers.
  const addresses = [
    ...store.customers.flatMap(({ customerAddresses }) => customerAddresses),
    ...store.jobs,
  ].map(({ address }) => address);
  const ofPapers = getPapers(store).flatMap((paper) => [paper.contactAddress, paper.jobAddress]);
  // Drops missing addresses, on which `findById` would fail when it reads their id.
  return findById(
    [...addresses, ...ofPapers].flatMap((address) => address ?? []),
    id,
    'Address',
  );
}

export function findContact(id: string, store: Store): Contact {
  const contacts = [...store.customers, ...getPapers(store)].flatMap(
    ({ contact }) => contact ?? [],
  );
  const ofJobs = store.jobs.flatMap(({ contactList }) => contactList);
  return findById([...contacts, ...ofJobs], id, 'Contact');
}

/**
 * The last word of the name: "Anna van Dyk" sorts under "Dyk". Trimming matters, as a trailing
 * space would leave an empty last word.
 */
const lastName = ({ contact }: Customer) => contact.fullName.trim().split(' ').at(-1)!;

const byLastName = (one: Customer, other: Customer) =>
  lastName(one).localeCompare(lastName(other)) ||
  one.contact.fullName.localeCompare(other.contact.fullName);

export default {
  Tradesperson: {
    // Sorts a copy, so the order in the store stays as it is.
    customers: (_, __, { store }) => store.customers.toSorted(byLastName),
    customer: (_, { id }, { store }) => store.customers.find((customer) => customer.id === id),
  },
  Mutation: {
    createCustomer(_, { input }: MutationCreateCustomerArgs, { store }) {
      if (!input) throw refusal('A customer needs a name');
      return createCustomer(input, store);
    },
    /** An import takes what it can: the app names those that are missing in the answer. */
    createCustomers: (_, { input }: MutationCreateCustomersArgs, { store }) =>
      input
        .filter((customer) => !findFaults(customer))
        .map((customer) => createCustomer(customer, store)),
    updateCustomer(_, { input }: MutationUpdateCustomerArgs, { store }) {
      const { customerId, contactId, notes, addresses, ...person } = input;
      const customer = findById(store.customers, customerId, 'Customer');
      // The list of one makes sure that the contact is this customer's own. This step comes first,
      // so a wrong contact or invalid details leave notes and addresses untouched.
      changeContact(findById([customer.contact], contactId, 'Contact'), person);
      // An empty text clears the notes, while null or a missing value keeps them.
      if (typeof notes === 'string') customer.notes = notes;
      // The list replaces the old one as a whole: an address left out is no longer linked to the
      // customer.
      if (addresses) {
        customer.customerAddresses = addresses.map((address) =>
          toCustomerAddress(toAddress(address, store)),
        );
      }
      return customer;
    },
    deleteCustomer(_, { customerId }: MutationDeleteCustomerArgs, { store }) {
      const customer = findById(store.customers, customerId, 'Customer');
      // Only the customer goes. Jobs and papers keep their own contacts and addresses.
      store.customers = store.customers.filter((each) => each !== customer);
      return { customerId };
    },
  },
} satisfies Subject;
