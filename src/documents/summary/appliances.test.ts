import { expect, test } from 'vitest';
import { groupAppliancesBySafety } from './appliances';

const safe = { applianceSafe: 'YES' };
const atRisk = { classificationOfSafetyCategory: 'At risk (turned off)' };

test.each([
  ['several', { isMany: true, items: [safe, atRisk, {}, safe] }, '1 at risk, 2 safe, 1 unknown'],
  ['one, without a list', { ...atRisk }, '1 at risk'],
  [
    'an answer of the engineer before a class',
    { ...safe, classificationOfSafetyCategory: 'Immediately Dangerous' },
    '1 safe',
  ],
  ['all deleted', { isMany: true, items: null }, ''],
  ['not started', undefined, ''],
])('counts appliances by safety: %s', (_, appliances, expected) => {
  const groups = groupAppliancesBySafety({ sections: { appliances } });
  expect(groups.map(({ name }) => name).join(', ')).toBe(expected);
});
