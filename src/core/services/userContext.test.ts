import { expect, test } from 'vitest';
import { isSuppressed } from './userContext';

const staff = { is_internal_user: '1' };
const impersonated = { is_being_impersonated: '1' };

test.each([
  ['staff', 'production', staff, { analytics: true, recorder: false }],
  ['staff', 'local', staff, { analytics: false, recorder: false }],
  ['impersonated', 'production', impersonated, { analytics: true, recorder: true }],
  ['impersonated', 'local', impersonated, { analytics: false, recorder: true }],
  ['an engineer', 'production', { is_internal_user: '0' }, { analytics: false, recorder: false }],
])('what is kept from outside services about %s in %s', (_, environment, context, kept) => {
  expect({
    analytics: isSuppressed('analytics', context, environment),
    recorder: isSuppressed('recorder', context, environment),
  }).toEqual(kept);
});
