import { expect, test } from 'vitest';
import type { Report } from '@/report/sheet/report';
import { createUnsentSections, findChanged, putSections, type Sections } from './unsentSections';

/** A gateway that takes one report after the other, and fails as often as it is told to. */
function startSheet(stored: Report) {
  const sheet = { stored, failures: 0, kept: {} as Sections };
  let last: Promise<unknown> = Promise.resolve();
  const unsent = createUnsentSections({
    write(change) {
      const written = last.then(async () => {
        const report = change(sheet.stored);
        await Promise.resolve();
        if (sheet.failures-- > 0) throw new Error('No line');
        sheet.stored = report;
      });
      last = written.catch(() => {});
      return written;
    },
    async sendPhotos({ picture, ...values }) {
      if (picture === 'broken') throw new Error('No photo');
      return picture ? { ...values, url: picture } : values;
    },
    keep: (sections) => (sheet.kept = sections),
  });
  return { sheet, unsent };
}

const notes = { text: 'Cold radiators' };
const costs = { labour: [{ name: 'Pump', hours: 1 }] };

test('a section that failed goes out with the next, over what the gateway has by then', async () => {
  const { sheet, unsent } = startSheet({ sections: { notes: { text: 'old' } } });
  sheet.failures = 1;
  unsent.add({ notes });
  await expect(unsent.send()).rejects.toThrow('No line');
  expect(unsent.getState()).toEqual({ sections: { notes }, isSending: false });
  expect(sheet.kept).toEqual({ notes });

  sheet.stored = { sections: { ...sheet.stored.sections, checks: { flue: 'PASS' } } };
  unsent.add({ costs });
  await unsent.send();
  expect(sheet.stored.sections).toEqual({ notes, costs, checks: { flue: 'PASS' } });
  expect([unsent.hasAny(), sheet.kept]).toEqual([false, {}]);
});

test('a section that is saved again while it is on its way ends as it was saved last', async () => {
  const { sheet, unsent } = startSheet({ sections: {} });
  unsent.add({ notes: { text: 'Cold' } });
  const first = unsent.send();
  await Promise.resolve();
  unsent.add({ notes });
  const second = unsent.send();
  await first;
  expect(unsent.getState()).toEqual({ sections: { notes }, isSending: true });
  await second;
  expect(sheet.stored.sections).toEqual({ notes });
  expect(unsent.getState()).toEqual({ sections: {}, isSending: false });
});

test('a photo goes before its section, and holds up no other', async () => {
  const { sheet, unsent } = startSheet({ sections: {} });
  const broken = { picture: 'broken' };
  unsent.add({ notes, appliances: broken, checks: { picture: 'flue' } });
  await expect(unsent.send()).rejects.toThrow('No photo');
  expect(sheet.stored.sections).toEqual({ notes, checks: { url: 'flue' } });
  expect(unsent.getState().sections).toEqual({ appliances: broken });
});

test('an emptied section leaves the report', () => {
  const before = { sections: { notes, costs } };
  const changed = findChanged(before, { sections: { costs } });
  expect(changed).toEqual({ notes: null });
  expect(putSections(before, changed)).toEqual({ sections: { costs } });
});
