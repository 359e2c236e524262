import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  dropDraftsOf,
  emptyDrawer,
  findDrafts,
  findUnfinished,
  newDraft,
  openDraft,
  openDrawer,
} from './drawer';

const phone = vi.hoisted(() => new Map<string, string>());
vi.mock('@/device/storage', () => ({
  storage: {
    write: async (key: string, text: string) => void phone.set(key, text),
    remove: async (key: string) => void phone.delete(key),
    readAll: async () => [...phone.values()],
  },
}));
beforeEach(() => ['jo', 'al'].forEach(emptyDrawer));
afterEach(() => void vi.useRealTimers());

const invoice = { comment: '', total: 10 };
const open = (from = invoice) => openDraft({ owner: 'jo', name: 'invoices/1', from });
const unfinished = { owner: 'jo', name: 'invoices/new' };
const openNew = () => newDraft({ ...unfinished, from: invoice });
const findNew = () => findUnfinished(unfinished).map(({ values }) => values.comment);

/** The app ends, and starts again with what the phone has kept. */
async function restart() {
  const kept = new Map(phone);
  emptyDrawer('jo');
  kept.forEach((text, key) => phone.set(key, text));
  await openDrawer();
}

test('what was typed outlives the app, over what is stored by then, until it is given up', async () => {
  open().change({ comment: 'Thanks' });
  await restart();

  const draft = open({ comment: '', total: 99 });
  expect(draft.getState().values).toEqual({ comment: 'Thanks', total: 99 });
  draft.discard();
  expect([draft.getState().values, phone.size]).toEqual([{ comment: '', total: 99 }, 0]);

  openDraft({ owner: 'jo', name: 'invoices/17', from: invoice }).change({ comment: 'Bye' });
  expect(open().getState().values).toEqual(invoice);
});

test('what was on its way as the app ended is unfinished, though nothing was typed', async () => {
  void openNew().save(() => new Promise(() => {}));
  expect(findNew()).toEqual([]);
  await restart();
  expect(findNew()).toEqual(['']);
});

test('what both have changed is told before it is written, also when the form found it as it opened', async () => {
  open().change({ comment: 'Thanks' });
  await restart();
  const stored = { comment: 'Paid in cash', total: 10 };
  const draft = open(stored);
  expect(draft.putOn(stored)).toEqual(['comment']);
  await draft.save(async () => ({}));
  expect(draft.putOn(stored)).toEqual([]);
});

test('what is typed while a save waits for its turn stays out of that', async () => {
  const draft = open();
  draft.change({ comment: 'Thanks' });
  const saving = draft.save(async () => {
    await Promise.resolve();
    draft.putOn({ comment: '', total: 99 });
    return draft.getSent();
  });
  open().change({ comment: 'Thanks a lot' });
  expect(await saving).toEqual({ comment: 'Thanks', total: 99 });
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
  expect(findDrafts('invoices/')).toHaveLength(1);
  await open(stored).save(async () => ({}));
  expect([findDrafts('invoices/'), phone.size]).toEqual([[], 0]);
});

test('a form that is given up while it is saved takes nothing of that back', async () => {
  const draft = open();
  draft.change({ comment: 'Thanks' });
  let answer = () => {};
  const saving = draft.save(() => new Promise<object>((resolve) => (answer = () => resolve({}))));
  expect(draft.isBeingSaved()).toBe(true);
  draft.change({ comment: 'Thanks a lot' });
  expect(draft.isBeingSaved()).toBe(false);
  draft.discard();
  answer();
  await saving;
  expect(findDrafts('')).toEqual([]);
});

const [drawn, drawnAnew] = ['a', 'b'].map((uri) => ({ uri, name: uri, type: 'image/png' }));
test.each<[string, object, unknown]>([
  ['was left alone', {}, 'https://files/a.png'],
  ['was taken back', { signature: null }, null],
  ['was drawn anew', { signature: drawnAnew }, drawnAnew],
])('a signature that %s while it was sent ahead of its form stays so', async (_, since, left) => {
  const draft = openDraft<object>({ owner: 'jo', name: 'records/1', from: {} });
  draft.change({ signature: drawn });
  await draft.save(async (put) => {
    draft.change(since);
    put({ signature: 'https://files/a.png' });
    return {};
  });
  expect(draft.getState().values).toEqual({ signature: left });
});

test('what somebody else has changed stays, though a part of the form comes back whole from its upload', async () => {
  const report = { appliance: { isSafe: 'yes' }, photo: null as unknown };
  const draft = openDraft({ owner: 'jo', name: 'records/2', from: { report } });
  draft.change({ report: { ...report, photo: drawn } });
  await draft.save(async (put) => {
    // The save before this one has found it so.
    draft.putOn({ report: { appliance: { isSafe: 'no' }, photo: null } });
    put({ report: { ...report, photo: 'https://files/a.png' } });
    expect(draft.getSent().report).toEqual({
      appliance: { isSafe: 'no' },
      photo: 'https://files/a.png',
    });
    return {};
  });
});

test('a correction back to what was there before is a change, since an earlier try may be stored', async () => {
  const draft = open();
  draft.change({ comment: 'Thanks' });
  await draft.save(async () => void draft.loseAnswer());
  draft.change({ comment: '' });
  await restart();

  const again = open();
  expect([again.isChanged(), findDrafts('')]).toEqual([true, [again]]);
  expect(again.putOn({ comment: 'Thanks', total: 99 })).toEqual([]);
  expect(again.getState().values).toEqual({ comment: '', total: 99 });
  await again.save(async () => ({}));
  expect([again.isChanged(), phone.size]).toEqual([false, 0]);
});

test.each([
  ['a text', { a: 'x' }, { a: 'Wrong' }, { a: 'x' }],
  ['a list', {}, { items: [{ key: 'a' }, { key: 'b' }] }, { items: [{ key: 'a' }] }],
])(
  '%s that was put right stays so, though only the wrong save got through',
  (_, from, wrong, right) => {
    const draft = openDraft<object>({ owner: 'jo', name: 'invoices/2', from });
    draft.update({ values: wrong });
    draft.loseAnswer();
    draft.update({ values: right });
    draft.loseAnswer();
    expect([draft.putOn(wrong), draft.getState().values]).toEqual([[], right]);
    expect(draft.isChanged()).toBe(true);
  },
);

test('more that was typed after a lost answer goes on top of it without a question', async () => {
  const draft = open();
  draft.change({ comment: 'Thanks' });
  await draft.save(async () => void draft.loseAnswer());
  draft.change({ comment: 'Thanks a lot' });
  expect(draft.putOn({ comment: 'Thanks', total: 10 })).toEqual([]);
  expect(draft.putOn({ comment: 'Paid in cash', total: 10 })).toEqual(['comment']);
  expect(draft.putOn({ comment: 'Thanks a lot', total: 10 })).toEqual([]);
});

test("what is found changed while a save runs isn't the engineer's change afterwards", async () => {
  const draft = open();
  draft.change({ comment: 'Thanks' });
  await draft.save(async () => {
    expect(draft.putOn({ comment: '', total: 99 })).toEqual([]);
    return {};
  });
  expect([draft.getState().values, phone.size]).toEqual([{ comment: 'Thanks', total: 99 }, 0]);
});

test('something new begins empty, and offers what is neither open nor on its way', async () => {
  const first = openNew();
  const close = first.subscribe(() => {});
  first.change({ comment: 'Call-out' });
  expect([openNew().getState().values, findNew()]).toEqual([invoice, []]);

  let fail = () => {};
  const saving = first.save(
    () => new Promise<undefined>((resolve) => (fail = () => resolve(undefined))),
  );
  close();
  expect(findNew()).toEqual([]);
  fail();
  await saving;
  expect(findNew()).toEqual(['Call-out']);
  expect(findUnfinished({ ...unfinished, owner: 'al' })).toEqual([]);
});

test('a draft goes with the thing that it was for, and after a month', async () => {
  const draft = open();
  draft.change({ comment: 'Thanks' });
  openNew().change({ comment: 'Call-out' });
  dropDraftsOf('1');
  // A save that ends later doesn't bring it back.
  draft.change({ total: 20 });
  expect(findDrafts('')).toHaveLength(1);

  vi.useFakeTimers({ now: Date.now() + 32 * 24 * 3600 * 1000 });
  await restart();
  expect([findDrafts(''), phone.size]).toEqual([[], 0]);
});

test("what ends after a sign-out leaves nothing behind, and another user's stays", () => {
  const draft = open();
  const others = openDraft({ owner: 'al', name: 'invoices/1', from: invoice });
  for (const each of [draft, others]) each.change({ comment: 'Thanks' });
  emptyDrawer('jo');
  for (const each of [draft, others]) each.change({ comment: 'Thank you' });
  expect(findDrafts('')).toEqual([others]);
  expect([...phone.values()]).toEqual([expect.stringContaining('Thank you')]);
});
