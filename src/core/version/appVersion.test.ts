import { expect, test } from 'vitest';
import { isVersionCompatible, readRelease } from './appVersion';

test.each([
  ['1.5.13', { minAppVersion: '1.5.0' }, true],
  ['1.5.13', { maxAppVersion: '1.5.12' }, false],
  ['1.5.13', { minAppVersion: '1.5.0', maxAppVersion: '2.0.0' }, true],
  ['1.5.13', {}, true],
  ['local', { minAppVersion: '9.0.0' }, true],
  [undefined, { minAppVersion: '1.0.0' }, false],
  ['next', { maxAppVersion: '1.0.0' }, false],
])('version %s within %o: %s', (version, range, isCompatible) => {
  expect(isVersionCompatible(version, range)).toBe(isCompatible);
});

test.each([
  ['com.zervio.app@1.5.13+0123456ab', '1.5.13', '0123456ab'],
  ['com.zervio.app@local', 'local', undefined],
  ['com.zervio.app', undefined, undefined],
])('%s is version %s of commit %s', (release, version, hash) => {
  expect(readRelease(release)).toEqual({ version, hash });
});
