import { now } from '@/device/clock';

type Build<Transient> = {
  sequence: number;
  transientParams: Partial<Transient>;
  /** Fields that the caller sets, for what is worked out from them. */
  given: any;
};

/** Builds sample records of one kind, numbered from 1. */
export function defineFactory<Sample extends object, Transient = object>(
  make: (build: Build<Transient>) => Sample,
) {
  let sequence = 0;

  const build = <Given extends object>(
    given: Given = {} as Given,
    { transient = {} }: { transient?: Partial<Transient> } = {},
  ): Sample & Given => {
    sequence += 1;
    return { ...make({ sequence, transientParams: transient, given }), ...given };
  };

  return {
    build,
    buildList: <Given extends object>(count: number, given?: Given) =>
      Array.from({ length: count }, () => build(given)),
  };
}

const YEAR_MS = 365 * 24 * 60 * 60 * 1000;

const FIRST_NAMES = [
  'Amara',
  'Ben',
  'Chloe',
  'Dev',
  'Erin',
  'Femi',
  'Grace',
  'Hamish',
  'Isla',
  'Jon',
];
const LAST_NAMES = ['Abbott', 'Bailey', 'Clarke', 'Dhillon', 'Evans', 'Foster', 'Grant', 'Hughes'];
const TRADES = ['Lettings', 'Heating', 'Homes', 'Interiors', 'Bakery', 'Garage'];
const STREETS = ['Mill Lane', 'Station Road', 'Church Street', 'Orchard Close', 'Victoria Terrace'];
const TOWNS = ['Ashford', 'Bedford', 'Croydon', 'Dartford', 'Epsom'];
const POSTCODES = ['TN23 1AA', 'MK40 1AA', 'CR0 1AA', 'DA1 1AA', 'KT17 1AA'];
const COUNTRIES = ['England', 'Scotland', 'Wales', 'Northern Ireland'];
const WORDS = [
  'boiler',
  'valve',
  'pump',
  'radiator',
  'pipe',
  'seal',
  'checked',
  'replaced',
  'drained',
];
const DEPARTMENTS = ['Heating', 'Plumbing', 'Electrical', 'Tools', 'Garden'];
const PRODUCTS = ['Copper pipe', 'Ball valve', 'Heat pump', 'Thermostat', 'Shower head'];

export const pick = <Item>(list: readonly Item[]) => list[Math.floor(Math.random() * list.length)];
const whole = (from: number, to: number) => from + Math.floor(Math.random() * (to - from + 1));

/** Texts and numbers that could be true; only sample data is made of them. */
export const random = {
  id: () => 'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => whole(0, 15).toString(16)),
  yesOrNo: () => Math.random() < 0.5,
  number: () => whole(0, 9999),
  amount: () => whole(0, 100_000) / 100,

  pastDate: () => new Date(now().getTime() - whole(1000, YEAR_MS)),
  futureDate: () => new Date(now().getTime() + whole(1000, YEAR_MS)),
  dateBefore: (date: Date) => new Date(date.getTime() - whole(1000, YEAR_MS)),

  fullName: () => `${pick(FIRST_NAMES)} ${pick(LAST_NAMES)}`,
  companyName: () => `${pick(LAST_NAMES)} ${pick(TRADES)}`,
  emailAddress: () => `${pick(FIRST_NAMES)}.${whole(1, 99_999)}@example.com`.toLowerCase(),
  /** From the range that no customer ever gets. */
  phoneNumber: () => `07700 900${whole(100, 999)}`,

  streetAddress: () => `${whole(1, 200)} ${pick(STREETS)}`,
  streetName: () => pick(STREETS),
  secondaryAddress: () => `Flat ${whole(1, 40)}`,
  town: () => pick(TOWNS),
  postcode: () => pick(POSTCODES),
  country: () => pick(COUNTRIES),

  words: () => `${pick(WORDS)} ${pick(WORDS)} ${pick(WORDS)}`,
  sentence: () => `The ${pick(WORDS)} was ${pick(WORDS)} and ${pick(WORDS)}.`,
  department: () => pick(DEPARTMENTS),
  productName: () => pick(PRODUCTS),
};

/** "yyyy-MM-dd" */
export const day = (date: Date) => date.toISOString().slice(0, 10);
