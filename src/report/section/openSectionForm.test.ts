import { expect, test } from 'vitest';
import type { SectionDefinition } from '../sheet/definition';
import type { Report } from '../sheet/report';
import { openSectionForm, readOpenSection, type OpenSection } from './openSectionForm';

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
  ['that was deleted elsewhere is there whole, and is asked about', toReport(hob), ['appliances']],
  ['that is new is merely not there yet', toReport(), []],
])('an item %s', (_, found, clashes) => {
  const opened: OpenSection = { name: 'appliances', itemKey: 'a' };
  const { form, read } = openSectionForm(section, found, opened);
  form.setValue('notes', 'New seal');
  const again = readOpenSection(section, toReport({ key: 'b' }), read());
  expect(again.clashes).toEqual(clashes);
  expect(again.values).toEqual({ ...(clashes.length ? hob : { key: 'a' }), notes: 'New seal' });
});
