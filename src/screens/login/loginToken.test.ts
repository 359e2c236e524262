import { expect, test } from 'vitest';
import { readLoginToken } from './loginToken';

const NOW = new Date('2026-03-18T08:30:00Z');
const seconds = NOW.getTime() / 1000;
const token = (claims: object) => `e30.${btoa(JSON.stringify(claims))}.`;

test.each([
  [seconds - 1, true],
  [seconds, false],
  [0, false],
  [undefined, false],
])('a link that ends at %s has run out: %s', (exp, isExpired) => {
  expect(readLoginToken(token({ sub: 'sam', exp }), NOW)).toEqual({ userId: 'sam', isExpired });
});

test('a link that was cut off in the mail is no login link', () => {
  expect(() => readLoginToken('e30.eyJzdWI', NOW)).toThrow('Not a login token');
});
