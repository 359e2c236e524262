import { expect, test } from 'vitest';
import { appointmentEdgeFactory } from './jobs';
import { invoiceFactoryOverdue, invoiceFactoryPaid } from './papers';
import { contactFactory, customerFactory, tradespersonFactory } from './people';

test('contacts are different people with the same two phone numbers', () => {
  const [one, other] = contactFactory.buildList(2);
  expect(one.id).not.toBe(other.id);
  expect(one.phoneNumberList).toHaveLength(2);
  expect(one.phoneNumberList.map(({ phoneNumber }) => phoneNumber)).toEqual(
    other.phoneNumberList.map(({ phoneNumber }) => phoneNumber),
  );
});

test('customers share their contact and their addresses', () => {
  const [one, other] = customerFactory.buildList(2);
  expect(one.id).not.toBe(other.id);
  expect(one.contact).toBe(other.contact);
  expect(one.customerAddresses).toBe(other.customerAddresses);
});

test('an invoice that is paid was sent that day; an overdue one is due on the day it was sent', () => {
  const paid = invoiceFactoryPaid.build();
  expect(paid).toMatchObject({ sentAt: paid.invoicedAt, paidAt: paid.invoicedAt });

  const overdue = invoiceFactoryOverdue.build();
  expect(overdue.sentAt?.slice(0, 10)).toBe(overdue.dueDate);
  expect(new Date(overdue.invoicedAt) < new Date(overdue.sentAt!)).toBe(true);
});

test('an invoice charges its items less what is paid', () => {
  const lineItems = [{ amount: 10 }, { amount: 20 }];
  expect(invoiceFactoryPaid.build({ lineItems, paymentToDate: 5 }).total).toBe(25);
});

test('a record carries its number everywhere', () => {
  const [one, next] = tradespersonFactory.buildList(2);
  expect(one).toMatchObject({
    companyName: 'Test Company 1',
    gsrNumber: 'GS1',
    address: { referenceId: 'BWC-reference-1' },
  });
  expect(next.gsrNumber).toBe('GS2');
});

test('an edge leads to an appointment of the given job', () => {
  const edge = appointmentEdgeFactory.build({}, { transient: { jobId: 'j1' } });
  expect(edge).toMatchObject({ node: { jobId: 'j1' }, cursor: '' });
});
