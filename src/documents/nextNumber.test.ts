import type { ApolloClient } from '@apollo/client';
import { expect, test } from 'vitest';
import { CreateInvoiceDocument } from '@/api/generated/CreateInvoice';
import type { DocumentDescription } from './description';
import { addNumber } from './nextNumber';

const invoices = {
  create: { document: CreateInvoiceDocument, field: 'createInvoice' },
  numberField: 'invoiceNumber',
} as unknown as DocumentDescription;

test.each([
  ['the next', [{ counterName: 'invoice', nextNumber: 28 }], '28'],
  ['0 as the first', [{ counterName: 'invoice', nextNumber: 0 }], '0'],
  ['0 while nothing is counted', [], '0'],
])('an invoice gets %s', async (_, counters, invoiceNumber) => {
  const client = { query: async () => ({ data: { tradesperson: { counters } } }) };
  const input = await addNumber(invoices, {}, client as unknown as ApolloClient);
  expect(input).toEqual({ invoiceNumber });
});
