import type {
  QueryJobArgs,
  QueryJobHistoryArgs,
  TradespersonJobsArgs,
  TradespersonPaginatedJobsArgs,
} from '@/api/types';
import type { Job } from '../store';
import type { Subject } from './context';
import { filterJobs } from './jobsFilter';
import jobsWrites from './jobsWrites';
import { sortBy, toConnection, toNumberedPage } from './lists';

export default {
  Query: {
    job: (_, { id }: QueryJobArgs, { store }) => store.jobs.find((job) => job.id === id),
    jobHistory: (_, { id }: QueryJobHistoryArgs, { store }) =>
      store.visits.filter(({ addressReferenceId }) => addressReferenceId === id),
  },
  Tradesperson: {
    jobTypes: (_, __, { store }) => store.jobTypes,
    jobs: (_, { filter, paging }: TradespersonJobsArgs, { store, now }) =>
      toConnection(filterJobs(store.jobs, filter, now()), paging),
    paginatedJobs(_, args: TradespersonPaginatedJobsArgs, { store, now }) {
      const jobs = sortBy(filterJobs(store.jobs, args.filter, now()), args.orderBy, {
        added: ({ createdAt }) => createdAt,
        booking_date: ({ appointment }) => appointment.windowStart,
        postcode: ({ address }) => address?.postcode,
        job_type_group: ({ type }) => type.group,
        set_for_autobook: ({ appointment }) => appointment.setForAutobookingAt,
      });
      const isRepair = ({ type }: Job) => type.group === 'repair';
      const ordered = args.repairsFirst
        ? [...jobs.filter(isRepair), ...jobs.filter((job) => !isRepair(job))]
        : jobs;
      return toNumberedPage(ordered, args.paging);
    },
  },
  Job: {
    brand: ({ partner }: Job) => partner.brand,
    partner: ({ partner }: Job) => ({ id: partner.partnerId }),
    isPrivateJob: ({ partner }: Job) => partner.slug === 'private',
    // A job has one appointment, and stands for it: see `Appointment` of the calendar.
    appointment: (job: Job) => job,
    appointmentId: ({ appointment }: Job) => appointment.id,
    fulfillmentWindow: ({ appointment: { windowStart, windowEnd } }: Job) =>
      windowStart ? { startDateTime: windowStart, endDateTime: windowEnd } : null,
    duration: ({ duration, type }: Job) => duration ?? type.duration,
    tags: toTags,
    metadata: ({ costsPreApproval }: Job) => ({ costsPreApproval }),
    invoicingDetails: ({ rateCard }: Job) => rateCard?.invoicingDetails,
    invoicingRateId: ({ rateCard }: Job) => rateCard?.invoicingRateId,
    useConsolidatedJobsheet: ({ jobSheet }: Job) =>
      jobSheet?.definitionId === 'jobsheet-consolidated',
    invoice: (job: Job, _, { store }) => store.invoices.find((invoice) => invoice.job === job),
    invoices: (job: Job, _, { store }) => store.invoices.filter((invoice) => invoice.job === job),
    quotes: (job: Job, _, { store }) => store.quotes.filter((quote) => quote.job === job),
    records: (job: Job, _, { store }) => store.certificates.filter((record) => record.job === job),
  },
  Mutation: jobsWrites,
} satisfies Subject;

const MARK_STYLES = { VULNERABLE: 'red', OOH: 'orange', 'NO ACCESS': 'red' };

const toTypeTag = (name: string) => ({
  name: 'type',
  label: name.replaceAll('_', ' ').toUpperCase(),
  style: 'teal',
});

function toTags({ referenceId, partner, type, marks }: Job) {
  return [
    { name: 'id', label: referenceId, style: 'grey' },
    { name: 'brand', label: partner.brand.name, style: partner.brand.style },
    // A new private job has none until the engineer chooses it.
    ...(type.name === 'unknown' ? [] : [toTypeTag(type.name)]),
    ...marks.map((label) => ({
      name: label.toLowerCase().replace(' ', '_'),
      label,
      style: MARK_STYLES[label],
    })),
  ];
}
