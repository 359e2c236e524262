import { expect, test } from 'vitest';
import { canCall, canSMS, hasContactDetails } from './phoneNumbers';

const contact = (...numbers: string[]) => ({
  phoneNumberList: numbers.map((phoneNumber, id) => ({
    id: `${id}`,
    phoneNumber,
    label: 'mobile',
  })),
});

test.each([
  ['07400 123456', true],
  ['+44 7400 123456', true],
  ['+353 85 012 3456', true],
  ['0113 496 0000', false],
  ['after six', false],
])('a text can reach %s: %s', (phoneNumber, expected) => {
  expect(canSMS(contact(phoneNumber))).toBe(expected);
});

test('a landline takes calls, but no word of a booking; an e-mail address does', () => {
  const landline = contact('0113 496 0000');
  expect(canCall(landline)).toBe(true);
  expect(hasContactDetails(landline)).toBe(false);
  expect(hasContactDetails({ ...landline, emailAddress: 'jo@example.com' })).toBe(true);
  expect(canCall(undefined)).toBe(false);
});
