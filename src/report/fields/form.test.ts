import { expect, test } from 'vitest';
import { createDraft } from '@/core/drafts/draft';
import { createForm, createFormOver, type FormValues } from './form';

test('a field takes its value along when it leaves, and starts anew when it comes back', () => {
  const draft = createDraft<FormValues>({ from: {}, values: { make: 'ideal' } });
  const form = createFormOver(draft);
  const leave = form.register('make');
  form.setValue('make', 'baxi');
  leave();
  expect(form.getState().values).toEqual({});
  form.register('make');
  expect(form.getState().values).toEqual({ make: 'ideal' });
  // The next form opens with it.
  expect(draft.getState().values).toEqual({ make: 'ideal' });
});

test('an answer stays when another field takes over its name', () => {
  const form = createForm();
  const leave = form.register('cost', { max: 200 });
  form.setValue('cost', '250');
  form.register('cost', { max: 300 });
  leave();
  expect(form.validate()).toBe(true);
  expect(form.getState().values).toEqual({ cost: '250' });
});

test('what the gateway refused counts until the field changes or is saved again', () => {
  const form = createForm();
  form.register('emailAddress');
  form.register('mobileNumber');
  form.addErrors({ emailAddress: 'No such address', mobileNumber: 'Too short' });
  form.setValue('emailAddress', 'jo@example.com');
  expect(form.getState().errors).toEqual({ mobileNumber: 'Too short' });
  expect(form.validate()).toBe(true);
});

test('leaving asks only while something would be lost', () => {
  const form = createForm({ notes: 'Ring first' });
  form.register('notes');
  form.register('town');
  expect(form.isChanged()).toBe(false);
  form.setValue('notes', '');
  expect(form.isChanged()).toBe(true);
  form.discard();
  expect(form.getValue('notes')).toBe('Ring first');
  expect(form.isChanged()).toBe(false);
});

test('what was typed before the phone ended the app is no safer than before', () => {
  const form = createFormOver(
    createDraft<FormValues>({ from: { notes: '' }, values: { notes: 'Ring first' } }),
  );
  form.register('notes');
  expect(form.getValue('notes')).toBe('Ring first');
  expect(form.isChanged()).toBe(true);
});

test('what the app fills in is nothing to lose, until the engineer changes it', () => {
  const form = createForm();
  form.register('customerName');
  form.fillIn('customerName', 'Jo Bloggs');
  expect(form.isChanged()).toBe(false);
  form.setValue('customerName', 'Sam Bloggs');
  expect(form.isChanged()).toBe(true);
});

test('a list names each wrong row, and forgets one that goes', () => {
  const form = createForm();
  form.register('labour', {
    checkRow: ({ hours }) => ({ hours: hours ? undefined : 'ENTER HOURS' }),
  });
  form.setValue('labour', [{ hours: '1' }, { hours: '' }]);
  expect(form.getState().errors).toEqual({ 'labour[1].hours': 'ENTER HOURS' });
  form.setValue('labour', [{ hours: '1' }]);
  expect(form.validate()).toBe(true);
  form.setValue('labour', []);
  expect(form.isChanged()).toBe(false);
});

test('what is wrong between two fields can be mended at either', () => {
  const form = createForm({ rateType: 'ooh', hours: '2' });
  form.register('rateType', {
    check: (rate, { hours }) => (rate === 'ooh' && Number(hours) > 1.5 ? 'Too long' : undefined),
  });
  form.register('hours');
  expect(form.validate()).toBe(false);
  form.setValue('hours', '1');
  expect(form.getState().errors).toEqual({});
});

test('a calculated value follows what it is made of, and others follow it', () => {
  const form = createForm({ gas: '0.1', minutes: '', rate: '', heat: '' });
  form.register('gas');
  form.register('minutes');
  form.register('rate', {
    formula: { operation: 'divide', args: { numerator: 'gas', denominator: 'minutes' } },
  });
  form.register('heat', {
    formula: { operation: 'multiply', args: { field: 'rate', multiplier: 600 } },
  });
  form.setValue('minutes', '2');
  expect(form.getState().values).toMatchObject({ rate: '0.0500', heat: '30.0000' });

  // Typed over, it stays until the next change; a division by zero changes nothing.
  form.setValue('rate', '0.06');
  form.setValue('minutes', '0');
  expect(form.getState().values).toMatchObject({ rate: '0.06', heat: '36.0000' });
});
