import { expect, test } from 'vitest';
import { findInvalid } from './registration';

const nina = {
  emailAddress: 'nina@okaforplumbing.example',
  fullName: 'Nina Okafor',
  companyName: 'Okafor Plumbing',
  primaryTrade: 'Plumber',
};

test.each([
  [{}, []],
  [{ emailAddress: 'NINA@OkaforPlumbing.example' }, []],
  [{ emailAddress: 'nina@okaforplumbing' }, ['emailAddress']],
  [{ emailAddress: 'nina@okaforplumbing.example ' }, ['emailAddress']],
  [{ fullName: '   ', primaryTrade: '' }, ['fullName', 'primaryTrade']],
])('%j leaves invalid: %j', (typed, invalid) => {
  expect(findInvalid({ ...nina, ...typed })).toEqual(invalid);
});
