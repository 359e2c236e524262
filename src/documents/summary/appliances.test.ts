import { expect, test } from 'vitest';
import { groupAppliancesBySafety } from './appliances';

const safe = { applianceSafe: 'YES' };
const atRisk = { classificationOfSafetyCategory: 'At risk (turned off)' };

test.each([
  ['several', { isMany: true, items: [safe, atRisk, {}, safe] }, 'atRisk 1, safe 2, unknown 1'],
  ['one, without a list', { ...atRisk }, 'atRisk 1'],
  [
    'an answer of the engineer before a class',
    { ...safe, classificationOfSafetyCategory: 'Immediately Dangerous' },
    'safe 1',
  ],
  ['all deleted', { isMany: true, items: null }, ''],
  ['not started', undefined, ''],
])('counts appliances by safety: %s', (_, appliances, expected) => {
  const groups = groupAppliancesBySafety({ sections: { appliances } });
  expect(groups.map(({ group, count }) => `${group} ${count}`).join(', ')).toBe(expected);
});
