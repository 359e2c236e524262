import { expect, test } from 'vitest';
import { nullify } from './nullify';

test('an unset field reaches the gateway as null', () => {
  const sent = JSON.stringify(nullify({ a: undefined, b: null, c: 0, d: { e: undefined } }));
  expect(sent).toBe('{"a":null,"b":null,"c":0,"d":{}}');
});
