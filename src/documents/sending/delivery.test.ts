import { expect, test } from 'vitest';
import { generateAttachmentsListForRequest, noAttachments } from './attachments';
import { findEmailProblem, toSentEvent } from './delivery';
import { unansweredEmails } from './unansweredEmails';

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

test('an email without an answer counts until the same file has gone to somebody of it', async () => {
  const email = (file: string, ...contactList: string[]) => ({
    attachments: [{ attachmentId: file, type: 'invoices' as const }],
    contactList,
  });
  await unansweredEmails.start(email('i1', 'priya', 'ian'));
  expect(await unansweredEmails.has(email('i2', 'priya'))).toBe(false);
  expect(await unansweredEmails.has(email('i1', 'olive'))).toBe(false);

  const again = email('i1', 'ian');
  expect(await unansweredEmails.has(again)).toBe(true);
  await unansweredEmails.start(again);
  await unansweredEmails.refused(again);
  expect(await unansweredEmails.has(again)).toBe(true);
  await unansweredEmails.sent(again);
  expect(await unansweredEmails.has(again)).toBe(false);
});
