import {
  addDays,
  addMinutes,
  format,
  isSaturday,
  isSunday,
  setHours,
  startOfDay,
  subDays,
} from 'date-fns';
import type { Job, Work } from '../store';
import { createPartnerInvoice } from '../subjects/invoicesPartner';
import { createPartners, createWeek, isDayOff } from './availability';
import { createCertificates } from './certificates';
import { createGesCustomers } from './ges';
import { createJob, type JobSources } from './jobs';
import jobTypes from './jobTypes.json';
import { createNotifications } from './notifications';
import { answer, createPrivateInvoice, createQuote } from './papers';
import { createCustomers } from './people';
import { complete, fillJobSheet, start } from './progress';
import { createRandom, type Random } from './random';
import unbooked from './unbooked.json';
import { createVisits } from './visits';

/** How much work to make beyond an ordinary month. */
export type Volume = {
  /** Jobs booked for today. */
  jobsToday?: number;
  /** Jobs in all: what is missing is made up with unbooked services. */
  jobs?: number;
  /** Invoices in all: what is missing are older private ones, without a job. */
  invoices?: number;
  customers?: number;
  /** Customers to import from the other product. */
  gesCustomers?: number;
};

/** A month of one engineer: three weeks behind today and two ahead. */
export function createWork(now: Date, volume: Volume): Work {
  const { jobsToday = 6 } = volume;
  const random = createRandom(format(now, 'yyyy-MM-dd'));
  const sources: JobSources = {
    now,
    random,
    partners: createPartners(now),
    jobTypes: jobTypes.map((type) => ({ id: `type-${type.name}`, ...type })),
    customers: createCustomers(random, volume.customers ?? 0),
  };

  const jobs: Job[] = unbooked.map((plan) => createJob(plan, sources));
  for (let offset = -21; offset <= 14; offset++) {
    const day = addDays(startOfDay(now), offset);
    const count = offset === 0 ? jobsToday : countJobs(day, sources);
    for (let index = 0; index < count; index++) {
      jobs.push(createBookedJob(day, offset, index, sources));
    }
  }
  while (jobs.length < (volume.jobs ?? 0)) {
    jobs.push(createJob({ partner: 'brightwell', type: 'boiler_service' }, sources));
  }

  const privateJobs = jobs.filter(({ partner }) => partner.slug === 'private');
  const quotes = privateJobs
    .filter(({ type }) => ['repair', 'installation'].includes(type.group))
    .map((job) => createQuote(job, random));
  const privateInvoices = privateJobs
    .filter(({ completedAt }) => completedAt)
    .map((job) =>
      createPrivateInvoice(
        job,
        random,
        quotes.find((quote) => quote.job === job),
      ),
    );
  const partnerInvoices = jobs
    .filter(({ jobSheet }) => jobSheet?.submittedAt)
    .map((job) => answer(createPartnerInvoice(job, new Date(job.completedAt!)), random, now));

  const invoices = [...privateInvoices, ...partnerInvoices];
  const finished = privateJobs.filter(({ completedAt }) => completedAt);
  while (invoices.length < (volume.invoices ?? 0)) {
    const job = finished[invoices.length % finished.length];
    const completedAt = subDays(now, 30 + invoices.length).toISOString();
    const invoice = createPrivateInvoice({ ...job, completedAt }, random);
    invoices.push({ ...invoice, job: null });
  }

  return {
    partners: sources.partners,
    jobTypes: sources.jobTypes,
    customers: sources.customers,
    gesCustomers: createGesCustomers(sources.customers, volume.gesCustomers ?? 12),
    jobs,
    visits: createVisits(jobs, random),
    invoices,
    quotes,
    certificates: createCertificates(jobs, random, now),
    notifications: createNotifications(jobs, sources),
    counters: [
      createCounter('invoice', invoices.length - partnerInvoices.length),
      createCounter('quote', quotes.length),
    ],
    ...createWeek(now, sources.partners),
  };
}

const createCounter = (counterName: string, used: number) => ({
  id: `counter-${counterName}`,
  counterName,
  prefix: '#',
  nextNumber: used + 1,
});

function countJobs(day: Date, { partners, random }: JobSources) {
  if (isDayOff(day, partners) || isSunday(day)) return 0;
  return isSaturday(day) ? random.whole(0, 1) : random.whole(3, 6);
}

/** Partner and job type of a day's jobs, in turn. */
const KINDS = [
  ['brightwell', 'boiler_service'],
  ['private', 'boiler_service_landlord'],
  ['brightwell', 'heating_repair'],
  ['zervio', 'boiler_service'],
  ['private', 'taps_and_toilets_repair'],
  ['brightwell', 'plumbing_repair'],
  ['private', 'boiler_service'],
  ['zervio', 'heating_repair'],
];

/** Hours at which a day's jobs are started, in turn. Their windows are four hours long. */
const HOURS = [8, 10, 12, 13.5, 17, 15];

/** Days, counted from today, whose second job nobody has marked as done. */
const DAYS_WITH_A_LEFTOVER = [-4, -1, 0];

function createBookedJob(day: Date, offset: number, index: number, sources: JobSources) {
  const [partner, type] = KINDS[(index + Math.abs(offset)) % KINDS.length];
  const hour = HOURS[index % HOURS.length];
  const windowStart = setHours(day, hour - (hour % 4));
  const isCallout = partner === 'brightwell' && type !== 'boiler_service';
  const marks = isCallout && hour > 16 ? ['OOH'] : [];
  const job = createJob({ partner, type, bookedFor: windowStart, marks }, sources);

  const startsAt = addMinutes(windowStart, (hour % 4) * 60);
  const endsAt = addMinutes(startsAt, job.type.duration);
  const isLeftOver = index === 1 && DAYS_WITH_A_LEFTOVER.includes(offset);
  // Of each partner's jobs, one has been forgotten for long.
  const isForgotten = sources.random.count(`booked for ${partner}`) === 5;
  if (isLeftOver || isForgotten) fillLeftOver(job, startsAt, sources.random);
  if (isLeftOver || isForgotten || startsAt > sources.now) return job;
  if (endsAt > sources.now) start(job, startsAt);
  else complete(job, startsAt, endsAt, sources.random);
  return job;
}

/** The work may be done, but the job sheet was never sent: one is filled by half, one wholly. */
function fillLeftOver(job: Job, at: Date, { count }: Random) {
  if (!job.jobSheet) return;
  const progress = ([undefined, 'half', 'filled'] as const)[count('left over sheet') % 3];
  if (progress) fillJobSheet(job, progress, at);
}
