import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { generateAttachmentsListForRequest, noAttachments } from './attachments';
import { findEmailProblem, toSentEvent } from './delivery';

const phone = vi.hoisted(() => new Map<string, string>());
vi.mock('@/device/storage', () => ({
  storage: {
    read: async (key: string) => phone.get(key) ?? null,
    write: async (key: string, text: string) => void phone.set(key, text),
    remove: async (key: string) => void phone.delete(key),
  },
}));

/** The app starts, with what the phone has kept. */
async function start() {
  vi.resetModules();
  const { keptDeliveries } = await import('@/core/session/keptDeliveries');
  const { deliveriesOf } = await import('./deliveries');
  return { of: deliveriesOf, logout: keptDeliveries.drop };
}
beforeEach(() => phone.clear());
afterEach(() => void vi.useRealTimers());

const customer = (id: string, emailAddress: string | null = `${id}@example.com`) => ({
  id,
  contact: { id: `contact-${id}`, emailAddress },
});

test.each([
  [{ subject: ' ', body: '' }, [], 'Please add email subject'],
  [{ subject: 'Work', body: '\n' }, [], 'Please add email text'],
  [{ subject: 'Work', body: 'Hello' }, [], 'Please add recipient'],
  [
    { subject: 'Work', body: 'Hello' },
    [customer('a'), customer('b', null)],
    'Please add email address for recipient',
  ],
  [{ subject: 'Work', body: 'Hello' }, [customer('a')], undefined],
])('the first thing that an email misses is named: %o', (texts, customers, problem) => {
  expect(findEmailProblem(texts, customers)).toBe(problem);
});

test('a delivery counts and lists its first file along with the others', () => {
  const files = {
    id: 'i1',
    attachmentType: 'invoices' as const,
    selectedAttachmentIds: { ...noAttachments, records: ['c1'], quotes: ['q1'] },
  };
  expect(generateAttachmentsListForRequest(files)).toEqual([
    { attachmentId: 'i1', type: 'invoices', defaultAttachment: true },
    { attachmentId: 'q1', type: 'quotes' },
    { attachmentId: 'c1', type: 'records' },
  ]);
  const delivery = { files, customers: [customer('a')], engineer: { id: 'sam' } };
  expect(toSentEvent(delivery, 'email')).toMatchObject([
    'Files',
    {
      customer_ids: ['a'],
      primary_attachment: { id: 'i1', type: 'invoices' },
      file_type_counts: { invoices: 1, quotes: 1, records: 1 },
      file_ids: { invoices: [], quotes: ['q1'], records: ['c1'] },
    },
  ]);
  const alone = { ...delivery, files: { ...files, selectedAttachmentIds: noAttachments } };
  expect(toSentEvent(alone, 'share')[0]).toBe('File');
});

const file = (attachmentId: string) => ({ attachmentId, type: 'invoices' as const });
const email = (id: string, ...contactList: string[]) => ({ attachments: [file(id)], contactList });

test('an email without an answer counts until its file reads "Sent"', async () => {
  const sam = (await start()).of('sam');
  await sam.start(email('i1', 'priya', 'ian'));
  expect(await sam.mayHaveArrived(email('i2', 'priya'))).toBe(false);
  expect(await sam.mayHaveArrived(email('i1', 'olive'))).toBe(false);

  const again = email('i1', 'ian');
  expect(await sam.mayHaveArrived(again)).toBe(true);
  await sam.start(again);
  await sam.refused(again);
  expect(await sam.mayHaveArrived(again)).toBe(true);
  await sam.marked([file('i1')]);
  expect(await sam.mayHaveArrived(again)).toBe(false);
});

test('what has gone waits on the phone for its mark, for a month or until its owner logs out', async () => {
  vi.useFakeTimers({ now: new Date('2026-03-18T09:00:00') });
  const first = await start();
  await Promise.all([
    first.of('sam').start(email('i1', 'ian')),
    first.of('sam').gone([file('i1'), file('i2')]),
    first.of('jo').gone([file('i3')]),
  ]);
  const next = await start();
  expect(await next.of('sam').findGone()).toEqual([file('i1'), file('i2')]);
  await next.of('sam').marked([file('i1')]);
  expect(await next.of('sam').findGone()).toEqual([file('i2')]);

  next.logout('sam');
  expect(await next.of('sam').findGone()).toEqual([]);
  expect(await (await start()).of('jo').findGone()).toEqual([file('i3')]);
  vi.setSystemTime(new Date('2026-04-19T09:00:00'));
  expect(await (await start()).of('jo').findGone()).toEqual([]);
});
