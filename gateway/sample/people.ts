/*
 * Makes up customers, policy holders, contacts and addresses from lists of names and places.
 * Customers and policy holders both get their details through `createContact`; only a customer's
 * contact then receives a `customerId`. The choices come from the `random` passed in, so adding or
 * moving a draw can change what follows.
 */
import type { Address, Contact, Customer } from '../store';
import { toCustomerAddress, toInternational } from '../subjects/customers';
import people from './people.json';
import places from './places.json';
import type { Random } from './random';

/**
 * Left out, the phone counts mean 0 and `hasEmail` means true; `createContact` applies these
 * defaults.
 */
type Person = {
  fullName: string;
  companyName?: string;
  mobiles?: number;
  landlines?: number;
  hasEmail?: boolean;
};

/** The engineer's own customers: a few special ones, then ordinary ones, and more if so many are asked for. */
export function createCustomers(random: Random, count: number): Customer[] {
  // `addresses` is a number here, not a list.
  const special = people.customers.map((person) =>
    createCustomer(random, person, person.addresses, person.notes),
  );
  const ordinary = people.names
    .filter((_, index) => index % 2)
    .map((fullName) => createCustomer(random, createPerson(random, fullName), 1));

  // `count` is a minimum: if these are enough already, none are added and none are cut.
  const customers = [...special, ...ordinary];
  const names = people.names.map((name) => name.split(' '));
  while (customers.length < count) {
    const [firstName] = names[customers.length % names.length];
    // The last name moves on once the first names have gone round. With 10 names, customer 23
    // combines first name 3 with last name 2, so pairs of positions repeat only after 100.
    const lastName = names[Math.floor(customers.length / names.length) % names.length].at(-1);
    customers.push(createCustomer(random, createPerson(random, `${firstName} ${lastName}`), 1));
  }
  return customers;
}

function createCustomer(random: Random, person: Person, addresses: number, notes = ''): Customer {
  // Drawn first because both the customer and its contact carry this id.
  const id = random.id('customer');
  return {
    id,
    notes,
    contact: { ...createContact(random, person), customerId: id },
    customerAddresses: Array.from({ length: addresses }, () =>
      toCustomerAddress(createAddress(random)),
    ),
  };
}

/** Somebody whom a partner insures, and can write to: seldom the same person twice. */
export function createPolicyHolder(random: Random): Contact {
  // First and last name are picked separately, so they may come from different people in the list.
  const [firstName] = random.pick(people.names).split(' ');
  const lastName = random.pick(people.names).split(' ').at(-1);
  // `hasEmail` must follow the spread to overrule the chance taken in `createPerson`.
  return createContact(random, {
    ...createPerson(random, `${firstName} ${lastName}`),
    hasEmail: true,
  });
}

const createPerson = (random: Random, fullName: string): Person => ({
  fullName,
  mobiles: random.chance(0.85) ? 1 : 0,
  landlines: random.chance(0.35) ? 1 : 0,
  hasEmail: random.chance(0.9),
});

export function createContact(
  random: Random,
  { fullName, companyName, mobiles = 0, landlines = 0, hasEmail = true }: Person,
): Contact {
  return {
    id: random.id('contact'),
    customerId: null,
    fullName,
    companyName: companyName ?? null,
    emailAddress: hasEmail ? toEmailAddress(fullName) : null,
    contactType: 'primary',
    tags: [],
    phoneNumberList: [
      ...Array.from({ length: mobiles }, () => createPhoneNumber(random, 'mobile')),
      ...Array.from({ length: landlines }, () => createPhoneNumber(random, 'landline')),
    ],
  };
}

/**
 * `NFD` splits an accented letter into the plain letter and its accent, which the filter then
 * removes: "Renée O'Hara" gives "renee.ohara". People with the same name share an address.
 */
const toEmailAddress = (fullName: string) =>
  `${fullName
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z ]/g, '')
    .trim()
    .replace(/ +/g, '.')}@example.com`;

/** Both ranges are kept free for films and books: nobody can be called by mistake. */
function createPhoneNumber(random: Random, label: 'mobile' | 'landline') {
  // Padded to three digits, so 7 becomes "007"; after 1000 numbers the endings repeat.
  const end = String(random.count('phone number') % 1000).padStart(3, '0');
  const originallyEnteredAs = label === 'mobile' ? `07700 900${end}` : `0113 496 0${end}`;
  return {
    id: random.id('phone'),
    label,
    originallyEnteredAs,
    phoneNumber: toInternational(originallyEnteredAs),
  };
}

export function createAddress(random: Random, referenceId: string | null = null): Address {
  // Town, district and streets come from one place, so that they belong together.
  const { town, district, streets } = random.pick(places);
  const house = random.whole(1, 140);
  // One digit and two letters, such as "4AB".
  const inward = `${random.whole(1, 9)}${random.pick(LETTERS)}${random.pick(LETTERS)}`;
  return {
    id: random.id('address'),
    line1: `${house} ${random.pick(streets)}`,
    line2: random.chance(0.15) ? `Flat ${random.whole(1, 12)}` : null,
    town,
    postcode: `${district} ${inward}`,
    country: 'United Kingdom',
    referenceId,
  };
}

/** Letters that end a postcode. */
const LETTERS = [...'ABDEFGHJLNPQRSTUWXYZ'];
