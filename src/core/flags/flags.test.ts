/*
 * Checks how a user becomes a flag context, with and without somebody signed in, and how changed
 * flags are worded.
 */
import { expect, test } from 'vitest';
import { describeChanges, toUserContext } from './flags';

test('flags are decided by who is signed in', () => {
  const context = { email_address: 'sam@example.com', is_internal_user: '0' };
  expect(toUserContext({ userId: '7', context, extraClaims: {} }, '1.5.13')).toEqual({
    identifier: '7',
    email: 'sam@example.com',
    custom: { ...context, app_version: '1.5.13' },
  });
  expect(toUserContext(undefined, '1.5.13')).toEqual({
    identifier: '',
    email: undefined,
    custom: { app_version: '1.5.13' },
  });
});

test('only what changed is told', () => {
  const before = { devTools: true, newModal: true };
  // The unchanged devTools is left out; greeting, absent before, differs from undefined and so
  // counts as changed.
  const after = { devTools: true, newModal: false, greeting: 'hello' };
  expect(describeChanges(before, after)).toBe('newModal - OFF, greeting - hello');
});
