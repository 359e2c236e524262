import { expect, test } from 'vitest';
import type { CustomerQueryFragment } from '@/api/types';
import { isSaved } from './findSaved';

const customer = {
  notes: '',
  contact: {
    fullName: 'Ann Lee',
    companyName: null,
    phoneNumberList: [{ id: 'm', label: 'mobile', phoneNumber: '+447400000001' }],
  },
  customerAddresses: [
    { address: { id: 'home', line1: '1 Mill Lane', town: null } },
    { address: { id: 'shop', line1: '2 New Road' } },
  ],
} as CustomerQueryFragment;

const mobile = (phoneNumber: string) => ({ label: 'mobile', phoneNumber });
const home = { id: 'home', line1: '1 Mill Lane', town: '' };

test.each([
  ['the same name, no company', { fullName: 'Ann Lee', companyName: '' }, true],
  ['a note', { notes: 'Dog' }, false],
  ['the number as typed', { phoneNumbers: [mobile('07400 000001')] }, true],
  [
    'the number as another kind',
    { phoneNumbers: [{ label: 'landline', phoneNumber: '07400 000001' }] },
    false,
  ],
  ['another number', { phoneNumbers: [mobile('07400 000002')] }, false],
  ['both addresses, one of them new', { addresses: [home, { line1: '2 New Road' }] }, true],
  ['an address taken away', { addresses: [home] }, false],
  ['an address changed to another', { addresses: [home, { ...home, id: 'shop' }] }, false],
])('the customer is as sent with %s', (_case, sent, expected) => {
  expect(isSaved(customer, sent)).toBe(expected);
});
