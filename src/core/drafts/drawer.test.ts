import { beforeEach, expect, test, vi } from 'vitest';
import { emptyDrawer, findDrafts, openDraft, openDrawer } from './drawer';

const phone = vi.hoisted(() => new Map<string, string>());
vi.mock('@/device/storage', () => ({
  storage: {
    write: async (key: string, text: string) => void phone.set(key, text),
    remove: async (key: string) => void phone.delete(key),
    readAll: async () => [...phone.values()],
    removeAll: async () => phone.clear(),
  },
}));
beforeEach(emptyDrawer);

const invoice = { comment: '', total: 10 };
const open = (from = invoice) => openDraft({ form: 'jo/invoices/1', from });
const openNew = () => openDraft({ form: 'jo/invoices/new', from: invoice, isNew: true });

test('what was typed outlives the app, over what is stored by then, until it is given up', async () => {
  open().change({ comment: 'Thanks' });
  const kept = new Map(phone);
  await emptyDrawer();
  kept.forEach((text, key) => phone.set(key, text));
  await openDrawer();

  const draft = open({ comment: '', total: 99 });
  expect(draft.getState()).toMatchObject({
    values: { comment: 'Thanks', total: 99 },
    isBack: true,
  });
  draft.discard();
  expect([draft.getState().values, phone.size]).toEqual([{ comment: '', total: 99 }, 0]);
});

test('a save that fails late leaves what was typed, one that works only what came after', async () => {
  const first = open();
  first.change({ comment: 'Within a week' });
  let answer = () => {};
  const saving = first.save(() => new Promise<object>((resolve) => (answer = () => resolve({}))));
  open().change({ total: 20 });
  answer();
  await saving;
  const stored = { comment: 'Within a week', total: 10 };
  expect(open(stored).getState()).toMatchObject({ from: stored, values: { ...stored, total: 20 } });

  await open(stored).save(async () => undefined);
  expect(findDrafts('jo/')).toHaveLength(1);
  await open(stored).save(async () => ({}));
  expect([findDrafts('jo/'), phone.size]).toEqual([[], 0]);
});

test('something new has nothing of what is still being saved, which comes back if that fails', async () => {
  const first = openNew();
  first.change({ comment: 'Call-out' });
  let fail = () => {};
  const saving = first.save(
    () => new Promise<undefined>((resolve) => (fail = () => resolve(undefined))),
  );
  expect(openNew().getState().values).toEqual(invoice);
  fail();
  await saving;
  expect(openNew().getState().values.comment).toBe('Call-out');
});

test('what ends after a sign-out leaves nothing behind', async () => {
  const draft = open();
  draft.change({ comment: 'Thanks' });
  await emptyDrawer();
  draft.change({ comment: 'Thank you' });
  expect([findDrafts('jo/'), phone.size]).toEqual([[], 0]);
});
