import { expect, test } from 'vitest';
import { noAttachments } from './attachments';
import { generateEmailContent, generateShareContent } from './texts';

const engineer = { id: 'sam', fullName: 'Sam Hartley', companyName: 'Hartley Heating' };
const [priya, ian] = ['Priya Nair', 'Ian Rushworth'].map((fullName) => ({
  id: fullName,
  contact: { id: fullName, fullName },
}));

test.each([
  ['one recipient', [priya], 'Hello Priya Nair,\n\n'],
  ['several, who are not named to each other', [priya, ian], 'Hello \n\n'],
  ['nobody yet', [], ''],
])('an email greets %s', (_, customers, greeting) => {
  expect(generateEmailContent({ customers, selectedAttachments: noAttachments, engineer })).toBe(
    `${greeting}Please find attachment for recent work done.

Let me know if you have any questions.

Kind Regards,
Sam Hartley \nHartley Heating`,
  );
});

test('shared links stand by kind, whatever the order in which they come', () => {
  const attachments = [
    { type: 'records' as const, url: 'link/c1' },
    { type: 'invoices' as const, url: 'link/i1' },
    { type: 'records' as const, url: 'link/c2' },
  ];
  expect(generateShareContent({ customers: [priya], attachments, engineer })).toBe(
    `Hello Priya Nair,

Please find the links below for work recently done.

Invoice
link/i1

Certificates
link/c1
link/c2


Let me know if you have any questions.

Kind Regards,
Sam Hartley`,
  );
});
