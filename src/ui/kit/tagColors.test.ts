import { expect, test } from 'vitest';
import { getTagStyleKey } from './tagColors';

test.each([
  ['teal', 'teal'],
  // A colour of texts, not of tags.
  ['navy', 'grey'],
  ['toString', 'grey'],
  ['', 'grey'],
  [undefined, 'grey'],
])('a tag that the server styles "%s" is %s', (style, color) => {
  expect(getTagStyleKey(style)).toBe(color);
});
