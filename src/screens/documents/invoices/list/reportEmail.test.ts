import { expect, test } from 'vitest';
import { splitAddresses } from './reportEmail';

test.each([
  ['ada@a.uk, bob@b.uk;cy@c.uk', ['ada@a.uk', 'bob@b.uk', 'cy@c.uk']],
  [' ada@a.uk\nbob@b.uk | cy@c.uk:', ['ada@a.uk', 'bob@b.uk', 'cy@c.uk']],
  [' ,;', []],
  ['', []],
])('%j holds the addresses %j', (text, addresses) => {
  expect(splitAddresses(text)).toEqual(addresses);
});
