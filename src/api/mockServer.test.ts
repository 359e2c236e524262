/*
 * Runs the app's own query documents through `resolveQuery` and compares the answers with partial
 * objects. The first test uses the shared sample data, so a change to those values can fail here.
 * The second passes its own resolvers and then asks again without them, to show that the two sets
 * stay apart.
 */
import { expect, test } from 'vitest';
import { AppointmentsDocument } from './generated/Appointments';
import { GetInvoiceDocument } from './generated/GetInvoice';
import { GetRecordDocument } from './generated/GetRecord';
import { JobCardDetailsDocument } from './generated/JobCardDetails';
import { JobInfoDocument } from './generated/JobInfo';
import { TradespersonCustomerDocument } from './generated/TradespersonCustomer';
import { resolveQuery } from './mockServer';

const address = { line1: '123 Example Road', postcode: 'EX1 1EX' };
const customer = {
  id: 'mock-customer-id',
  fullName: 'Example Customer',
  phoneNumberList: [{ label: 'mobile' }, { label: 'landline' }],
};
/**
 * Fields left out are not compared, but arrays must match in length: a fourth tag would fail.
 */
const job = {
  id: 'mock-job-id',
  isPrivateJob: true,
  address,
  contactList: [{ fullName: 'Example Customer' }],
  tags: [{ label: '17929' }, { label: 'PRIVATE' }, { label: 'SERVICE' }],
};
const invoice = { status: 'Unsent', total: 90, lineItems: [{ description: 'Pipes' }] };

// `records: [{}]` asks for exactly one record, whatever it holds. Job's sample names no invoices;
// the single one comes from the server's rule for missing lists of objects.
test.each([
  [
    'a job with its papers',
    JobInfoDocument,
    { job: { ...job, invoices: [invoice], records: [{}] } },
  ],
  ['its card', JobCardDetailsDocument, { job }],
  [
    'one appointment',
    AppointmentsDocument,
    { tradesperson: { appointments: { edges: [{ node: { jobType: 'boiler_service' } }] } } },
  ],
  [
    'a customer',
    TradespersonCustomerDocument,
    { tradesperson: { customer: { contact: customer, customerAddresses: [{ address }] } } },
  ],
  ['an invoice', GetInvoiceDocument, { tradesperson: { invoice: { ...invoice, paidAt: null } } }],
  [
    'a certificate',
    GetRecordDocument,
    { tradesperson: { record: { recordNumber: '# 1', contact: customer, definition: {} } } },
  ],
])('the product tour shows %s', async (_, document, expected) => {
  // The id only satisfies the query's variables; the field resolver ignores arguments.
  const { data, errors } = await resolveQuery(document, { id: 'any' });
  // Execution reports a failing field in `errors` instead of rejecting, so this has to be checked
  // apart from the data.
  expect(errors).toBeUndefined();
  expect(data).toMatchObject(expected);
});

test('own data answers alone, and only for the query that brings it', async () => {
  const own = { Invoice: () => ({ invoiceNumber: '7' }) };
  const ask = async (resolvers?: typeof own) =>
    (await resolveQuery(GetInvoiceDocument, { id: 'any' }, resolvers)).data.tradesperson.invoice;
  // `total` may be empty and has no resolver here, so it is null; `id` is required and falls back
  // to the scalar's 'mock-id'.
  expect(await ask(own)).toMatchObject({ invoiceNumber: '7', total: null, id: 'mock-id' });
  expect(await ask()).toMatchObject({ invoiceNumber: '1', total: 90 });
});
