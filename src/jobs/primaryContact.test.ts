import { expect, test } from 'vitest';
import type { JobContact } from './job';
import { getJobPrimaryContact } from './primaryContact';

const primary = { contactType: 'primary' } as JobContact;
const secondary = { contactType: 'secondary' } as JobContact;

test.each([
  ['the only one, whatever its type', [secondary], secondary, undefined],
  ['the only primary one', [secondary, primary], primary, undefined],
  ['none is primary', [secondary, secondary], undefined, 'Missing contact name'],
  ['no contacts', [], undefined, 'Missing contact name'],
  ['two are primary', [primary, primary], undefined, 'More than 1 contact found'],
])('the primary contact: %s', (_case, contactList, expected, problem) => {
  const found = getJobPrimaryContact({ id: 'job', contactList });
  expect(found.contact).toBe(expected);
  expect(found.problem?.message).toBe(problem);
});
