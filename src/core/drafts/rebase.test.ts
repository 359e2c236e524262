import { expect, test } from 'vitest';
import { isSame, rebase } from './rebase';

const hob = { key: 'a', type: 'Hob', isSafe: 'YES' };
const boiler = { key: 'b', type: 'Boiler', isSafe: 'YES' };
const fire = { key: 'c', type: 'Fire', isSafe: 'NO' };

test.each<[string, object, object, object, object]>([
  [
    'of different fields both changes stand',
    { comment: 'Thanks', lines: ['Tap'] },
    { comment: '', lines: ['Tap'] },
    { comment: '', lines: ['Valve'] },
    { comment: 'Thanks', lines: ['Valve'] },
  ],
  [
    "of the same field the engineer's stands",
    { lines: ['Tap', 'Valve'] },
    { lines: ['Tap'] },
    { lines: ['Boiler'] },
    { lines: ['Tap', 'Valve'] },
  ],
  [
    'what was taken back stays so',
    {},
    { notes: 'Dog' },
    { notes: 'Dog', town: 'Otley' },
    { town: 'Otley' },
  ],
  [
    'of a list, item by item',
    { items: [{ ...hob, type: 'Cooker' }, fire] },
    { items: [hob, boiler] },
    { items: [{ ...hob, isSafe: 'NO' }, boiler] },
    { items: [{ ...hob, type: 'Cooker', isSafe: 'NO' }, fire] },
  ],
])('%s', (_, changed, from, now, merged) => {
  expect(rebase(changed, from, now)).toEqual(merged);
});

test('an empty row is as good as none, and "No" is an answer', () => {
  expect(isSame({ name: '', rows: [{ town: '' }] }, {})).toBe(true);
  expect(isSame({ isSafe: false }, {})).toBe(false);
});
