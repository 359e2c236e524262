import type { ApolloClient } from '@apollo/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { emptyDrawer } from '@/core/drafts/drawer';
import type { Report, Values } from '@/report/sheet/report';
import { findUnsent, hasClashes, keepEdited, sendSections, withUnsent } from './unsent';

/** A gateway that takes one report after the other, with what goes wrong next. */
const sheet = vi.hoisted(() => ({
  stored: { sections: {} } as Report,
  faults: [] as ('lose request' | 'lose answer')[],
  writes: 0,
  asked: [] as string[],
  /** The button that is pressed: "Cancel", "Take theirs" or "Save mine". */
  answer: 2,
}));
vi.mock('@/device/storage', () => ({ storage: { write: async () => {}, remove: async () => {} } }));
vi.mock('@/device/ask', () => ({
  ask: async (_: string, message: string) => {
    sheet.asked.push(message);
    return sheet.answer;
  },
}));
vi.mock('@/report/uploads/uploadImage', () => ({
  async withSentPictures(_: unknown, { photo, ...values }: Values) {
    if (photo === 'broken') throw new Error('No photo');
    return photo ? { ...values, photo: `sent ${photo}` } : values;
  },
}));
vi.mock('@/report/writer', () => {
  let last: Promise<unknown> = Promise.resolve();
  async function send(change: (report: Report) => Report | undefined) {
    sheet.writes += 1;
    const report = change(sheet.stored);
    await Promise.resolve();
    if (!report) return undefined;
    const fault = sheet.faults.shift();
    if (fault !== 'lose request') sheet.stored = report;
    if (fault) throw new Error('No connection');
    return report;
  }
  function write(_: string, change: (report: Report) => Report | undefined) {
    const written = last.then(() => send(change));
    last = written.catch(() => {});
    return written;
  }
  return { getReportWriter: () => ({ write }) };
});

beforeEach(() => {
  emptyDrawer('jo');
  Object.assign(sheet, {
    stored: { sections: {} },
    faults: [],
    writes: 0,
    asked: [],
    answer: 2,
  });
});

const unsent = () => findUnsent('job-1');
const send = (drafts = unsent()) => sendSections({} as ApolloClient, 'sheet-1', drafts);

/** "Save" on the page, which shows what is stored with all that is unsent. */
function save(sections: Report['sections']) {
  const shown = withUnsent(sheet.stored, unsent());
  const edited = { sections: { ...shown.sections, ...sections } };
  return keepEdited({ owner: 'jo', jobId: 'job-1', stored: sheet.stored, shown, edited });
}

test('what failed goes out later, over what the gateway has by then; without a line one try is enough', async () => {
  sheet.stored = { sections: { notes: { text: 'old' } } };
  sheet.faults = ['lose request'];
  save({ notes: { text: 'Cold' }, costs: { labour: [1] }, fault: { code: 'F1' } });
  await expect(send()).rejects.toThrow('No connection');
  expect([sheet.writes, unsent().length]).toEqual([1, 3]);

  const stored = { notes: { text: 'old', parking: 'Yard' }, checks: { flue: 'PASS' } };
  sheet.stored = { sections: stored };
  save({ notes: { text: 'Colder', parking: 'Yard' } });
  await send();
  expect(sheet.stored.sections).toEqual({
    ...stored,
    notes: { text: 'Colder', parking: 'Yard' },
    costs: { labour: [1] },
    fault: { code: 'F1' },
  });
  expect([unsent(), sheet.asked]).toEqual([[], []]);
});

test('where somebody else has changed the same, that section alone waits for the engineer', async () => {
  sheet.stored = { sections: { notes: { text: 'old' } } };
  save({ notes: { text: 'mine' }, costs: { labour: [1] } });
  sheet.stored = { sections: { notes: { text: 'theirs' } } };
  sheet.answer = 0;
  await send();
  expect(sheet.stored.sections).toEqual({ notes: { text: 'theirs' }, costs: { labour: [1] } });
  expect(unsent().map(hasClashes)).toEqual([true]);

  sheet.answer = 2;
  await send();
  expect([sheet.stored.sections.notes, unsent()]).toEqual([{ text: 'mine' }, []]);
  expect(sheet.asked).toEqual([
    expect.stringContaining(': notes.'),
    expect.stringContaining(': notes.'),
  ]);
});

test('what was given up for theirs is not sent by a "Submit" that is on its way', async () => {
  sheet.stored = { sections: { notes: { text: 'old' } } };
  save({ notes: { text: 'mine' } });
  sheet.stored = { sections: { notes: { text: 'theirs' } } };
  sheet.answer = 1;
  await Promise.all([send(), send()]);
  expect([sheet.stored.sections.notes, unsent()]).toEqual([{ text: 'theirs' }, []]);
});

test('what got through without an answer is nobody else’s change', async () => {
  sheet.stored = { sections: { notes: { text: 'old' } } };
  sheet.faults = ['lose answer'];
  const drafts = save({ notes: { text: 'Cold' } });
  await expect(send(drafts)).rejects.toThrow('No connection');
  drafts[0].change({ text: 'Colder' });
  await send();
  expect([sheet.stored.sections.notes, sheet.asked]).toEqual([{ text: 'Colder' }, []]);
});

test('a section that is saved again while it is on its way ends as it was saved last', async () => {
  const first = send(save({ notes: { text: 'Cold' } }));
  await Promise.resolve();
  const second = send(save({ notes: { text: 'Colder', parking: 'Yard' } }));
  await Promise.all([first, second]);
  expect(sheet.stored.sections).toEqual({ notes: { text: 'Colder', parking: 'Yard' } });
  expect([unsent(), sheet.asked]).toEqual([[], []]);
});

test('a photo goes before its section, and holds up no other', async () => {
  save({ appliances: { photo: 'broken' }, notes: { text: 'Cold' }, checks: { photo: 'flue' } });
  await expect(send()).rejects.toThrow('No photo');
  expect(sheet.stored.sections).toEqual({
    notes: { text: 'Cold' },
    checks: { photo: 'sent flue' },
  });
  expect(unsent()).toHaveLength(1);
});

test('an emptied section leaves the report', async () => {
  sheet.stored = { sections: { notes: { text: 'old' }, costs: { labour: [1] } } };
  save({ notes: undefined });
  expect(withUnsent(sheet.stored, unsent())).toEqual({ sections: { costs: { labour: [1] } } });
  await send();
  expect(sheet.stored).toEqual({ sections: { costs: { labour: [1] } } });
});
