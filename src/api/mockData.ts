/*
 * Holds sample values under the names of schema types, for the mock server to complete a query's
 * fields with. A value that the parent object already holds wins over its type's entry, so an
 * object here needs only the fields that matter, and the others are completed from their own
 * types. Entries are functions, so dates and factory data are made when a query asks for them.
 */
import { formatISO } from 'date-fns/formatISO';
import { now } from '@/device/clock';
import { day, random } from './factories/factory';
import { contactFactory, phoneNumber } from './factories/people';
import type { Resolvers } from './mockServer';

const examplePhoneNumbers = () => [
  phoneNumber('mobile', '07700 900123'),
  phoneNumber('landline', '020 7946 0123'),
];

/**
 * Goes into both Job's contacts and Contact, so the name and numbers agree wherever the customer
 * appears.
 */
const exampleCustomer = () => ({
  fullName: 'Example Customer',
  phoneNumberList: examplePhoneNumbers(),
});

/** What the product tour shows: one job of one customer, with its papers. */
export const mocks: Resolvers = {
  // Also fills nullable DateTime fields that an object leaves out, so a date that must look unset
  // needs an explicit null.
  DateTime: () => day(random.pastDate()),
  Address: () => ({
    line1: '123 Example Road',
    line2: 'Example County',
    town: 'Example Town',
    postcode: 'EX1 1EX',
  }),
  // The ids here recur in Appointment and ZervioRecord; change them together, or the objects stop
  // referring to each other.
  Job: () => ({
    id: 'mock-job-id',
    appointmentId: 'mock-appointment-id',
    contactList: contactFactory.buildList(1, exampleCustomer()),
    isPrivateJob: true,
    tags: [
      { __typename: 'JobTag', name: 'id', label: '17929', style: 'grey' },
      { __typename: 'JobTag', name: 'brand', label: 'PRIVATE', style: 'purple' },
      { __typename: 'JobTag', name: 'type', label: 'SERVICE', style: 'teal' },
    ],
    records: [{ id: 'mock-record-id' }],
  }),
  JobType: () => ({ name: 'boiler_service', group: 'service' }),
  Brand: () => ({ name: 'PRIVATE' }),
  Appointment: () => ({
    id: 'mock-appointment-id',
    jobId: 'mock-job-id',
    jobType: 'boiler_service',
    jobTypeGroup: 'service',
  }),
  // One empty edge yields one appointment: its node is completed from the entry above.
  AppointmentConnection: () => ({ edges: [{}] }),
  // The amounts agree: 3 pipes at 30 with no tax make the total of 90.
  Invoice: () => ({
    id: 'mock-invoice-id',
    contact: { fullName: 'Example Customer' },
    disputedAt: null,
    disputes: [],
    dueDate: formatISO(random.futureDate()),
    invoiceNumber: '1',
    invoicedAt: formatISO(random.pastDate()),
    isOverdue: false,
    isPrivateInvoice: true,
    jobId: null,
    lineItems: [{ description: 'Pipes', amount: 30, quantity: 3, taxPercentage: 0 }],
    paidAt: null,
    paymentToDate: 10,
    sentAt: null,
    status: 'Unsent',
    tags: [
      { name: 'invoice_number', label: '#1', style: 'grey' },
      { name: 'unsent', label: 'Unsent', style: 'blue' },
    ],
    total: 90,
  }),
  InvoiceTag: () => ({ name: random.department(), label: random.productName(), style: 'red' }),
  Contact: () =>
    contactFactory.build({
      ...exampleCustomer(),
      id: 'mock-customer-id',
      emailAddress: 'example.customer@example.com',
    }),
  Customer: () => ({ customerAddresses: [{}] }),
  ZervioRecord: () => ({
    id: 'mock-record-id',
    jobId: 'mock-job-id',
    recordType: 'boiler_service',
    dateOfCheck: now().toISOString(),
    dateOfNextCheck: now().toISOString(),
    detailsOfWorkDone: 'fixed boiler valve',
    detailsOfWorkRequired: 'nothing further',
    receiverName: 'Sam Sample',
    recordNumber: '# 1',
    tags: [
      { name: 'boiler_service', label: 'SERVICE', style: 'teal' },
      { name: 'status', label: 'SENT', style: 'lime' },
    ],
  }),
  RecordDefinition: () => ({ definition: { sections: [] } }),
  // Null ends the completion, whereas a list of objects left out would get one sample item.
  Quote: () => ({ sentAt: null, tags: null }),
};
