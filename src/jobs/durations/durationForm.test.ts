import { describe, expect, test } from 'vitest';
import { changeStart, formatStart, toDurationInput, toStart } from './durationForm';

describe('the start time form', () => {
  const empty = { startLabel: '' };
  const full = { startLabel: 'after', hour: 9, minute: 30 };

  test.each([
    ['a first hour means "at" the full hour', empty, { hour: 8 }, 'at 08:00'],
    ['an hour keeps label and minute', full, { hour: 8 }, 'after 08:30'],
    ['a label alone is no start yet', empty, { startLabel: 'before' }, ''],
    ['no label clears all', full, { startLabel: '' }, ''],
    ['no hour clears all', full, { hour: undefined }, ''],
    ['no minute clears all', full, { minute: undefined }, ''],
  ])('%s', (_case, form, change, text) => {
    const changed = changeStart(form, change);
    expect(formatStart(changed)).toBe(text);
    if (form === full && !text) expect(changed).toEqual(empty);
  });
});

describe('saving', () => {
  const job = { duration: null, startLabel: 'at', startTime: '09:30:00' };
  const form = { ...toStart(job), duration: 60 };
  const removed = { duration: null, startLabel: null, startTime: null };

  test("the form opens with the job's start, or with what was chosen before", () => {
    const chosen = { startLabel: 'at', hour: 9, minute: 30 };
    expect(toStart(job, { startLabel: 'before', hour: 8, minute: 0 })).toEqual(chosen);
    expect(toStart(removed, chosen)).toEqual(chosen);
  });

  test('a duration leaves the start time as it is now, also a removed one', () => {
    const input = { duration: 60, startLabel: '', startTime: null };
    expect(toDurationInput('duration', form, removed, 90)).toEqual(input);
    expect(toDurationInput('duration', form, job, 90)).toEqual({ ...job, duration: 60 });
  });

  test('a start time leaves the duration as it is now', () => {
    const changed = { ...form, ...changeStart(form, { hour: 14 }) };
    expect(toDurationInput('start-time', changed, removed, 90)).toEqual({
      duration: 90,
      startLabel: 'at',
      startTime: '14:30:00',
    });
  });
});
