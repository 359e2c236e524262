import type {
  InvoiceStatsFilter,
  QuoteStatsFilter,
  RecordStatsFilter,
  TradespersonCompletedJobsArgs,
  TradespersonJobStatsArgs,
} from '@/api/types';
import { roundNumberTo2DP } from '@/core/money';
import type { Certificate, Invoice, Job, Quote } from '../store';
import { toDay } from './availabilitySlots';
import type { Subject } from './context';
import { getInvoiceState, type InvoiceState } from './invoices';
import { filterJobs, isBooked } from './jobsFilter';
import { agrees, isBetween } from './lists';
import { getTotal } from './papers';

const INVOICE_STATES: InvoiceState[] = [
  'unsent',
  'unpaid',
  'overdue',
  'paid',
  'pending',
  'disputed',
];

/** How many records each value of a key has. */
function countBy<T>(records: T[], toKey: (record: T) => string): [key: string, count: number][] {
  const counts = new Map<string, number>();
  for (const key of records.map(toKey)) counts.set(key, (counts.get(key) ?? 0) + 1);
  return [...counts];
}

function countJobs(jobs: Job[]) {
  const open = jobs.filter(({ completedAt }) => !completedAt);
  const booked = open.filter(isBooked);
  const types = countBy(jobs, ({ type }) => type.name);
  return {
    total: jobs.length,
    types: Object.fromEntries(types),
    jobTypes: types.map(([jobType, count]) => ({ jobType, count })),
    unbooked: { total: open.length - booked.length },
    booked: { total: booked.length },
    completed: { total: jobs.length - open.length },
  };
}

const sum = (papers: (Invoice | Quote)[]) =>
  roundNumberTo2DP(papers.reduce((total, paper) => total + getTotal(paper), 0));

function countInvoices(invoices: Invoice[], filter: InvoiceStatsFilter | null, now: Date) {
  const counted = invoices.filter(
    ({ partner, job, sentAt, createdAt }) =>
      agrees(filter?.partnerId, partner.partnerId) &&
      agrees(filter?.jobId, job?.id) &&
      isBetween(sentAt, filter?.sentAtAfter, filter?.sentAtBefore) &&
      isBetween(createdAt, filter?.createdAtAfter, filter?.createdAtBefore),
  );
  const byState = INVOICE_STATES.map((state) => {
    const invoicesInState = counted.filter((invoice) => getInvoiceState(invoice, now) === state);
    return [state, invoicesInState] as const;
  });
  return {
    ...Object.fromEntries(byState.map(([state, { length }]) => [state, length])),
    sent: counted.filter(({ sentAt }) => sentAt).length,
    active: counted.filter(({ paidAt }) => !paidAt).length,
    totalAmounts: Object.fromEntries(byState.map(([state, papers]) => [state, sum(papers)])),
  };
}

function countQuotes(quotes: Quote[], filter?: QuoteStatsFilter | null) {
  const counted = quotes.filter(({ job }) => agrees(filter?.jobId, job?.id));
  const sent = counted.filter(({ sentAt }) => sentAt);
  const unsent = counted.filter(({ sentAt }) => !sentAt);
  return {
    sent: sent.length,
    unsent: unsent.length,
    totalAmounts: { sent: sum(sent), unsent: sum(unsent) },
  };
}

function countCertificates(certificates: Certificate[], filter?: RecordStatsFilter | null) {
  const counted = certificates.filter(
    ({ sentAt, recordType, job }) =>
      isBetween(sentAt, filter?.sentAtAfter, filter?.sentAtBefore) &&
      agrees(filter?.recordType, recordType) &&
      agrees(filter?.jobId, job?.id),
  );
  return {
    total: counted.length,
    drafts: counted.filter(({ sentAt }) => !sentAt).length,
    recordTypes: countBy(counted, ({ recordType }) => recordType).map(([recordType, count]) => ({
      recordType,
      count,
    })),
  };
}

export default {
  Tradesperson: {
    jobStats: (_, { filter }: TradespersonJobStatsArgs, { store, now }) =>
      countJobs(filterJobs(store.jobs, filter, now())),
    completedJobs(_, { filter }: TradespersonCompletedJobsArgs, { store }) {
      const days = store.jobs.flatMap(({ completedAt }) =>
        completedAt ? toDay(new Date(completedAt)) : [],
      );
      return countBy(days.toSorted(), (day) => day)
        .filter(([day]) => day >= filter.after && day <= filter.before)
        .map(([day, count]) => ({ day, count }));
    },
    invoiceStats: (_, { filter }, { store, now }) => countInvoices(store.invoices, filter, now()),
    quoteStats: (_, { filter }, { store }) => countQuotes(store.quotes, filter),
    recordStats: (_, { filter }, { store }) => countCertificates(store.certificates, filter),
  },
} satisfies Subject;
