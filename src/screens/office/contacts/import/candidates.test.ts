import { expect, test } from 'vitest';
import type { CustomerQueryFragment } from '@/api/types';
import type { AddressBookContact } from '@/device/addressBook';
import { transformImportedContacts } from './candidates';
import { readGESExport, transformNativeContact } from './sources';

const person = (name: string, contact: Partial<AddressBookContact> = {}): AddressBookContact => {
  const [givenName, familyName = ''] = name.split(' ');
  const nothing = { company: '', emailAddresses: [], phoneNumbers: [], addresses: [], note: '' };
  return { givenName, familyName, ...nothing, ...contact };
};
const phone = (...numbers: [label: string, number: string][]) => ({
  phoneNumbers: numbers.map(([label, number]) => ({ label, number })),
});
const offer = (people: AddressBookContact[], customers: CustomerQueryFragment[] = []) =>
  transformImportedContacts(people.map(transformNativeContact), customers);

test('contacts stand by last name, each once, without the nameless', () => {
  const contacts = offer([
    person('Ann de', phone(['home', '0113 496 0142'])),
    person('Bo Lee', phone(['home', '0113 496 0142'], ['mobile', '07700 900142'])),
    person('Bo Lee', phone(['other', '+441134960142'])),
    person('Bo Lee', phone(['mobile', '07700 900143'])),
    person('Mum'),
    person('', { company: 'Boiler parts' }),
    person('', { familyName: ' ' }),
    person('Al Lee'),
  ]);
  const shown = contacts.map(
    (each) => `${each.showContactTitleLetter ? '* ' : ''}${each.fullName}`,
  );
  expect(shown).toEqual(['* Bo Lee', 'Bo Lee', 'Al Lee', '* Mum', '* Ann de']);
});

test.each([
  [
    'mobile and home',
    phone(['home', '1'], ['work', '2'], ['mobile', '3']),
    ['mobile 3', 'landline 1'],
  ],
  ['home and work', phone(['work', '2'], ['home', '1']), ['landline 1']],
  ['only others', phone(['work', ''], ['main', '4']), ['mobile 4']],
])('numbers: %s', (_case, contact, expected) => {
  const [{ phoneNumbers }] = offer([person('Bo', contact)]);
  expect(phoneNumbers.map(({ label, phoneNumber }) => `${label} ${phoneNumber}`)).toEqual(expected);
});

test.each([
  ['12 High Street\nFlat 3\nBack door', 'Kent', ['12 High Street', 'Flat 3, Kent']],
  ['12 High Street', 'Kent', ['12 High Street', 'Kent']],
  ['12 High Street\r\nFlat 3', '', ['12 High Street', 'Flat 3']],
])('the street %j in "%s"', (street, region, expected) => {
  const address = { street, region, city: 'Deal', postcode: 'CT14 7AB' };
  const [{ addresses }] = offer([person('Bo', { addresses: [address] })]);
  expect([addresses[0].line1, addresses[0].line2]).toEqual(expected);
});

test('who was imported is not offered again, whichever of their numbers was saved first', () => {
  const people = [
    person('Bo Lee', phone(['home', '0113 496 0142'], ['mobile', '07700 900 142'])),
    person('Al Lee', phone(['work', '0113 496-0143'])),
  ];
  const saved = offer(people).map(({ fullName, emailAddress, phoneNumbers }) => ({
    contact: {
      fullName,
      emailAddress: emailAddress || null,
      // As the gateway keeps them.
      phoneNumberList: phoneNumbers.map(({ phoneNumber }) => ({
        phoneNumber: phoneNumber.replace(/\D/g, '').replace(/^0/, '+44'),
      })),
    },
  }));
  expect(offer(people, saved as CustomerQueryFragment[])).toEqual([]);
});

const COLUMNS =
  'mobile,landline,email,forename,surname,companyname,customer_building,customer_street,customer_town,customer_region,customer_postcode,customer_email,notes,extra';

test('an export becomes contacts', () => {
  const text = `${COLUMNS}\r\n07700 900123,01632 960804,,,Ackerley,"Smith & Sons, Ltd",12,High Street,Leeds,,LS1 1AA,,"Two\nlines",\r\n\r\n,,,Ada,,,, ,,,,,,\r\n`;
  expect(readGESExport(text)).toMatchObject([
    {
      fullName: 'Ackerley',
      companyName: 'Smith & Sons, Ltd',
      emailAddress: '',
      phoneNumbers: [
        { label: 'mobile', phoneNumber: '07700 900123' },
        { label: 'landline', phoneNumber: '01632 960804' },
      ],
      addresses: [{ line1: '12 High Street', line2: '', town: 'Leeds', postcode: 'LS1 1AA' }],
      notes: 'Two\nlines',
    },
    { fullName: 'Ada', addresses: [] },
  ]);
});

test.each([
  ['7700900123', '07700900123'],
  ['1632960804', '01632960804'],
  ['120462083', '0120462083'],
  ['7700 900123', '07700900123'],
  ['447700900123', '+447700900123'],
  ['447700900123.00', '+447700900123'],
  ['353861234567', '+353861234567'],
  // These may be anything.
  ['861234567', '861234567'],
  ['77009001234', '77009001234'],
  ['4.47701E+11', '4.47701E+11'],
])('a spreadsheet has left %s of a number: %s', (left, expected) => {
  const [customer] = readGESExport(`${COLUMNS}\n${left},,,Ada,,,,,,,,,,`)!;
  expect(customer.phoneNumbers).toEqual([{ label: 'mobile', phoneNumber: expected }]);
});

test.each([
  ['no customers', COLUMNS, []],
  ['another spelling', `${COLUMNS.replace('mobile', 'Mobile')}\n,,,,,,,,,,,,,`, undefined],
  ['a row cut short', `${COLUMNS}\n,,,Ada`, undefined],
  ['something else', '<html>\n<body>Sign in</body>', undefined],
])('an export with %s', (_case, text, expected) => {
  expect(readGESExport(text)).toEqual(expected);
});
