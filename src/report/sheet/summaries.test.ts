import { expect, test } from 'vitest';
import { getSectionFields, isGroup, type FieldNode } from './fieldTree';
import { chooseServiceResult, type ServiceResult } from './jobOutcome';
import { summariseField } from './summaries';

const missing = { isMissing: true };

test.each([
  ['check-summary', { a: 'PASS' }, { status: 'PASS', isMissing: false }],
  ['check-summary', { a: 'YES' }, missing],
  ['check-with-reading-summary', { a: 'PASS' }, missing],
  ['check-with-reading-summary', { a: 'N/A' }, { status: 'N/A', isMissing: false }],
  [
    'check-with-reading-summary',
    { a: 'FAIL', r: '20' },
    { text: '20 mbar', status: 'FAIL', isMissing: false },
  ],
  ['check-with-reading-summary', { r: '20' }, { text: '20 mbar', isMissing: true }],
  ['reading-summary', { a: '0.04' }, { text: '0.04 m³' }],
  ['number-summary', { a: 0 }, { text: '0' }],
  ['question-summary', { a: '' }, missing],
  ['date-summary', { a: '2021-03-05' }, { text: '05-03-2021' }],
  ['date-summary', { a: 'soon' }, missing],
  ['string', { a: 'lpg' }, { text: 'LPG', isLong: true }],
  ['string-summary', { a: 'Typed' }, { text: 'Typed', isLong: true }],
  ['string-summary', {}, { text: '-', isLong: true }],
])('%s of %j', (type, values, row) => {
  const field = {
    name: 'a',
    type: '',
    title: 'Of the form',
    unit: 'm³',
    summary: { type, title: 'A' },
    reading: { name: 'r', unit: 'mbar' },
    config: { options: [{ label: 'LPG', value: 'lpg' }] },
  };
  expect(summariseField(field, values)).toEqual({ title: 'A', ...row });
});

test('a group has its fields, in its own order, and nobody else has them', () => {
  const field = (name: string, children?: string[]) => ({ name, type: '', title: '', children });
  const fields = [
    field('a'),
    field('b'),
    field('c'),
    field('inner', ['c', 'applianceType']),
    field('outer', ['inner', 'b', 'unknown']),
    field('applianceType'),
  ];
  const names = (node: FieldNode): unknown =>
    isGroup(node) ? [node.name, ...node.fields.map(names)] : node.name;
  expect(getSectionFields({ fields }, ['applianceType']).map(names)).toEqual([
    'a',
    ['outer', ['inner', 'c'], 'b'],
  ]);
});

const heat = ['isThereAlternativeHeat'];
const isolation = ['hasGasBeenIsolated', 'hasBoilerBeenElectricallyIsolated'];
const advice = ['hasCustomerBeenToldBoilerNeedsRepairBeforeUse', 'doesBoilerHaveDangerLabel'];

test.each<[string | undefined, ServiceResult, string[]]>([
  [undefined, 'SAFE', []],
  ['AT RISK', 'AT RISK', []],
  ['AT RISK', 'IMMEDIATELY DANGEROUS', []],
  ['IMMEDIATELY DANGEROUS', 'AT RISK', [...isolation, ...heat]],
  ['AT RISK', 'SAFE', [...advice, ...isolation, ...heat, 'necessaryRemedialWork']],
])('from %s to %s the engineer loses %j', (from, to, lost) => {
  const changes = chooseServiceResult(from, to);
  expect(changes.serviceResult).toBe(to);
  expect(
    Object.keys(changes)
      .filter((name) => name !== 'serviceResult')
      .toSorted(),
  ).toEqual(lost.toSorted());
});
