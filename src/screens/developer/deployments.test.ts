import { expect, test } from 'vitest';
import { toDeployments, type DeploymentEntry } from './deployments';

const entry = (name: string, range?: string): DeploymentEntry => ({
  name,
  key: `key-${name}`,
  latest_release: range === undefined ? null : { target_binary_range: range },
});
const entries = [
  entry('production', '>=1.5.0'),
  entry('next', '>=1.6.0'),
  entry('without release'),
  entry('exactly', '1.5.0'),
  entry('older', '>=1.4.0'),
];

test.each([
  ['1.5.0', undefined, ['production', 'older']],
  ['1.4.9', undefined, ['older']],
  ['1.5.0', 'key-production', ['older']],
  ['1.5.0', 'key-unknown', ['production', 'older']],
])('version %s running %s can switch to %j', (version, key, names) => {
  const { current, others } = toDeployments(entries, { version, key });
  expect(others.map(({ name }) => name)).toEqual(names);
  expect(current?.key).toBe(key === 'key-production' ? key : undefined);
});

test('a list with a malformed version offers nothing', () => {
  expect(() => toDeployments([...entries, entry('odd', '>=1.5')], { version: '1.5.0' })).toThrow();
});
