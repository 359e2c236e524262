import { expect, test } from 'vitest';
import { getPartnerName, getPartnerType, getPermissions, toPartners } from './partnerRules';

const record = (slug: string, status = 'live') => ({
  __typename: 'TradespersonPartner' as const,
  id: `record-${slug}`,
  partnerId: `partner-${slug}`,
  slug,
  name: slug,
  status,
});

test.each([
  ['only paused private jobs', [record('private', 'paused')], ['canDoPrivateJobs']],
  [
    'everything',
    [record('private'), record('zervio-test'), record('zervio')],
    ['isPrivateAllowed', 'isBWCAllowed', 'isZRVAllowed', 'canDoPrivateJobs', 'canDoBWCJobs'],
  ],
  [
    'the maker’s jobs, while those of the partner firm are paused',
    [record('zervio'), record('brightwell', 'paused')],
    ['canDoBWCJobs'],
  ],
  ['nothing', undefined, []],
])('an engineer with %s', (_, records, allowed) => {
  const permissions = Object.entries(getPermissions(toPartners(records)));
  expect(permissions.filter(([, value]) => value === true).map(([name]) => name)).toEqual(allowed);
});

test('a partner is found by its id', () => {
  const partners = toPartners([record('zervio'), record('brightwell')]);
  expect(getPartnerType('partner-brightwell', partners)).toBe('bwc');
  expect(getPartnerType('partner-private', partners)).toBeUndefined();
  expect(getPartnerType('partner-brightwell', undefined)).toBeUndefined();
});

test('engineers know the partner firm as BWC', () => {
  expect(getPartnerName(record('zervio-internal'))).toBe('BWC');
  expect(getPartnerName({ slug: 'private', name: 'Private' })).toBe('Private');
});
