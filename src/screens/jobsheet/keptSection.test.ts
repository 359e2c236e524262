import { expect, test } from 'vitest';
import { createForm } from '@/report/fields/form';
import { restore, toKept } from './keptSection';

test('a section opens as it was left, also with what had been taken back', () => {
  const stored = { result: 'AT RISK', isLabelled: true, assetNumber: 'A-1' };
  const form = createForm(stored);
  form.register('result');
  form.register('isLabelled');
  form.change({ result: 'SAFE', isLabelled: undefined });

  const kept = JSON.parse(JSON.stringify(toKept(form)));
  expect(restore(stored, kept)).toEqual({ result: 'SAFE', assetNumber: 'A-1' });
});
