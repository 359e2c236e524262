import { expect, test } from 'vitest';
import { findFieldErrors, toJobDetails } from './typedJob';

const refusal = (body: object) => ({
  name: 'CombinedGraphQLErrors',
  message: 'Refused',
  errors: [{ message: 'Refused', extensions: { response: { body } } }],
});

test.each([
  [{ emailAddress: ['No such address'] }, { emailAddress: 'No such address' }],
  [
    {
      phoneNumbers: [
        { label: 'mobile' },
        { label: 'landline', errors: { phoneNumber: ['Too short', 'Not a number'] } },
      ],
    },
    { landlineNumber: 'Too short' },
  ],
  [{ detail: 'Not today' }, {}],
])('%j marks %j', (body, errors) => {
  expect(findFieldErrors(refusal(body))).toEqual(errors);
});

test('fields left empty are not sent', () => {
  const filled = { fullName: 'Olive Marsh ', line1: '', town: undefined, postcode: 'LS1 4AP' };
  expect(toJobDetails(filled)).toEqual({ fullName: 'Olive Marsh', postcode: 'LS1 4AP' });
});
