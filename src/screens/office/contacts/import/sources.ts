import Papa from 'papaparse';
import type { AddressInput, PhoneNumberInput } from '@/api/types';
import type { AddressBookContact } from '@/device/addressBook';
import type { SourceContact } from './candidates';

const columns = [
  'email',
  'forename',
  'surname',
  'companyname',
  'customer_building',
  'customer_street',
  'customer_town',
  'customer_region',
  'customer_postcode',
  'landline',
  'mobile',
  'customer_email',
  'notes',
] as const;

type GESContactRow = Record<(typeof columns)[number], string>;

/** The customers of a Gas Engineer Software export; nothing, if the text is none. */
export function readGESExport(text: string): SourceContact[] | undefined {
  const { data } = Papa.parse<Partial<GESContactRow>>(text, { header: true, skipEmptyLines: true });
  return isGESContacts(data) ? data.map(transformImportedGESContact) : undefined;
}

/** The columns may stand in any order, among others. */
const isGESContacts = (rows: Partial<GESContactRow>[]): rows is GESContactRow[] =>
  rows.every((row) => columns.every((column) => typeof row[column] === 'string'));

const transformImportedGESContact = (row: GESContactRow): SourceContact => ({
  fullName: getContactFullName(row.forename, row.surname),
  companyName: row.companyname,
  emailAddress: row.customer_email,
  phoneNumbers: getPhoneNumbersArray(restoreStart(row.mobile), restoreStart(row.landline)),
  addresses: [
    {
      line1: [row.customer_building, row.customer_street].filter(Boolean).join(' '),
      line2: row.customer_region,
      town: row.customer_town,
      postcode: row.customer_postcode,
    },
  ].filter(hasText),
  notes: row.notes,
});

/**
 * A spreadsheet takes 07700900123 and +447700900123 for amounts: it drops 0 and +, and may add pence. They are
 * put back where the rest can only be a British number, or an Irish one.
 */
function restoreStart(number: string) {
  const digits = number.replace(/\s|\.0+$/g, '');
  if (/^(1\d{8,9}|[235789]\d{9})$/.test(digits)) return `0${digits}`;
  if (/^(44\d|353)\d{8,9}$/.test(digits)) return `+${digits}`;
  return number;
}

export function transformNativeContact(contact: AddressBookContact): SourceContact {
  const { phoneNumbers } = contact;
  const labelled = (wanted: string) => phoneNumbers.find(({ label }) => label === wanted)?.number;
  const fallback = phoneNumbers.find(({ number }) => number)?.number;
  return {
    fullName: getContactFullName(contact.givenName, contact.familyName),
    companyName: contact.company,
    emailAddress: contact.emailAddresses[0] ?? '',
    phoneNumbers: getPhoneNumbersArray(labelled('mobile'), labelled('home'), fallback),
    addresses: contact.addresses.map(toAddress).filter(hasText),
    notes: contact.note,
    firstNumber: phoneNumbers[0]?.number,
  };
}

function toAddress({ street, city, region, postcode }: AddressBookContact['addresses'][number]) {
  const [line1, secondLine] = street.split(/\r?\n/);
  const line2 = [secondLine, region].filter(Boolean).join(', ');
  return { line1, line2, town: city, postcode } satisfies AddressInput;
}

const hasText = (address: AddressInput) => Object.values(address).some((line) => line?.trim());

const getContactFullName = (first: string, last: string) => [first, last].filter(Boolean).join(' ');

/** The first number has to reach the customer: the mobile, if there is one. */
function getPhoneNumbersArray(mobile?: string, landline?: string, fallback?: string) {
  const numbers: PhoneNumberInput[] = [];
  if (mobile) numbers.push({ label: 'mobile', phoneNumber: mobile });
  if (landline) numbers.push({ label: 'landline', phoneNumber: landline });
  if (numbers.length === 0 && fallback) numbers.push({ label: 'mobile', phoneNumber: fallback });
  return numbers;
}
