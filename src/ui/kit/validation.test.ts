import { expect, test } from 'vitest';
import { isValidEmail, isValidPhoneNumber, isValidPostcode } from './validation';

test.each([
  ['020 7946 0018', true],
  ['(0115) 496 0123', true],
  ['0 7 7 0 0 9 0 0 1 2 3', true],
  ['+44 7700 900123', true],
  ['+447700900123#123', true],
  ['0770090012', false],
  ['+4407700900123', false],
  ['07700900123#12', false],
])('phone number %s: %s', (text, valid) => {
  expect(isValidPhoneNumber(text)).toBe(valid);
});

test.each([
  ['JO@EXAMPLE.CO.UK', true],
  ['jo.smith+jobs@example.com', true],
  ['jo@[192.168.0.1]', true],
  ['jo..smith@example.com', false],
  ['jo@example.c', false],
  ['jo@example', false],
  ['', false],
])('e-mail address %s: %s', (text, valid) => {
  expect(isValidEmail(text)).toBe(valid);
});

test.each([
  ['sw1a1aa', true],
  ['M1 1AE', true],
  ['GIR 0AA', true],
  ['Flat 2, EC1A 1BB, London', true],
  ['12345', false],
  ['SW1A', false],
])('postcode in "%s": %s', (text, valid) => {
  expect(isValidPostcode(text)).toBe(valid);
});
