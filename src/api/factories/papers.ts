import { day, defineFactory, pick, random } from './factory';
import { contactFactory, customerFactory } from './people';

export const InvoiceType = {
  Overdue: 'overdue',
  Unpaid: 'unpaid',
  Paid: 'paid',
  Unsent: 'unsent',
} as const;
export type InvoiceType = (typeof InvoiceType)[keyof typeof InvoiceType];

const lineItemFactory = defineFactory(() => ({
  __typename: 'LineItem',
  id: random.id(),
  amount: random.amount(),
  description: random.words(),
  quantity: random.number(),
  taxPercentage: random.number(),
}));

/** What the kinds of invoices differ in. */
function datesOf(type: InvoiceType) {
  const past = random.pastDate();
  const sentAt = past.toISOString();
  const dueDate = day(random.futureDate());
  switch (type) {
    case 'overdue':
      return {
        dueDate: day(past),
        sentAt,
        invoicedAt: random.dateBefore(past).toISOString(),
        isOverdue: true,
      };
    case 'unpaid':
      return { dueDate, sentAt, invoicedAt: sentAt, isOverdue: false };
    case 'paid':
      return { dueDate, sentAt, paidAt: sentAt, invoicedAt: sentAt, isOverdue: false };
    case 'unsent':
      return { dueDate, invoicedAt: sentAt, isOverdue: false };
  }
}

type Priced = { amount: number };

/** Quantities and tax play no part in a sample's total. */
const totalOf = (items: Priced[], paymentToDate: number) =>
  items.reduce((sum, { amount }) => sum + amount, 0) - paymentToDate;

const invoiceFactoryOf = (chooseType: () => InvoiceType) =>
  defineFactory(({ given }) => {
    const { lineItems = lineItemFactory.buildList(2), paymentToDate = random.amount() } = given;
    return {
      __typename: 'Invoice',
      id: random.id(),
      jobId: random.id(),
      jobReferenceId: random.id(),
      partnerId: random.id(),
      amount: random.amount(),
      contact: contactFactory.build(),
      lineItems,
      paymentToDate,
      total: totalOf(lineItems, paymentToDate),
      invoiceNumber: String(random.number()),
      isPrivateInvoice: true,
      discountAmount: random.number(),
      ...datesOf(chooseType()),
    };
  });

export const invoiceFactory = invoiceFactoryOf(() => pick(Object.values(InvoiceType)));
export const invoiceFactoryOverdue = invoiceFactoryOf(() => 'overdue');
export const invoicFactoryUnpaid = invoiceFactoryOf(() => 'unpaid');
export const invoiceFactoryUnsent = invoiceFactoryOf(() => 'unsent');
export const invoiceFactoryPaid = invoiceFactoryOf(() => 'paid');

const customer = customerFactory.build();
const [contactAddress, jobAddress] = customer.customerAddresses.map(({ address }) => address);

const checkFields = () => ({
  recordType: 'landlord_gas_safety',
  dateOfCheck: day(random.pastDate()),
  dateOfNextCheck: day(random.futureDate()),
  detailsOfWorkDone: random.sentence(),
  detailsOfWorkRequired: random.sentence(),
});

export const recordFactory = defineFactory(() => ({
  __typename: 'ZervioRecord',
  id: random.id(),
  ...checkFields(),
  contact: customer.contact,
  contactAddress,
  jobAddress,
  tags: [],
  createdAt: random.pastDate().toISOString(),
  updatedAt: random.pastDate().toISOString(),
  tradespersonId: random.id(),
  partnerId: random.id(),
  brand: 'PRIVATE',
}));

export const recordInputFactory = defineFactory(() => ({
  ...checkFields(),
  contactId: customer.contact.id,
  contactAddressId: contactAddress.id,
  jobAddressId: jobAddress.id,
  report: { sections: {} },
  definitionId: random.id(),
}));
