import { expect, test } from 'vitest';
import type { Report, Values } from '@/report/sheet/report';
import {
  createUnsentSections,
  findChanged,
  putSections,
  type Edit,
  type Sections,
} from './unsentSections';

/** A gateway that takes one report after the other, and fails as often as it is told to. */
function startSheet(stored: Report) {
  const sheet = {
    stored,
    failures: 0,
    kept: {} as Sections,
    asked: [] as string[][],
    answer: true,
  };
  let last: Promise<unknown> = Promise.resolve();
  const unsent = createUnsentSections({
    write(change) {
      const written = last.then(async () => {
        const report = change(sheet.stored);
        await Promise.resolve();
        if (!report) return;
        if (sheet.failures-- > 0) throw new Error('No connection');
        sheet.stored = report;
      });
      last = written.catch(() => {});
      return written;
    },
    async sendPhotos({ picture, ...values }) {
      if (picture === 'broken') throw new Error('No photo');
      return picture ? { ...values, url: picture } : values;
    },
    async mayReplace(names) {
      sheet.asked.push(names);
      return sheet.answer;
    },
    keep: (sections) => (sheet.kept = sections),
  });
  return { sheet, unsent };
}

const notes = { text: 'Cold radiators' };
const toNew = (is: Values): Edit => ({ was: null, is });
const costs = { labour: [{ name: 'Pump', hours: 1 }] };

test('a section that failed goes out with the next, over what the gateway has by then', async () => {
  const { sheet, unsent } = startSheet({ sections: { notes: { text: 'old' } } });
  sheet.failures = 1;
  const sections = { notes: { was: { text: 'old' }, is: notes } };
  unsent.add(sections);
  await expect(unsent.send()).rejects.toThrow('No connection');
  expect(unsent.getState()).toEqual({ sections, isSending: false });
  expect(sheet.kept).toEqual(sections);

  const stored = { notes: { text: 'old', parking: 'Yard' }, checks: { flue: 'PASS' } };
  sheet.stored = { sections: stored };
  unsent.add({ costs: toNew(costs) });
  await unsent.send();
  expect(sheet.stored.sections).toEqual({ ...stored, notes: { ...notes, parking: 'Yard' }, costs });
  expect([unsent.hasAny(), sheet.kept, sheet.asked]).toEqual([false, {}, []]);
});

test('where somebody else has changed the same answer, the engineer decides', async () => {
  const { sheet, unsent } = startSheet({ sections: { notes: { text: 'changed' } } });
  unsent.add({ notes: { was: { text: 'old' }, is: notes } });
  sheet.answer = false;
  expect(await unsent.send()).toBe(false);
  expect([sheet.asked, sheet.stored.sections.notes]).toEqual([[['notes']], { text: 'changed' }]);
  expect(unsent.hasAny()).toBe(true);

  sheet.answer = true;
  await unsent.send();
  expect([sheet.stored.sections.notes, unsent.hasAny()]).toEqual([notes, false]);
});

test('a section that is saved again while it is on its way ends as it was saved last', async () => {
  const { sheet, unsent } = startSheet({ sections: {} });
  unsent.add({ notes: toNew({ text: 'Cold' }) });
  const first = unsent.send();
  await Promise.resolve();
  unsent.add({ notes: { was: { text: 'Cold' }, is: notes } });
  const second = unsent.send();
  await first;
  expect(unsent.getState()).toEqual({ sections: { notes: toNew(notes) }, isSending: true });
  await second;
  expect(sheet.stored.sections).toEqual({ notes });
  expect(unsent.getState()).toEqual({ sections: {}, isSending: false });
});

test('a photo goes before its section, and holds up no other', async () => {
  const { sheet, unsent } = startSheet({ sections: {} });
  const broken = toNew({ picture: 'broken' });
  unsent.add({ notes: toNew(notes), appliances: broken, checks: toNew({ picture: 'flue' }) });
  await expect(unsent.send()).rejects.toThrow('No photo');
  expect(sheet.stored.sections).toEqual({ notes, checks: { url: 'flue' } });
  expect(unsent.getState().sections).toEqual({ appliances: broken });
});

test('an emptied section leaves the report', () => {
  const before = { sections: { notes, costs } };
  const changed = findChanged(before, { sections: { costs } });
  expect(changed).toEqual({ notes: { was: notes, is: null } });
  expect(putSections(before, changed)).toEqual({ sections: { costs } });
});
