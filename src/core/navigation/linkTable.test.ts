import { expect, test } from 'vitest';
import { fromOutside, withNext } from './linkTable';

const mode = encodeURIComponent('{"name":"link-job-to-invoice","params":{"invoiceId":"i1"}}');

test.each([
  ['a job to be linked to an invoice', `jobs/p1?mode=${mode}`, 'jobs/p1'],
  ['the same, disguised', `jobs/p1?%6Dode=${mode}&filter=Booked`, 'jobs/p1?filter=Booked'],
  ['a second question mark', 'jobs/p1??mode=1&a=?', 'jobs/p1?%3Fmode=1&a=?'],
  [
    'what a form is filled with',
    'records/create?predefinedFields=1&jobId=j',
    'records/create?jobId=j',
  ],
  ['numbers and switches', 'calendar?time=1&selectingJob=true', 'calendar'],
  ['the one switch that emails hold', 'office?refetchConfig=false', 'office?refetchConfig=false'],
  [
    'a name that stands there twice, or alone',
    'records?search=a&search=b&orderBy',
    'records?search=b',
  ],
  ['a broken name', 'records?%E0%=a', 'records'],
  [
    'a login link',
    'auth?token=a.b==&next=%2Fjobs%2Fp1%3Fmode%3D1',
    'auth?token=a.b==&next=%2Fjobs%2Fp1%3Fmode%3D1',
  ],
])('a link from outside brings nothing but text: %s', (_, link, page) => {
  expect(fromOutside(link)).toBe(page);
});

test.each([
  ['the page that was asked for', 'auth?token=a', 'auth?token=a&next=jobs%2Fp1'],
  ['its own', 'auth?token=a&next=calendar', 'auth?token=a&next=calendar'],
])('a login link leads on to %s', (_, link, path) => {
  expect(withNext(link, 'jobs/p1')).toBe(path);
});
