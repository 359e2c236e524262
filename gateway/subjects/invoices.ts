import { randomUUID } from 'node:crypto';
import type {
  InvoiceFilter,
  MutationCreateInvoiceArgs,
  MutationEmailInvoicesArgs,
  MutationUpdateInvoiceArgs,
  TradespersonInvoicesArgs,
  TradespersonInvoicesV2Args,
} from '@/api/types';
import type { Invoice } from '../store';
import { toDay } from './availabilitySlots';
import { findById, refusal, signedIn, type Context, type Subject } from './context';
import { isEmailAddress } from './customers';
import { agrees, sortBy, toConnection, toNumberedPage } from './lists';
import {
  blankInvoice,
  concerns,
  countOn,
  getPostcode,
  getTotal,
  hasDiscount,
  readPaper,
} from './papers';
import { learn } from './skills';

export type InvoiceState = 'unsent' | 'unpaid' | 'overdue' | 'paid' | 'pending' | 'disputed';

/** An invoice is in one state only, so that the counts of all states add up to all invoices. */
export function getInvoiceState(
  { partner, paidAt, sentAt, disputedAt, dueDate }: Invoice,
  now: Date,
): InvoiceState {
  if (paidAt) return 'paid';
  if (partner.slug !== 'private') return disputedAt ? 'disputed' : 'pending';
  if (!sentAt) return 'unsent';
  return dueDate < toDay(now) ? 'overdue' : 'unpaid';
}

const filterInvoices = (invoices: Invoice[], filter: InvoiceFilter | null | undefined, now: Date) =>
  invoices.filter((invoice) => {
    const state = getInvoiceState(invoice, now);
    return (
      !filter ||
      ((['paid', 'disputed', 'unpaid', 'overdue', 'unsent'] as const).every((name) =>
        agrees(filter[name], state === name),
      ) &&
        agrees(filter.partnerId, invoice.partner.partnerId) &&
        concerns(invoice, filter, invoice.invoiceNumber, invoice.jobReferenceId))
    );
  });

type Id = { id: string };

/** What the newer lists, and after them the older ones, are sorted by. */
const keys = {
  added: ({ createdAt }: Invoice) => createdAt,
  sent: ({ sentAt }: Invoice) => sentAt,
  disputed: ({ disputedAt }: Invoice) => disputedAt,
  postcode: getPostcode,
  invoiced_at: ({ invoicedAt }: Invoice) => invoicedAt,
  invoiced_at__date: ({ invoicedAt }: Invoice) => invoicedAt,
  disputed_at: ({ disputedAt }: Invoice) => disputedAt,
};

const findInvoice = (id: string, { store }: Context) => findById(store.invoices, id, 'Invoice');

const STYLES = {
  unsent: 'blue',
  unpaid: 'orange',
  overdue: 'red',
  paid: 'teal',
  pending: 'blue',
  disputed: 'red',
};

const getStatus = (invoice: Invoice, now: Date) => {
  const state = getInvoiceState(invoice, now);
  return state[0].toUpperCase() + state.slice(1);
};

export default {
  Tradesperson: {
    counters: (_, __, { store }) => store.counters,
    invoice: (_, { id }, { store }) => store.invoices.find((invoice) => invoice.id === id),
    invoices: (_, { filter, paging, orderBy }: TradespersonInvoicesArgs, { store, now }) =>
      toConnection(sortBy(filterInvoices(store.invoices, filter, now()), orderBy, keys), paging),
    invoicesV2: (_, { filter, paging, orderBy }: TradespersonInvoicesV2Args, { store, now }) =>
      toNumberedPage(sortBy(filterInvoices(store.invoices, filter, now()), orderBy, keys), paging),
  },
  Invoice: {
    jobId: ({ job }: Invoice) => job?.id,
    partnerId: ({ partner }: Invoice) => partner.partnerId,
    isPrivateInvoice: ({ partner }: Invoice) => partner.slug === 'private',
    // The app sends 0: the amount follows from the items.
    amount: getTotal,
    total: getTotal,
    hasDiscount,
    isOverdue: (invoice: Invoice, _, { now }) => getInvoiceState(invoice, now()) === 'overdue',
    status: (invoice: Invoice, _, { now }) => getStatus(invoice, now()),
    tags(invoice: Invoice, _, { now }) {
      const state = getInvoiceState(invoice, now());
      return [
        { name: 'invoice_number', label: `#${invoice.invoiceNumber}`, style: 'grey' },
        { name: state, label: getStatus(invoice, now()), style: STYLES[state] },
      ];
    },
  },
  Mutation: {
    createInvoice(_, { input }: MutationCreateInvoiceArgs, context) {
      const { store, now } = context;
      const invoice: Invoice = {
        ...blankInvoice,
        id: randomUUID(),
        createdAt: now().toISOString(),
        partner: store.partners.find(({ slug }) => slug === 'private')!,
        ...readPaper(input, store),
      };
      store.invoices.push(invoice);
      learn('create_an_invoice', context);
      countOn('invoice', input.invoiceNumber, store);
      return invoice;
    },
    updateInvoice(_, { id, input }: MutationUpdateInvoiceArgs, context) {
      const invoice = findInvoice(id, context);
      return Object.assign(invoice, readPaper(input, context.store, invoice.lineItems));
    },
    deleteInvoice(_, { id }: Id, context) {
      const invoice = findInvoice(id, context);
      context.store.invoices = context.store.invoices.filter((each) => each !== invoice);
      return { id };
    },
    markInvoiceAsSent: (_, { id }: Id, context) =>
      Object.assign(findInvoice(id, context), { sentAt: context.now().toISOString() }),
    markInvoiceAsPaid: (_, { id }: Id, context) =>
      Object.assign(findInvoice(id, context), { paidAt: context.now().toISOString() }),
    generateInvoicePdf: (_, { id }: Id, context) => ({
      invoiceUrl: context.pdfUrl('invoices', findInvoice(id, context).id),
    }),
    emailInvoices,
  },
} satisfies Subject;

/** Sends the reports to the engineer, with copies to others. */
function emailInvoices(_: unknown, args: MutationEmailInvoicesArgs, context: Context) {
  const { ids, subject, message, ccEmailAddresses } = args;
  const copies = ccEmailAddresses ?? [];
  if (!copies.every(isEmailAddress)) {
    const text = 'The email addresses are not valid';
    throw refusal(text, { body: { ccEmailAddresses: text } });
  }
  const links = ids.map((id) => context.openPdfUrl('invoices', findInvoice(id, context).id));
  context.store.mails.push({
    to: [signedIn(context).emailAddress, ...copies],
    subject,
    text: [message, ...links].join('\n'),
    sentAt: context.now().toISOString(),
  });
  return { ids };
}
