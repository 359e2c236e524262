import { expect, test } from 'vitest';
import { isSame, rebase } from './rebase';

const hob = { key: 'a', type: 'Hob', isSafe: 'YES' };
const boiler = { key: 'b', type: 'Boiler', isSafe: 'YES' };
const fire = { key: 'c', type: 'Fire', isSafe: 'NO' };

/** A second row got through unheard. */
const added = {
  from: { items: [{ id: '1', text: 'Mill' }, { text: 'Barn' }] },
  now: {
    items: [
      { id: '1', text: 'Mill' },
      { id: '2', text: 'Barn' },
    ],
  },
};

type Case = { from: object; changed: object; now: object; merged: object; clashes?: string[] };

test.each<[string, Case]>([
  [
    'of different fields both changes stand',
    {
      from: { comment: '', items: ['Tap'] },
      changed: { comment: 'Thanks', items: ['Tap'] },
      now: { comment: '', items: ['Valve'] },
      merged: { comment: 'Thanks', items: ['Valve'] },
    },
  ],
  [
    "of the same field the engineer's stands, and is named",
    {
      from: { items: ['Tap'] },
      changed: { items: ['Tap', 'Valve'] },
      now: { items: ['Boiler'] },
      merged: { items: ['Tap', 'Valve'] },
      clashes: ['items'],
    },
  ],
  [
    'both may have changed it alike',
    {
      from: { town: 'Otley' },
      changed: { town: 'Leeds' },
      now: { town: 'Leeds' },
      merged: { town: 'Leeds' },
    },
  ],
  [
    'a row that was added got through after all',
    {
      from: { items: [{ id: '1', text: 'Tap' }] },
      changed: { items: [{ id: '1', text: 'Tap' }, { text: 'Valve' }] },
      now: {
        items: [
          { id: '1', text: 'Tap' },
          { id: '2', text: 'Valve' },
        ],
      },
      merged: {
        items: [
          { id: '1', text: 'Tap' },
          { id: '2', text: 'Valve' },
        ],
      },
    },
  ],
  [
    'rows that were changed after they got through keep their ids',
    {
      from: { items: [{ text: 'Tap' }, { text: 'Valve' }, { text: 'Pipe' }] },
      changed: { items: [{ text: 'Valve' }, { text: 'Two taps' }, { text: 'Valve' }] },
      now: {
        items: [
          { id: '1', text: 'Tap' },
          { id: '2', text: 'Valve' },
          { id: '3', text: 'Pipe' },
        ],
      },
      merged: {
        items: [{ id: '2', text: 'Valve' }, { text: 'Two taps' }, { id: '3', text: 'Valve' }],
      },
    },
  ],
  [
    "in a deleted row's place another doesn't get its id",
    {
      ...added,
      changed: { items: [{ text: 'Barn, rear' }] },
      merged: { items: [{ text: 'Barn, rear' }] },
    },
  ],
  [
    'an id that a row has already goes to no other',
    {
      ...added,
      changed: { items: [{ id: '2', text: 'Barn, rear' }, { text: 'Shop' }] },
      merged: { items: [{ id: '2', text: 'Barn, rear' }, { text: 'Shop' }] },
    },
  ],
  [
    'a row that has moved keeps its id',
    {
      ...added,
      changed: { items: [{ text: 'Shop' }, { id: '1', text: 'Mill, rear' }] },
      merged: { items: [{ text: 'Shop' }, { id: '1', text: 'Mill, rear' }] },
    },
  ],
  [
    'what was taken back stays so',
    {
      from: { notes: 'Dog' },
      changed: {},
      now: { notes: 'Dog', town: 'Otley' },
      merged: { town: 'Otley' },
    },
  ],
  [
    'of a list that both have begun, all items',
    {
      from: {},
      changed: { items: [hob] },
      now: { items: [boiler] },
      merged: { items: [boiler, hob] },
    },
  ],
  [
    'of a list, item by item',
    {
      from: { items: [hob, boiler] },
      changed: { items: [{ ...hob, type: 'Cooker' }, fire] },
      now: { items: [{ ...hob, isSafe: 'NO' }, boiler] },
      merged: { items: [{ ...hob, type: 'Cooker', isSafe: 'NO' }, fire] },
    },
  ],
  [
    'what one side deleted and the other changed, whole',
    {
      from: { items: [hob, boiler, fire] },
      changed: { items: [{ ...hob, notes: 'New seal' }, fire] },
      now: { items: [{ ...boiler, isSafe: 'NO' }, fire] },
      merged: { items: [fire, { ...hob, notes: 'New seal' }] },
      clashes: ['items/b', 'items/a'],
    },
  ],
  [
    'two that were begun apart are never mixed',
    {
      from: {},
      changed: { applianceKey: 'a', type: 'Boiler', pressure: '20.1' },
      now: { applianceKey: 'b', type: 'Boiler', isSafe: 'NO' },
      merged: { applianceKey: 'a', type: 'Boiler', pressure: '20.1' },
      clashes: [''],
    },
  ],
])('%s', (_, { from, changed, now, merged, clashes = [] }) => {
  const named: string[] = [];
  expect(rebase(changed, from, now, (path) => named.push(path.join('/')))).toEqual(merged);
  expect(named).toEqual(clashes);
});

test('an empty row is as good as none, and "No" is an answer', () => {
  expect(isSame({ name: '', rows: [{ town: '' }] }, {})).toBe(true);
  expect(isSame({ isSafe: false }, {})).toBe(false);
});
