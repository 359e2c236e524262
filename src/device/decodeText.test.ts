import { expect, test } from 'vitest';
import { decodeText } from './decodeText';

test.each([
  ['as Excel saves it on Windows', Buffer.from('Zo\xeb\x92s \x8e\x9f, \xa35 or \x806', 'latin1')],
  ['as everybody else does', Buffer.from('\ufeffZoë’s ŽŸ, £5 or €6')],
])('the text of a file is read %s', (_, bytes) => {
  expect(decodeText(bytes)).toBe('Zoë’s ŽŸ, £5 or €6');
});
