import { expect, test } from 'vitest';
import { mailAddress, mapsAddress, phoneAddress, smsAddress } from './linkAddresses';

test.each([
  [phoneAddress('+44 (7400) 123456'), 'tel:+447400123456'],
  [smsAddress('07400 123456#1'), 'sms:07400123456%231'],
  [
    mailAddress('jo+gas@example.com', 'Invoice Dispute 12&3'),
    'mailto:jo%2Bgas@example.com?subject=Invoice%20Dispute%2012%263',
  ],
  [
    mapsAddress('1 High Street & Mews, Leeds', 'geo:0,0?q='),
    'geo:0,0?q=1%20High%20Street%20%26%20Mews%2C%20Leeds',
  ],
])('%s', (address, expected) => {
  expect(address).toBe(expected);
});
