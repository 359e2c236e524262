import { expect, test } from 'vitest';
import type { InvoiceStats } from '@/api/types';
import { getDateLabel, getDateText, getStatusLabel } from './cardStatus';
import { getFilterOptions, getPartnerStatCategories } from './invoiceCategories';
import type { InvoiceData } from './invoiceForm';
import { invoices } from './invoices';

const form: InvoiceData = {
  contactId: 'priya',
  contactAddressId: 'home',
  invoiceNumber: 'INV-7A',
  paymentToDate: 0,
  invoicedAt: '2026-03-18T08:30:00Z',
  dueDate: '2026-03-18',
  lineItems: [{ description: 'Filter', amount: 120, quantity: 1 }],
  jobId: undefined,
};

test.each([
  [{ contactId: '', invoiceNumber: '' }, 'You must select a Contact'],
  [{ invoiceNumber: '' }, 'Please enter an invoice number'],
  [
    { lineItems: [{ description: '', amount: 1, quantity: 1 }] },
    'Each Line Item must have a description',
  ],
  [{ lineItems: [] }, undefined],
])('an invoice with %o', (patch, problem) => {
  expect(invoices.findProblem({ ...form, ...patch })).toBe(problem);
});

test('what was emptied is cleared, and addresses stay as they are where none can be chosen', () => {
  const [item] = form.lineItems;
  const openLine = { at: 0, item, from: item };
  const emptied = { ...form, additionalComment: '', discountType: undefined, openLine };
  const input = invoices.toInput(emptied, { withAddresses: false });
  expect(input).toMatchObject({ additionalComment: null, discountType: null, jobId: null });
  expect(input).not.toHaveProperty('contactAddressId');
  // The gateway refuses what only the phone knows.
  expect(input).not.toHaveProperty('openLine');
  expect(invoices.toInput(form, { withAddresses: true }).contactAddressId).toBe('home');
});

const sentAt = '2025-03-02T10:00:00Z';
const dueDate = '2025-03-09';
test.each([
  [{ status: 'Unsent' }, 'Unsent', undefined, undefined],
  [{ status: 'Unpaid', sentAt }, 'Sent & Unpaid', 'Sent', 'Sun, 2 Mar 2025'],
  [
    { status: 'Overdue', sentAt, dueDate, isOverdue: true },
    'Sent & Unpaid',
    'Overdue',
    'Sun, 9 Mar 2025',
  ],
  [{ status: 'Paid', dueDate, paidAt: sentAt }, 'Paid', 'Date paid', 'Sun, 2 Mar 2025'],
  [{ status: 'Paid', sentAt, paidAt: sentAt }, 'Sent & Paid', 'Date paid', 'Sun, 2 Mar 2025'],
])('the card of an invoice that is %o', (invoice, status, dateLabel, date) => {
  expect([getStatusLabel(invoice), getDateLabel(invoice), getDateText(invoice)]).toEqual([
    status,
    dateLabel,
    date,
  ]);
});

const stats = {
  unsent: 2,
  unpaid: 3,
  paid: 4,
  overdue: 1,
  pending: 5,
  disputed: 0,
} as InvoiceStats;
test.each([
  ['Private', stats, ['Unsent 2', 'Unpaid 3', 'Paid 4', 'Overdue 1', 'All 10']],
  ['Private', undefined, ['Unsent', 'Unpaid', 'Paid', 'Overdue', 'All']],
  ['BWC', stats, ['Paid 4', 'Awaiting Payment 5', 'Disputed 0']],
  ['Zervio', stats, ['Paid 4', 'Awaiting Payment 5']],
  [undefined, stats, []],
])('the chips of %s invoices', (partnerName, known, chips) => {
  const options = getFilterOptions(getPartnerStatCategories(known, partnerName));
  expect(options.map(({ label, total = '' }) => `${label} ${total}`.trim())).toEqual(chips);
});
