import { randomUUID } from 'node:crypto';
import type {
  AddressInput,
  CreateCustomerInput,
  MutationCreateCustomerArgs,
  MutationCreateCustomersArgs,
  MutationDeleteCustomerArgs,
  MutationUpdateCustomerArgs,
  PhoneNumberInput,
} from '@/api/generated/types';
import type { Address, Contact, Customer, Store } from '../store';
import { findById, refusal, type Subject } from './context';

export function createCustomer(
  { fullName, companyName, emailAddress, notes, phoneNumbers, addresses }: CreateCustomerInput,
  store: Store,
): Customer {
  checkContact(fullName, emailAddress, phoneNumbers);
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

export function changeContact(
  contact: Contact,
  {
    phoneNumbers,
    ...person
  }: Pick<CreateCustomerInput, 'fullName' | 'companyName' | 'emailAddress' | 'phoneNumbers'>,
) {
  checkContact(person.fullName, person.emailAddress, phoneNumbers);
  Object.assign(contact, person);
  if (phoneNumbers) contact.phoneNumberList = phoneNumbers.map(toPhoneNumber);
}

/** Refuses what nobody could be reached by, naming the fields as the app expects it. */
function checkContact(
  fullName: string,
  emailAddress: string | null | undefined,
  phoneNumbers: PhoneNumberInput[] | null | undefined,
) {
  const body: Record<string, unknown> = {};
  if (!fullName.trim()) body.fullName = 'Enter a name';
  if (emailAddress && !isEmailAddress(emailAddress)) {
    body.emailAddress = 'Enter a valid email address';
  }
  const numbers = (phoneNumbers ?? []).map(({ label, phoneNumber }) => ({
    label,
    errors: /^\+44\d{9,10}$/.test(toInternational(phoneNumber))
      ? undefined
      : { phoneNumber: ['Enter a valid phone number'] },
  }));
  if (numbers.some(({ errors }) => errors)) body.phoneNumbers = numbers;
  if (Object.keys(body).length) throw refusal('The contact is not valid', { body });
}

export const isEmailAddress = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

export const toInternational = (phoneNumber: string) =>
  phoneNumber.replace(/\s/g, '').replace(/^0/, '+44');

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
  return { id: randomUUID(), country: 'United Kingdom', referenceId: null, ...lines };
}

export function findAddress(id: string, { customers, jobs }: Store): Address {
  const ofCustomers = customers.flatMap(({ customerAddresses }) =>
    customerAddresses.map(({ address }) => address),
  );
  return findById([...ofCustomers, ...jobs.flatMap(({ address }) => address ?? [])], id, 'Address');
}

export function findContact(id: string, { customers, jobs }: Store): Contact {
  const ofJobs = jobs.flatMap(({ contactList }) => contactList);
  return findById([...customers.map(({ contact }) => contact), ...ofJobs], id, 'Contact');
}

const lastName = ({ contact }: Customer) => contact.fullName.trim().split(' ').at(-1)!;

const byLastName = (one: Customer, other: Customer) =>
  lastName(one).localeCompare(lastName(other)) ||
  one.contact.fullName.localeCompare(other.contact.fullName);

export default {
  Tradesperson: {
    customers: (_, __, { store }) => store.customers.toSorted(byLastName),
    customer: (_, { id }, { store }) => store.customers.find((customer) => customer.id === id),
  },
  Mutation: {
    createCustomer(_, { input }: MutationCreateCustomerArgs, { store }) {
      if (!input) throw refusal('A customer needs a name');
      return createCustomer(input, store);
    },
    createCustomers: (_, { input }: MutationCreateCustomersArgs, { store }) =>
      input.map((customer) => createCustomer(customer, store)),
    updateCustomer(_, { input }: MutationUpdateCustomerArgs, { store }) {
      const { customerId, contactId, notes, addresses, ...person } = input;
      const customer = findById(store.customers, customerId, 'Customer');
      changeContact(findById([customer.contact], contactId, 'Contact'), person);
      if (typeof notes === 'string') customer.notes = notes;
      if (addresses) {
        customer.customerAddresses = addresses.map((address) =>
          toCustomerAddress(toAddress(address, store)),
        );
      }
      return customer;
    },
    deleteCustomer(_, { customerId }: MutationDeleteCustomerArgs, { store }) {
      const customer = findById(store.customers, customerId, 'Customer');
      store.customers = store.customers.filter((each) => each !== customer);
      return { customerId };
    },
  },
} satisfies Subject;
