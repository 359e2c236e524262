import { expect, test } from 'vitest';
import landlord from '../../../gateway/sample/definitions/record-landlord-gas-safety.json';
import { getSection, type SectionDefinition, type SheetDefinition } from './definition';
import {
  deleteOnePageItem,
  getOnePageFields,
  openOnePageSection,
  readOnePageSection,
  saveOnePageSection,
} from './onePageSection';
import type { Values } from './report';

const field = (name: string, more = {}) => ({
  __typename: 'Field',
  name,
  type: 'string',
  title: name,
  ...more,
});
const unless = (other: string, ...values: string[]) => ({
  omitIfNotRequired: true,
  requires: [{ rule: 'fieldIsNotOneOf', args: { field: other, values } }],
});
const group = (name: string, children: string[], more = {}) => ({
  ...field(name, more),
  __typename: 'Group',
  type: 'group',
  children,
  ...more,
});
const section = (...fields: SectionDefinition['fields'] & object[]): SectionDefinition => ({
  name: 'checks',
  type: 'data-capture',
  validationRules: ['required'],
  fields: fields as SectionDefinition['fields'],
});

const flue = section(
  group('inspection', ['flueType', 'flueTests', 'notes']),
  field('flueType'),
  group('flueTests', ['flow'], { type: 'sub-group', ...unless('flueType', 'Flueless') }),
  field('flow'),
  field('notes', { validationRules: ['optional'], defaultValue: 'None' }),
  field('key', { type: 'uuid' }),
  field('careful', { type: 'warning' }),
);

test.each<[string, Values, string, string]>([
  ['untouched', { key: '1', notes: 'None' }, 'Tap to Add', '1/2'],
  ['begun', { flueType: 'Open' }, 'Incomplete', '1/3'],
  ['all that is required', { flueType: 'Open', flow: 'PASS' }, 'Complete', '2/3'],
  ['a question that no longer applies', { flueType: 'Flueless', flow: 'PASS' }, 'Complete', '1/2'],
])('a section %s', (_, values, summary, answered) => {
  const is = readOnePageSection(flue, values);
  expect([is.summary, `${is.answered}/${is.questions}`]).toEqual([summary, answered]);
});

test('titles say what is optional among what is required', () => {
  expect(getOnePageFields(flue).map(({ title }) => title)).toEqual([
    'inspection',
    'flueType',
    'flueTests',
    'flow',
    'notes (optional)',
    'key',
    'careful',
  ]);
});

test('what hides with its group is not stored, nor what depended on it', () => {
  const chain = section(
    field('a'),
    field('b', unless('a', 'NO')),
    field('c', unless('b', 'NO')),
    field('ratio', {
      type: 'calculated',
      config: { formula: { operation: 'divide', args: { numerator: 'co', denominator: 'co2' } } },
    }),
    field('co'),
    field('co2'),
  );
  const save = (values: Values) =>
    saveOnePageSection({ sections: {} }, chain, { values }).sections.checks;
  expect(save({ a: 'NO', b: 'YES', c: 'YES' })).toEqual({ a: 'NO' });
  expect(save({ a: 'YES', b: 'YES', c: 'x', co: '12', co2: '8', ratio: 'old' })).toEqual({
    a: 'YES',
    b: 'YES',
    c: 'x',
    co: '12',
    co2: '8',
    ratio: '1.5000',
  });
  expect(save({ a: 'YES', co: '', co2: '8', ratio: '1.5000' })).toEqual({ a: 'YES', co2: '8' });
  expect(save({ a: '' })).toBeUndefined();
});

test('an appliance opens with its defaults, is stored with its key, and the last one leaves nothing', () => {
  const appliances = getSection(landlord as object as SheetDefinition, 'appliances')!;
  const values = openOnePageSection(appliances, {}, 'k1');
  expect(values).toMatchObject({ key: 'k1', landlordsAppliance: 'YES' });
  expect(readOnePageSection(appliances, values).hasValues).toBe(false);

  const edit = { values: { ...values, applianceType: 'Hob' }, itemKey: 'k1' };
  const report = saveOnePageSection({ sections: {} }, appliances, edit);
  expect(report.sections.appliances).toEqual({
    items: [{ key: 'k1', landlordsAppliance: 'YES', applianceType: 'Hob' }],
  });
  expect(deleteOnePageItem(report, 'appliances', 'k1')).toEqual({ sections: {} });
});
