import { expect, test } from 'vitest';
import { describeOutcome } from './outcome';

const sent = ['Ada', 'Bo', 'Cy'].map((fullName, index) => ({
  fullName,
  emailAddress: '',
  phoneNumbers: [{ label: 'mobile', phoneNumber: `07700 90012${index}` }],
}));
const created = sent.map(({ fullName, phoneNumbers }) => ({
  contact: { fullName, emailAddress: null, phoneNumberList: phoneNumbers },
})) as unknown as Parameters<typeof describeOutcome>[1];

test.each([
  [3, 3, 'Success: 3 contacts imported'],
  [1, 1, 'Success: 1 contact imported'],
  [3, 0, 'Error: There was a problem importing your contacts'],
  [
    3,
    2,
    "We didn't manage to import all of your contacts: 2 contacts successfully imported.\nWe failed to import the following contact:\nCy",
  ],
  [
    3,
    1,
    "We didn't manage to import all of your contacts: 1 contact successfully imported.\nWe failed to import the following 2 contacts:\nBo\nCy",
  ],
])('of %d contacts %d were taken', (asked, taken, expected) => {
  const [title, message] = describeOutcome(sent.slice(0, asked), created.slice(0, taken));
  expect(`${title}: ${message}`).toBe(expected);
});
