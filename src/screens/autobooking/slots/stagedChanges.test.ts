import { expect, test } from 'vitest';
import { stageChange } from './stagedChanges';

const change = (startDateTime: string, isAvailable: boolean) => ({
  type: 'updateLocalModifications' as const,
  payload: { id: 'monday-08', startDateTime, endDateTime: '', isAvailable },
});

test('a slot is staged once, with its latest change last', () => {
  const staged = [
    change('2026-03-16', true),
    change('2026-03-23', true),
    change('2026-03-16', false),
  ].reduce(stageChange, []);
  expect(staged.map(({ startDateTime, isAvailable }) => [startDateTime, isAvailable])).toEqual([
    ['2026-03-23', true],
    ['2026-03-16', false],
  ]);
  expect(stageChange(staged, { type: 'clearLocalAvailabilities' })).toEqual([]);
});
