import { expect, test } from 'vitest';
import { toTarget } from './target';

const save = (id: string, startDateTime: string, isAvailable: boolean) =>
  toTarget('SetAvailabilities', {
    updates: [{ id, isAvailable, dateTimeWindow: { startDateTime } }],
  });
const saved = save('monday-08', '2026-03-16T08:00:00.000Z', true);

test.each([
  ['the same slot', 'monday-08', '2026-03-16T08:00:00.000Z', true],
  ['the same slot a week later', 'monday-08', '2026-03-23T08:00:00.000Z', false],
  ['another slot', 'monday-12', '2026-03-16T12:00:00.000Z', false],
])('a later save sets %s', (_, id, start, isSame) => {
  expect(save(id, start, false) === saved).toBe(isSame);
});
