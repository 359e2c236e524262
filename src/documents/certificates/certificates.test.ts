import { expect, test } from 'vitest';
import { createDraft } from '@/core/drafts/draft';
import { withCustomer } from '../fill';
import { describeCertificate } from './certificateEvents';
import { certificates } from './certificates';
import { createRecordData, type RecordData } from './recordData';

const stored = {
  ...createRecordData('boiler_service'),
  contactId: 'ann',
  signature: 'https://files/old.png',
  storedSignature: 'https://files/old.png',
};

test.each<[string, Partial<RecordData>, object]>([
  ['that nobody touched stays as it is', {}, {}],
  [
    'that was reset goes',
    { signature: null, receiverSignatureDate: null },
    { receiverSignatureUrl: null },
  ],
  [
    'that was drawn anew is sent',
    { signature: 'https://files/new.png' },
    { receiverSignatureUrl: 'https://files/new.png' },
  ],
])('a signature %s', (_, changes, sent) => {
  const input = certificates.toInput({ ...stored, ...changes }, { withAddresses: true });
  const { storedSignature: _stored, signature: _signature, ...others } = stored;
  expect(input).toEqual({ ...others, receiverSignatureDate: input.receiverSignatureDate, ...sent });
});

test('an unfinished one that an earlier version has kept can be saved', () => {
  const { signature, storedSignature, ...others } = stored;
  const from = { ...others, receiverSignatureUrl: signature, storedSignatureUrl: storedSignature };
  const values = { ...from, detailsOfWorkDone: 'A new flue' };
  const draft = createDraft<object>({ from, values });
  draft.putOn(stored);
  const input = certificates.toInput(draft.getState().values as RecordData, {
    withAddresses: true,
  });
  // The gateway refuses fields that it doesn't know.
  expect(input).toEqual({ ...others, detailsOfWorkDone: 'A new flue' });
});

test("what was found at one customer's, and signed there, never stands on another's certificate", () => {
  const signature = { uri: 'a', name: 'a', type: 'image/png' };
  const signed: RecordData = { ...stored, signature, detailsOfWorkRequired: 'A new flue' };
  const passedOn = { ...signed, ...withCustomer(signed, { contactId: 'bob' }, certificates) };
  expect(passedOn.signature).toBeUndefined();
  // Finished on the next morning, the one keeps the day of the check, and the other gets its own.
  expect([signed, passedOn].map(certificates.isOfItsDay!)).toEqual([true, false]);
});

test.each([
  ['', null],
  ['job-1', 'job-1'],
])('analytics hears of a certificate for the job "%s" as %s', (jobId, told) => {
  expect(describeCertificate({ jobId }, {}).job_id).toBe(told);
});
