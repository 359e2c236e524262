/*
 * Makes the sample quotes, invoices and disputes for jobs. Each paper starts from a blank one,
 * takes over what the job supplies and then sets its own fields, so the order of the spreads
 * matters. Running counts from `random` choose the variant, which makes the mix depend on the
 * order of calls. `answer` leaves the invoice it is given untouched and returns a copy when
 * something changes.
 */
import { addDays, addHours, differenceInDays } from 'date-fns';
import type { Dispute, Invoice, Job, LineItem, Quote } from '../store';
import { toDay } from '../subjects/availabilitySlots';
import { blankInvoice, blankPaper, takeFromJob } from '../subjects/papers';
import type { Random } from './random';
import texts from './texts.json';

type PriceList = Record<string, Pick<LineItem, 'description' | 'amount'>[]>;

/** What such a job costs: the work, and some of what may come on top. */
function createLineItems({ type }: Job, random: Random): LineItem[] {
  // The job's type must be in the price list. Items are taken from the top, so the first one is
  // charged each time.
  const prices = (texts.lineItems as PriceList)[type.name];
  return prices.slice(0, random.whole(1, prices.length)).map((price) => ({
    id: random.id('line'),
    quantity: 1,
    taxPercentage: 20,
    ...price,
  }));
}

/** Some differences that a private invoice can show, in turn. */
const PRIVATE_INVOICES = [
  { isSent: true, isDueNextDay: true },
  { isSent: true, isPaid: true },
  { isSent: false },
  { isSent: true, discountType: 'percent', discountAmount: 10 },
  { isSent: true, paymentToDate: 50 },
  { isSent: false, isPaid: true, discountType: 'fixed', discountAmount: 5 },
];

/** Charges what was quoted, if anything was. */
export function createPrivateInvoice(job: Job, random: Random, quote?: Quote): Invoice {
  const number = random.count('private invoice');
  // The flags are taken out because they only steer the dates below; the rest goes onto the
  // invoice as it is. Number 7 gets row 7 % 6 = 1, sent and paid.
  const { isSent, isPaid, isDueNextDay, ...difference } =
    PRIVATE_INVOICES[number % PRIVATE_INVOICES.length];
  // The job must be completed, as this time is used for several dates. Quoted lines are copied
  // with new ids, so the quote keeps its own.
  const createdAt = job.completedAt!;
  return {
    ...blankInvoice,
    ...takeFromJob(job),
    ...difference,
    id: `invoice-${number}`,
    createdAt,
    partner: job.partner,
    invoiceNumber: String(number),
    invoicedAt: createdAt,
    dueDate: toDay(addDays(createdAt, isDueNextDay ? 1 : 30)),
    sentAt: isSent ? createdAt : null,
    paidAt: isPaid ? createdAt : null,
    lineItems: quote
      ? quote.lineItems.map((item) => ({ ...item, id: random.id('line') }))
      : createLineItems(job, random),
    quoteId: quote?.id ?? null,
    additionalComment: random.pick([null, ...texts.comments]),
  };
}

/** Partners pay after two weeks; the cover firm disputes every fifth invoice. */
export function answer(invoice: Invoice, random: Random, now: Date): Invoice {
  const age = differenceInDays(now, invoice.createdAt);
  // An age of at least one day keeps the dispute, raised 20 hours after the invoice, out of the
  // future.
  const mayDispute = invoice.partner.slug === 'brightwell' && age > 0;
  // Only invoices that may be disputed move the count on; 2, 7 and 12 are disputed.
  if (mayDispute && random.count('dispute candidate') % 5 === 2) {
    const disputedAt = addHours(invoice.createdAt, 20).toISOString();
    return { ...invoice, disputedAt, disputes: [createDispute(invoice, disputedAt, random)] };
  }
  // At 13 days an invoice is still open, at 14 it is paid. Disputed ones have returned above and
  // get no payment here.
  return age < 14 ? invoice : { ...invoice, paidAt: addDays(invoice.createdAt, 14).toISOString() };
}

/** Every second dispute can be accepted; one of these already is, and one other is settled. */
function createDispute(invoice: Invoice, disputedAt: string, random: Random): Dispute {
  // Odd numbers can be accepted, so the accepted one, 3, is among them, and the settled one, 4, is
  // not.
  const number = random.count('dispute');
  return {
    id: `dispute-${number}`,
    type: 'amount',
    jobId: invoice.job?.id,
    jobReferenceId: invoice.jobReferenceId,
    message: texts.disputes[number % texts.disputes.length],
    isAcceptable: number % 2 === 1,
    acceptedAt: number === 3 ? disputedAt : null,
    resolvedAt: number === 4 ? disputedAt : null,
  };
}

export function createQuote(job: Job, random: Random): Quote {
  // Odd quotes are sent in any case, even ones only if the job is completed. Every fifth has 15
  // percent off.
  const number = random.count('quote');
  return {
    ...blankPaper,
    ...takeFromJob(job),
    id: `quote-${number}`,
    quoteNumber: String(number),
    createdAt: job.createdAt,
    quotedAt: job.createdAt,
    sentAt: job.completedAt || number % 2 ? job.createdAt : null,
    lineItems: createLineItems(job, random),
    discountType: number % 5 === 0 ? 'percent' : null,
    discountAmount: number % 5 === 0 ? 15 : null,
    additionalComment: random.pick([null, ...texts.comments]),
  };
}
