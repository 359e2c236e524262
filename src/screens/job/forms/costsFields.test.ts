import { expect, test } from 'vitest';
import { getShownFields } from '@/report/sheet/rules';
import { CostsPreApprovalFields, toPreApproval } from './costsFields';

const covered = { policyCovered: 'YES' };
const ideal = { ...covered, boilerRelated: 'YES', boilerMake: 'ideal' };
const worcester = { ...ideal, boilerMake: 'worcester_bosch' };
const noBoiler = { ...covered, boilerRelated: 'NO' };

test.each([
  [{}, 'policyCovered'],
  [{ policyCovered: 'NO' }, 'noAuthorise'],
  [covered, 'boilerRelated'],
  [{ ...covered, boilerRelated: 'YES' }, 'boilerMake'],
  [ideal, 'validCost200'],
  [worcester, 'validCost300'],
  [noBoiler, 'validCost300'],
  [{ ...noBoiler, validCost300: 'NO' }, 'noAuthorise'],
  [{ ...ideal, validCost200: 'YES' }, 'totalCost'],
  [{ ...ideal, validCost200: 'YES', totalCost: '' }, 'totalCost'],
  [{ ...ideal, validCost200: 'YES', totalCost: '199.99' }, 'totalCost'],
  [{ ...ideal, validCost200: 'YES', totalCost: '200' }, 'noAuthorise'],
  [{ ...worcester, validCost300: 'YES', totalCost: '200' }, 'totalCost'],
  [{ ...worcester, validCost300: 'YES', totalCost: '0' }, 'noAuthorise'],
])('%j leads to %s', (answers, name) => {
  expect(getShownFields(CostsPreApprovalFields, answers).at(-1)?.name).toBe(name);
});

test('a repair away from the boiler is sent with a make all the same', () => {
  const answers = { ...noBoiler, validCost300: 'YES', totalCost: '45' };
  expect(toPreApproval(answers)).toEqual({
    ...answers,
    boilerMake: 'None',
    validCost: 'YES',
    totalCost: '45.00',
  });
});
