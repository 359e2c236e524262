import { expect, test } from 'vitest';
import { createForm } from './form';

test('a field takes its value along when it leaves, and starts anew when it comes back', () => {
  const form = createForm({ make: 'ideal' });
  const leave = form.register('make');
  form.setValue('make', 'baxi');
  leave();
  expect(form.getState().values).toEqual({});
  form.register('make');
  expect(form.getState().values).toEqual({ make: 'ideal' });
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
  form.markKept();
  expect(form.isChanged()).toBe(false);
});

test('what was typed before the phone ended the app is no safer than before', () => {
  const form = createForm({ notes: 'Ring first' }, { notes: '' });
  form.register('notes');
  expect(form.getValue('notes')).toBe('Ring first');
  expect(form.isChanged()).toBe(true);
});
