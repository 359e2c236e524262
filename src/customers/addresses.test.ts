import { describe, expect, test } from 'vitest';
import {
  formatAddressFromPostcoder,
  getSelectedAddress,
  roundAddressCount,
  selectForJob,
} from './addresses';

test.each([
  ['10 Mill Lane', 'Oakford, Bramley, Westshire, AB1 2CD', 'Oakford', 'Bramley', 'AB1 2CD'],
  ['10 Mill Lane, AB1 2CD', 'Bramley, Westshire', 'Bramley', 'Bramley', 'AB1 2CD'],
  ['10 Mill Lane', 'Bramley, AB1 2CD', 'Bramley', undefined, 'AB1 2CD'],
  ['10 Mill Lane', 'Bramley AB1 2CD', 'Bramley AB1 2CD', undefined, 'AB1 2CD'],
  ['10 Mill Lane', 'Bramley, Westshire', 'Bramley', 'Bramley', ''],
])('the lookup result "%s" "%s"', (summaryline, locationsummary, line2, town, postcode) => {
  expect(formatAddressFromPostcoder({ summaryline, locationsummary })).toEqual({
    line1: '10 Mill Lane',
    line2,
    town,
    postcode,
  });
});

test.each([
  [9, '9'],
  [10, '10+'],
  [1234, '1230+'],
])('%d addresses show as %s', (count, text) => {
  expect(roundAddressCount(count)).toBe(text);
});

test('an unknown address id selects nothing, no id the first address', () => {
  const addresses = [{ address: { id: 'home' } }, { address: { id: 'shop' } }];
  expect(getSelectedAddress(addresses, 'shop')?.id).toBe('shop');
  expect(getSelectedAddress(addresses, 'gone')).toBeUndefined();
  expect(getSelectedAddress(addresses)?.id).toBe('home');
});

describe('the customer and address of a job form', () => {
  const job = { customerId: 'ann', addressId: 'annsHome' };

  test.each([
    ['nothing picked', {}, job],
    ['a new customer without an address', { customerId: 'bob' }, { customerId: 'bob' }],
    ['the same customer again', { customerId: 'ann' }, job],
    [
      'another address',
      { customerId: 'ann', addressId: 'annsShop' },
      { customerId: 'ann', addressId: 'annsShop' },
    ],
  ])('%s', (_case, picked, expected) => {
    expect(selectForJob(picked, job)).toEqual(expected);
  });
});
