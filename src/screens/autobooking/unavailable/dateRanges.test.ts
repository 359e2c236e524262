import { expect, test } from 'vitest';
import { createDraft } from '@/core/drafts/draft';
import {
  calculateUpdates,
  findProblems,
  toForm,
  toRow,
  toSent,
  withStored,
  type DaysForm,
  type SavedRange,
} from './dateRanges';

const days = (startDate: string, endDate: string, updateAutobookAvailability = true) => ({
  startDate,
  endDate,
  updateAutobookAvailability,
});

test.each([
  [days('', ''), undefined, undefined],
  [days('', '2026-03-20'), 'Date cannot be empty', undefined],
  [days('2026-03-20', ''), undefined, 'Date cannot be empty'],
  [days('2026-03-10', '2026-03-18'), undefined, undefined],
  [days('2026-03-10', '2026-03-17'), undefined, 'End date cannot be in the past'],
  [days('2026-03-20', '2026-03-20'), undefined, 'End date must be after start date'],
  [days('2026-04-30', '2026-05-01'), undefined, undefined],
  // 70 days, with the clocks changing in between.
  [days('2026-03-20', '2026-05-29'), undefined, undefined],
  [days('2026-03-20', '2026-05-30'), undefined, '10 weeks is the maximum per row'],
  [days('2026-03-20', '2027-03-20', false), undefined, undefined],
])('on 18 March, %j is told %j and %j', (row, start, end) => {
  expect(findProblems(row, '2026-03-18')).toEqual({ startDate: start, endDate: end });
});

const saved = (id: string, range = days('2026-04-01', '2026-04-03')): SavedRange => ({
  ...range,
  id,
  status: 'synced',
  createdAt: '2026-03-17T08:00:00Z',
});
const now = new Date('2026-03-18T09:00:00Z');
const easter = saved('easter');
const row = toRow(easter, now);
const { rangeId: _, ...again } = row;
const calloutsOnly = { ...again, updateAutobookAvailability: false };
const may = days('2026-05-01', '2026-05-04');

test.each([
  ['nothing changed', [easter], [row], [], []],
  ['a new row', [easter], [row, may], [may], []],
  ['a new row twice', [easter], [row, may, may], [may], []],
  ['an empty row', [easter], [row, days('', '')], [], []],
  ['a deleted row', [easter], [], [], ['easter']],
  ['deleted, and entered again', [easter], [again], [again], ['easter']],
  ['entered again, and still there', [easter], [row, again], [], []],
  ['the same days for other work', [easter], [row, calloutsOnly], [calloutsOnly], []],
  ['saved twice', [easter, saved('double')], [row, { ...row, rangeId: 'double' }], [], ['double']],
])('%s', (_case, ranges, rows, added, removed) => {
  const updates = calculateUpdates(ranges, rows);
  expect(updates.added).toEqual(added);
  expect(updates.removed.map(({ id }) => id)).toEqual(removed);
});

const early = days('2026-03-19', '2026-03-20');
const found = saved('found', early);

test.each([
  ['deleted and entered again', [easter], [], again, [easter], [again], ['easter']],
  ['entered here and on another phone', [], [], again, [easter], [], []],
  ['deleted unheard, then entered again', [easter], [[]], again, [], [again], []],
  ['deleted in vain, then entered again', [easter], [[]], again, [easter], [again], ['easter']],
  ['added unheard, then changed', [easter], [[early]], again, [found], [again], ['found']],
])('a range that was %s', (_case, known, unheard, typed, stored, added, removed) => {
  const from = toForm(known);
  const draft = createDraft<DaysForm>({ from, values: from });
  // All that was saved before the last "Save" has been deleted on the form.
  for (const ranges of [...unheard, [typed]]) {
    const rows = ranges.map((range) => ({ ...range, key: 'new' }));
    draft.update({ values: toSent({ rows, rangeIds: {} }) });
    draft.loseAnswer();
  }
  draft.putOn(toForm(stored));
  const updates = calculateUpdates(stored, withStored(draft.getState().values, stored, now));
  expect(updates.added).toMatchObject(added);
  expect(updates.removed.map(({ id }) => id)).toEqual(removed);
});

test('of a range that is stored twice one can be deleted, also unheard', () => {
  const stored = [easter, saved('double')];
  const from = toForm(stored);
  const draft = createDraft<DaysForm>({ from, values: from });
  draft.change(toSent({ rows: [from.rows[1]], rangeIds: { double: true } }));
  const update = (ranges: SavedRange[]) =>
    calculateUpdates(ranges, withStored(draft.getState().values, ranges, now));
  expect(update(stored)).toEqual({ added: [], removed: [easter] });
  draft.loseAnswer();
  draft.putOn(toForm([stored[1]]));
  expect(update([stored[1]])).toEqual({ added: [], removed: [] });
});

test.each([
  ['pending', '2026-03-17T08:00:00Z', true],
  ['pending', '2026-03-17T10:00:00Z', false],
  ['synced', '2026-03-01T08:00:00Z', false],
])('%s since %s: failed to sync is %s', (status, createdAt, failed) => {
  expect(toRow({ ...easter, status, createdAt }, now).failedToSync).toBe(failed);
});
