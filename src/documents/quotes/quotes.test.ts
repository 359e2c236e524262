import { expect, test } from 'vitest';
import { getQuoteStatCategories } from './quoteCategories';
import { quotes, type QuoteData } from './quotes';

const form: QuoteData = {
  contactId: 'priya',
  contactAddressId: 'home',
  quoteNumber: '7',
  quotedAt: '2026-03-18T08:30:00Z',
  lineItems: [{ description: 'Filter', amount: 120, quantity: 1 }],
};

test.each([
  [{ contactId: '', quoteNumber: '' }, 'You must select a Contact'],
  [{ quoteNumber: '' }, 'Please enter a quote number'],
  [
    { lineItems: [...form.lineItems, { description: '', amount: 1, quantity: 1 }] },
    'Each Line Item must have a description',
  ],
  [{ lineItems: [] }, undefined],
])('a quote with %o', (patch, problem) => {
  expect(quotes.findProblem({ ...form, ...patch })).toBe(problem);
});

test('an emptied comment is cleared, and addresses stay as they are where none can be chosen', () => {
  const edited = { ...form, additionalComment: '' };
  const input = quotes.toInput(edited, { withAddresses: false });
  expect(input.additionalComment).toBeNull();
  expect(input).not.toHaveProperty('contactAddressId');
  expect(quotes.toInput(edited, { withAddresses: true }).contactAddressId).toBe('home');
});

test('"All" counts both kinds of quotes', () => {
  const stats = { unsent: 2, sent: 3, totalAmounts: { unsent: 100, sent: 250 } };
  const rows = getQuoteStatCategories(stats as Parameters<typeof getQuoteStatCategories>[0]);
  expect(rows.map(({ title, count, amount }) => [title, count, amount])).toEqual([
    ['Unsent', 2, 100],
    ['Sent', 3, 250],
    ['All', 5, 0],
  ]);
});
