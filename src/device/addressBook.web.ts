import type { AddressBookContact } from './addressBook';

const person = (
  givenName: string,
  familyName: string,
  details: Partial<AddressBookContact> = {},
): AddressBookContact => ({
  givenName,
  familyName,
  company: '',
  emailAddresses: [],
  phoneNumbers: [],
  addresses: [],
  note: '',
  ...details,
});

/** A browser has no address book. This one is as untidy as those on phones. */
const sample = [
  person('Moira', 'Ashdown', {
    emailAddresses: ['moira.ashdown@mail.example', 'office@ashdown.example'],
    phoneNumbers: [
      { label: 'home', number: '0113 496 0142' },
      { label: 'mobile', number: '07700 900142' },
    ],
    addresses: [
      { street: '12 Alder Grove\nFlat 3', city: 'Leeds', region: 'Yorkshire', postcode: 'LS6 2AB' },
    ],
    note: 'Key with the neighbour at 14',
  }),
  // The same person, saved again by a mail app.
  person('Moira', 'Ashdown', {
    emailAddresses: ['moira.ashdown@mail.example'],
    phoneNumbers: [{ label: 'other', number: '+44 113 496 0142' }],
  }),
  person('Dev', 'Chaudhry', {
    company: 'Chaudhry Lettings',
    phoneNumbers: [{ label: 'work', number: '0113 496 0177' }],
    addresses: [{ street: '4 Mill Street', city: 'Leeds', region: '', postcode: 'LS9 8AX' }],
  }),
  person('Mum', '', { phoneNumbers: [{ label: 'mobile', number: '07700 900101' }] }),
  person('', 'Okafor', { emailAddresses: ['okafor@mail.example'] }),
  person('Rhys', 'van Dijk', { phoneNumbers: [{ label: 'mobile', number: '07700 900188' }] }),
  person('', '', {
    company: 'Boiler parts',
    phoneNumbers: [{ label: 'work', number: '0113 496 0100' }],
  }),
];

export const addressBook: typeof import('./addressBook').addressBook = {
  requestPermission: async () => 'granted',
  read: async () => sample,
};
