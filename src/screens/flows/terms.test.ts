/*
 * Checks which consents go out by type and order alone; ids and device aren't compared. Without a
 * terms id, even a wanted marketing consent is dropped.
 */
import { expect, test } from 'vitest';
import { toConsent } from './terms';

const ids = { termsId: 'terms-3', marketingId: 'marketing-1' };

test.each([
  ['the terms alone', ids, false, ['TERMS']],
  ['both', ids, true, ['TERMS', 'MARKETING']],
  [
    'no marketing where there is none',
    { termsId: 'terms-3', marketingId: undefined },
    true,
    ['TERMS'],
  ],
  ['nothing without terms', { termsId: undefined, marketingId: 'marketing-1' }, true, []],
])('sends %s', (_, known, wantsMarketing, types) => {
  expect(toConsent(known, wantsMarketing, 'Pixel 9').map(({ type }) => type)).toEqual(types);
});
