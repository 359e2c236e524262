import { randomUUID } from 'node:crypto';
import type { LineItemInput } from '@/api/types';
import { getInvoiceTotals } from '@/core/money';
import type { Certificate, Invoice, Job, LineItem, Quote, Store } from '../store';
import { findAddress, findContact } from './customers';
import { agrees, containsWords } from './lists';

/** What an invoice or quote starts from. */
export const blankPaper = {
  job: null,
  contact: null,
  contactAddress: null,
  jobAddress: null,
  sentAt: null,
  lineItems: [],
  discountType: null,
  discountAmount: null,
  additionalComment: null,
};

export const blankInvoice = {
  ...blankPaper,
  jobReferenceId: null,
  paymentToDate: 0,
  paidAt: null,
  disputedAt: null,
  disputes: [],
  quoteId: null,
};

/** What ties an invoice or quote to the job it is for. */
export const takeFromJob = (job: Job) => ({
  job,
  contact: job.contactList[0],
  contactAddress: job.address,
  jobAddress: job.address,
});

/** Pounds to pay: to the penny what the app showed while the document was written. */
export const getTotal = ({ lineItems, discountType, discountAmount }: Invoice | Quote) =>
  getInvoiceTotals(lineItems, discountType, discountAmount).total;

export const hasDiscount = ({ discountType, discountAmount }: Invoice | Quote) =>
  !!discountType && !!discountAmount;

/** Whether an invoice, quote or certificate is for this contact and job and has the searched words. */
export const concerns = (
  { contact, job, jobAddress, contactAddress }: Invoice | Quote | Certificate,
  filter: { contactId?: string | null; jobId?: string | null; q?: string | null },
  ...texts: (string | null | undefined)[]
) =>
  agrees(filter.contactId, contact?.id) &&
  agrees(filter.jobId, job?.id) &&
  containsWords(filter.q, [
    ...texts,
    contact?.fullName,
    job?.referenceId,
    ...[jobAddress, contactAddress].flatMap((address) => [
      address?.line1,
      address?.line2,
      address?.town,
      address?.postcode,
    ]),
  ]);

export const getPostcode = ({ jobAddress, contactAddress }: Invoice | Quote | Certificate) =>
  (jobAddress ?? contactAddress)?.postcode;

type Links = {
  contactId?: string | null;
  contactAddressId?: string | null;
  jobAddressId?: string | null;
  jobId?: string | null;
};

/** Puts the records in the place of their ids. What the app leaves out stays as it was. */
export function readLinks<Input extends Links>(input: Input, store: Store) {
  const { contactId, contactAddressId, jobAddressId, jobId, ...fields } = input;
  return {
    ...fields,
    ...(contactId !== undefined && { contact: contactId ? findContact(contactId, store) : null }),
    ...(contactAddressId !== undefined && {
      contactAddress: contactAddressId ? findAddress(contactAddressId, store) : null,
    }),
    ...(jobAddressId !== undefined && {
      jobAddress: jobAddressId ? findAddress(jobAddressId, store) : null,
    }),
    ...(jobId !== undefined && { job: store.jobs.find(({ id }) => id === jobId) ?? null }),
  };
}

/**
 * An invoice or quote as the app sends it. An item keeps its id only in its own document:
 * an invoice for a quote gets items of its own.
 */
export const readPaper = <Input extends Links & { lineItems: LineItemInput[] }>(
  input: Input,
  store: Store,
  known: LineItem[] = [],
) => ({
  ...readLinks(input, store),
  lineItems: input.lineItems.map((item) => ({
    ...item,
    id: known.find(({ id }) => id === item.id)?.id ?? randomUUID(),
  })),
});

/** The next document gets the number after the highest one used. */
export function countOn(counterName: 'invoice' | 'quote', used: string, { counters }: Store) {
  const next = Number(used) + 1;
  const counter = counters.find((each) => each.counterName === counterName);
  if (!counter) counters.push({ id: counterName, prefix: '', counterName, nextNumber: next });
  else if (next > counter.nextNumber) counter.nextNumber = next;
}
