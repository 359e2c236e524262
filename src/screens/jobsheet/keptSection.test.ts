import { expect, test } from 'vitest';
import { createForm } from '@/report/fields/form';
import type { SectionDefinition } from '@/report/sheet/definition';
import { isMissing, restore, toKept } from './keptSection';

test('a section opens as it was left, also with what had been taken back', () => {
  const stored = { result: 'AT RISK', isLabelled: true, assetNumber: 'A-1' };
  const form = createForm(stored);
  form.register('result');
  form.register('isLabelled');
  form.change({ result: 'SAFE', isLabelled: undefined });

  const kept = JSON.parse(JSON.stringify(toKept(form)));
  expect(restore(stored, kept)).toEqual({ result: 'SAFE', assetNumber: 'A-1' });
});

test.each([
  ['SAFE', false],
  ['AT RISK', true],
])('of a sheet with "SAFE" and "%s" on the phone something is missing: %s', (result, missing) => {
  const report = { sections: { outcome: { result: 'SAFE', assetNumber: 'A-1' } } };
  const section = { name: 'outcome', type: 'data-capture' } as SectionDefinition;
  const kept = { values: { result, notes: '' }, names: ['result', 'notes'] };
  expect(isMissing(report, section, kept)).toBe(missing);
});
