import { expect, test } from 'vitest';
import { withCustomer, withJob, type PickedJob } from './fill';

const form = { contactId: 'ann', contactAddressId: 'office', jobAddressId: 'flat', jobId: 'j1' };
const isOne = { shouldHaveSameJobAndContactAddress: () => true };

test.each([
  // A customer alone: invoices and quotes.
  ['the same customer', {}, { contactId: 'ann' }, form],
  [
    'another customer',
    {},
    { contactId: 'bob' },
    { contactId: 'bob', contactAddressId: undefined, jobAddressId: undefined, jobId: 'j1' },
  ],
  // With an address: certificates.
  [
    "the job's own customer at another address",
    { isForAddress: true },
    { contactId: 'ann', addressId: 'home' },
    { contactId: 'ann', contactAddressId: 'home', jobAddressId: 'flat', jobId: 'j1' },
  ],
  [
    'another customer, whose job it is not',
    { isForAddress: true },
    { contactId: 'bob', addressId: 'villa' },
    { contactId: 'bob', contactAddressId: 'villa', jobAddressId: undefined, jobId: undefined },
  ],
  [
    'a customer who lives where the work was done',
    { isForAddress: true, ...isOne },
    { contactId: 'bob', addressId: 'villa' },
    { contactId: 'bob', contactAddressId: 'villa', jobAddressId: 'villa', jobId: undefined },
  ],
])('picking %s', (_, rules, picked, filled) => {
  expect(withCustomer(form, picked, rules)).toEqual(filled);
});

const job = (...contacts: string[]) =>
  ({
    id: 'j2',
    address: { id: 'shop' },
    contactList: contacts.map((id) => ({ id, contactType: 'primary' })),
  }) as PickedJob;

test.each([
  ['of the same customer', {}, job('ann'), 'ann', 'office'],
  ['of another customer', {}, job('bob'), 'bob', undefined],
  ['without a customer of its own', {}, job(), 'ann', 'office'],
  ['of a customer who lives there', isOne, job('bob'), 'bob', 'shop'],
])('picking a job %s', (_, rules, picked, contactId, contactAddressId) => {
  expect(withJob(form, picked, rules)).toEqual({
    jobId: 'j2',
    contactId,
    contactAddressId,
    jobAddressId: 'shop',
  });
});
