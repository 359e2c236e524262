import { expect, test } from 'vitest';
import { jobFields } from './jobFields';

test.each([
  ['EX1 1EX', true],
  ['sw1a1aa', true],
  ['12345', false],
  ['EX1', false],
])('the postcode %s is accepted: %s', (postcode, accepted) => {
  const { config } = jobFields.find(({ name }) => name === 'postcode')!;
  expect('regex' in config && new RegExp(config.regex!).test(postcode)).toBe(accepted);
});
