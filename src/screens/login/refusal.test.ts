import { CombinedGraphQLErrors } from '@apollo/client';
import { expect, test } from 'vitest';
import { getAddressMessage } from './refusal';

const refused = (...responses: object[]) =>
  new CombinedGraphQLErrors({
    errors: responses.map((response) => ({ message: 'Refused', extensions: { response } })),
  });

test.each([
  ['the message', refused({ status: 400, body: { emailAddress: 'Unknown' } }), 'Unknown'],
  [
    'the message of a later error',
    refused({}, { status: 400, body: { emailAddress: ['Unknown'] } }),
    'Unknown',
  ],
  ['none for another field', refused({ status: 400, body: { fullName: 'Too long' } }), ''],
  ['none for another status', refused({ status: 500, body: { emailAddress: 'Down' } }), ''],
  ['none without the gateway', new TypeError('Failed to fetch'), ''],
])('%s', (_, error, message) => {
  expect(getAddressMessage(error)).toBe(message);
});
