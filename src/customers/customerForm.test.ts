import { describe, expect, test } from 'vitest';
import type { CustomerQueryFragment } from '@/api/types';
import {
  emptyCustomerForm,
  hasAddressDataChanged,
  hasContactDataChanged,
  isAnythingFilled,
  replaceLines,
  setContactField,
  toAddAddressInput,
  toCreateCustomerInput,
  toCustomerForm,
  toUpdateCustomerInput,
  validateEntries,
} from './customerForm';

const number = (id: string, label: string, phoneNumber: string) => ({ id, label, phoneNumber });

const customer = {
  id: 'customer',
  notes: '',
  contact: {
    id: 'contact',
    fullName: 'Ann Lee',
    companyName: null,
    phoneNumberList: [
      number('m1', 'mobile', '07400 000001'),
      number('l1', 'landline', '0113 496 0001'),
      number('m2', 'mobile', '07400 000002'),
      number('l2', 'landline', '0113 496 0002'),
    ],
  },
  customerAddresses: [{ id: 'ca', address: { id: 'home', line1: '1 Mill Lane', town: null } }],
} as CustomerQueryFragment;

const loaded = toCustomerForm(customer);

describe('checks before saving', () => {
  const mobile = { label: 'mobile', phoneNumber: '07' };
  const landline = { label: 'landline', phoneNumber: '01' };

  test.each([
    [{}, 'You must add a Contact Name'],
    [{ fullName: 'A', mobile, landline }, 'Invalid mobile and landline'],
    [{ fullName: 'A', mobile, emailAddress: 'a@b' }, 'Invalid mobile number'],
    [{ fullName: 'A', landline }, 'Invalid landline number'],
    [{ fullName: 'A', emailAddress: 'a@b' }, 'Invalid email address'],
    [{ fullName: ' ', mobile: { ...mobile, phoneNumber: '' } }, ''],
  ])('%j: %s', (contact, message) => {
    expect(validateEntries({ contact, addresses: [] })).toEqual({ isValid: !message, message });
  });

  test('the first bad postcode is named', () => {
    const addresses = [{}, { postcode: 'near AB1 2CD please' }, { postcode: 'XYZ' }];
    const { message } = validateEntries({ contact: { fullName: 'A' }, addresses });
    expect(message).toBe('"XYZ" is not a valid postcode');
  });
});

describe('what counts as a change', () => {
  test('a loaded form has none; a number typed anew is one, even as it was', () => {
    expect(hasContactDataChanged(loaded.contact, customer)).toBe(false);
    const typed = setContactField(loaded.contact, 'mobile', '07400 000001');
    expect(hasContactDataChanged(typed, customer)).toBe(true);
    expect(hasContactDataChanged({ ...loaded.contact, notes: 'Dog' }, customer)).toBe(true);
  });

  test('an address added, removed or edited is one', () => {
    const [home] = loaded.addresses;
    expect(hasAddressDataChanged([home], customer)).toBe(false);
    expect(hasAddressDataChanged([home, {}], customer)).toBe(true);
    expect(hasAddressDataChanged([], customer)).toBe(true);
    expect(hasAddressDataChanged([{ ...home, town: 'Leeds' }], customer)).toBe(true);
  });

  test('in a new form, texts typed and cleared are none', () => {
    const { contact, addresses } = emptyCustomerForm;
    expect(isAnythingFilled({ contact: setContactField(contact, 'notes', ''), addresses })).toBe(
      false,
    );
    expect(isAnythingFilled({ contact: setContactField(contact, 'mobile', ''), addresses })).toBe(
      true,
    );
  });
});

describe('what is sent', () => {
  test('a new customer: only what was filled in', () => {
    const contact = setContactField(
      setContactField({ fullName: 'Ann' }, 'landline', '0113 496 0001'),
      'mobile',
      '',
    );
    const input = toCreateCustomerInput({ contact, addresses: [{}, { town: 'Leeds' }] });
    expect(JSON.parse(JSON.stringify(input))).toEqual({
      fullName: 'Ann',
      phoneNumbers: [{ label: 'landline', phoneNumber: '0113 496 0001' }],
      addresses: [{ town: 'Leeds' }],
      originalSource: 'manual',
    });
    expect(input).not.toHaveProperty('notes');
    // The form of one who was deleted may make them again.
    expect(JSON.stringify(toCreateCustomerInput(loaded))).not.toContain('"id"');
  });

  test('an edit keeps ids and the numbers that the form has no room for', () => {
    const contact = setContactField(
      setContactField(loaded.contact, 'mobile', '07400 999999'),
      'landline',
      '',
    );
    const input = toUpdateCustomerInput({ ...loaded, contact }, customer);
    expect(input).toMatchObject({ customerId: 'customer', contactId: 'contact' });
    expect(input.phoneNumbers).toEqual([
      number('m1', 'mobile', '07400 999999'),
      number('m2', 'mobile', '07400 000002'),
      number('l2', 'landline', '0113 496 0002'),
    ]);
  });

  test('a found address without a town clears the town before it, and keeps the id', () => {
    const found = { line1: '1 Far Croft', line2: 'Lerwick', town: undefined, postcode: 'ZE1 0AA' };
    const saved = { id: 'home', line1: '1 Mill Lane', line2: '', town: 'Leeds', postcode: '' };
    expect(replaceLines(saved, found)).toEqual({ ...found, id: 'home', town: '' });
  });

  test('a saved address is sent even when emptied, and a new one after the others', () => {
    const emptied = { id: 'home', line1: '', line2: '', town: '', postcode: '' };
    const input = toUpdateCustomerInput({ ...loaded, addresses: [emptied, {}] }, customer);
    expect(input.addresses).toEqual([emptied]);

    const { addresses } = toAddAddressInput(customer, { line1: '2 New Road' });
    expect(addresses).toMatchObject([
      { id: 'home', line1: '1 Mill Lane' },
      { line1: '2 New Road' },
    ]);
  });
});
