import { expect, test } from 'vitest';
import { withCustomer } from '../fill';
import { describeCertificate } from './certificateEvents';
import { certificates } from './certificates';
import { createRecordData, type RecordData } from './recordData';

const stored = {
  ...createRecordData('boiler_service'),
  contactId: 'ann',
  receiverSignatureUrl: 'https://files/old.png',
  storedSignatureUrl: 'https://files/old.png',
};

test.each<[string, Partial<RecordData>, object]>([
  ['that nobody touched stays as it is', {}, {}],
  [
    'that was reset goes',
    { receiverSignatureUrl: null, receiverSignatureDate: null },
    { receiverSignatureUrl: null },
  ],
  [
    'that was drawn anew is sent',
    { receiverSignatureUrl: 'https://files/new.png' },
    { receiverSignatureUrl: 'https://files/new.png' },
  ],
])('a signature %s', (_, changes, sent) => {
  const input = certificates.toInput({ ...stored, ...changes }, { withAddresses: true });
  const { storedSignatureUrl: _stored, receiverSignatureUrl: _url, ...others } = stored;
  expect(input).toEqual({ ...others, receiverSignatureDate: input.receiverSignatureDate, ...sent });
});

test("what was found at one customer's, and signed there, never stands on another's certificate", () => {
  const signature = { uri: 'a', name: 'a', type: 'image/png' };
  const signed: RecordData = { ...stored, signature, detailsOfWorkRequired: 'A new flue' };
  const passedOn = { ...signed, ...withCustomer(signed, { contactId: 'bob' }, certificates) };
  expect([passedOn.receiverSignatureUrl, passedOn.signature]).toEqual([undefined, undefined]);
  // Finished on the next morning, the one keeps the day of the check, and the other gets its own.
  expect([signed, passedOn].map(certificates.isOfItsDay!)).toEqual([true, false]);
});

test.each([
  ['', null],
  ['job-1', 'job-1'],
])('analytics hears of a certificate for the job "%s" as %s', (jobId, told) => {
  expect(describeCertificate({ jobId }, {}).job_id).toBe(told);
});
