import { expect, test } from 'vitest';
import type { SectionDefinition } from '../sheet/definition';
import type { Report } from '../sheet/report';
import {
  openSectionForm,
  readOpenSection,
  toSectionQuestion,
  type OpenSection,
} from './openSectionForm';

const section: SectionDefinition = {
  name: 'appliances',
  type: 'appliances',
  config: { many: true },
  fields: [
    { name: 'key', type: 'uuid', title: '' },
    { name: 'notes', type: 'string', title: 'Notes' },
  ] as SectionDefinition['fields'],
};
const hob = { key: 'a', type: 'Hob', isSafe: 'YES' };
const toReport = (...items: object[]): Report => ({ sections: { appliances: { items } } });

test.each<[string, Report, string[]]>([
  ['that was deleted elsewhere is there whole, and is asked about', toReport(hob), ['key']],
  ['that is new is merely not there yet', toReport(), []],
])('an item %s', (_, found, clashes) => {
  const opened: OpenSection = { name: 'appliances', itemKey: 'a' };
  const { form, read } = openSectionForm(section, found, opened);
  form.setValue('notes', 'New seal');
  const again = readOpenSection(section, toReport({ key: 'b' }), read());
  expect(again.clashes).toEqual(clashes);
  expect(again.values).toEqual({ ...(clashes.length ? hob : { key: 'a' }), notes: 'New seal' });
});

test('an answer that was taken back asks nothing, a first one does', () => {
  const why = {
    name: 'why',
    type: 'string',
    title: 'Why?',
    __typename: 'Field',
    omitIfNotRequired: true,
    requires: [{ rule: 'fieldIsOneOf', args: { field: 'isSafe', values: ['NO'] } }],
  };
  const asking = { ...section, fields: [...section.fields!, why] } as SectionDefinition;
  const open = (itemKey?: string) =>
    openSectionForm(asking, toReport(hob), { name: 'appliances', itemKey });
  const { form, isChanged } = open(hob.key);
  form.setValue('isSafe', 'NO');
  form.setValue('why', 'Leaks');
  expect(isChanged()).toBe(true);
  form.setValue('isSafe', 'YES');
  expect(isChanged()).toBe(false);

  const added = open();
  added.form.register('isSafe');
  added.form.setValue('isSafe', 'NO');
  expect(added.isChanged()).toBe(true);
});

test.each([
  ['photos', 'Changed meanwhile'],
  ['key', 'Deleted meanwhile'],
])('a clash of "%s" in the section "photos" asks: %s', (name, title) => {
  expect(toSectionQuestion({ ...section, name: 'photos' }, new Set([name])).title).toBe(title);
});
