import { addHours, format, min, subDays } from 'date-fns';
import type { Customer, Job, JobType, Partner } from '../store';
import { untouched } from '../subjects/jobsDetails';
import { createAddress, createContact, createPolicyHolder } from './people';
import type { Random } from './random';
import rates from './rates.json';
import texts from './texts.json';

/** What a job is made for; everything else follows from it or is left to chance. */
type JobPlan = {
  partner: string;
  type: string;
  addedDaysAgo?: number;
  marks?: string[];
  /** Name of the customer of a private job. */
  customer?: string;
  /** Neither mobile nor email: autobook cannot reach this contact. */
  hasOnlyLandline?: boolean;
  inAutobookDays?: number;
  /** Start of the booked window, four hours long. */
  bookedFor?: Date;
};

export type JobSources = {
  now: Date;
  random: Random;
  partners: Partner[];
  jobTypes: JobType[];
  customers: Customer[];
};

export function createJob(plan: JobPlan, { now, random, ...sources }: JobSources): Job {
  const id = random.id('job');
  const partner = sources.partners.find(({ slug }) => slug === plan.partner)!;
  const type = sources.jobTypes.find(({ name }) => name === plan.type)!;
  const isPrivate = partner.slug === 'private';
  const referenceId = `${partner.brand.name[0]}${204_000 + random.count('job reference') * 7}`;
  const createdAt = subDays(
    min([plan.bookedFor ?? now, now]),
    plan.addedDaysAgo ?? random.whole(3, 12),
  );

  const job: Job = {
    ...untouched,
    id,
    referenceId,
    partner,
    type,
    ...(isPrivate
      ? chooseCustomer(plan, random, sources.customers)
      : createPolicyHome(plan, random, referenceId)),
    appointment: {
      id: `appointment-${id}`,
      windowStart: null,
      windowEnd: null,
      setForAutobookingAt:
        plan.inAutobookDays === undefined ? null : subDays(now, plan.inAutobookDays).toISOString(),
      bookingCommsEnabled: !isPrivate,
    },
    createdAt: createdAt.toISOString(),
    updatedAt: createdAt.toISOString(),
    notes: random.chance(0.15) ? random.pick(texts.jobNotes) : '',
    ownershipType: type.name === 'boiler_service_landlord' ? 'landlord' : 'homeowner',
    marks: (plan.marks ?? []) as Job['marks'],
    ...(!isPrivate && createPartnerSide(id, partner, type, plan, random)),
  };
  if (plan.bookedFor) book(job, plan.bookedFor, random);
  return job;
}

function book(job: Job, windowStart: Date, random: Random) {
  job.appointment.windowStart = windowStart.toISOString();
  job.appointment.windowEnd = addHours(windowStart, 4).toISOString();
  job.bookedAt = addHours(job.createdAt, 5).toISOString();
  const bookers = job.jobSheet ? BOOKERS[job.type.group] : ['tradesperson'];
  job.bookedBy =
    bookers[random.count(`booked ${job.partner.slug} ${job.type.group}`) % bookers.length];
  if (job.bookedBy === 'contact') job.appointment.setForAutobookingAt = job.createdAt;

  if (random.chance(0.2)) job.duration = 30 * random.whole(1, 5);
  if (random.chance(0.25)) {
    job.startTime = format(addHours(windowStart, random.whole(0, 3)), 'HH:30:00');
    job.startLabel = random.pick(['before', 'at', 'after']);
  }
  if (job.jobSheet && job.type.group === 'repair') {
    job.costsPreApproval = APPROVALS[random.count('booked callout') % APPROVALS.length];
  }
}

/** Who books the jobs of partners, in turn: customers only by autobook, which is for services. */
const BOOKERS: Record<string, string[]> = {
  repair: ['tradesperson', 'partner'],
  service: ['tradesperson', 'partner', 'contact'],
};

/** Answers to the question whether the partner covers the costs, in turn. */
const APPROVALS: Job['costsPreApproval'][] = [
  null,
  { totalCost: '150.00', validCost: 'YES', boilerMake: 'ideal' },
  { totalCost: '84.50', validCost: 'YES', boilerMake: 'None' },
  { totalCost: '320.00', validCost: 'NO', boilerMake: 'worcester_bosch' },
];

/** Somebody from the engineer's own list, at one of the customer's addresses. */
function chooseCustomer({ customer: name }: JobPlan, random: Random, customers: Customer[]) {
  const atHome = customers.filter(({ customerAddresses }) => customerAddresses.length);
  // Each in turn, but not in the order of the list.
  const next = atHome[(random.count('private customer') * 7) % atHome.length];
  const { contact, customerAddresses } =
    customers.find((customer) => customer.contact.fullName === name) ?? next;
  return {
    contactList: [contact],
    address: customerAddresses.length ? random.pick(customerAddresses).address : null,
  };
}

/** A home that a partner insures; some have a second contact. */
function createPolicyHome({ hasOnlyLandline }: JobPlan, random: Random, referenceId: string) {
  const contact = hasOnlyLandline
    ? createContact(random, { fullName: 'Harold Binns', landlines: 1, hasEmail: false })
    : createPolicyHolder(random);
  const second = { ...createPolicyHolder(random), contactType: 'secondary' as const };
  return {
    contactList: random.chance(0.2) ? [contact, second] : [contact],
    address: createAddress(random, `home-${referenceId}`),
  };
}

/** What only a partner's job has: a job sheet, a rate card and the partner's instructions. */
function createPartnerSide(
  id: string,
  partner: Partner,
  type: JobType,
  { marks }: JobPlan,
  random: Random,
) {
  const isRepair = type.group === 'repair';
  return {
    jobSheet: {
      id: `jobsheet-${id}`,
      definitionId: isRepair
        ? random.pick(['jobsheet-repair', 'jobsheet-consolidated'])
        : 'jobsheet-boiler-service',
      report: { sections: {} },
      submittedAt: null,
    },
    rateCard: createRateCard(partner, isRepair, !!marks?.includes('OOH')),
    additionalInformation: isRepair ? describeFault(random) : [],
  };
}

/** Repairs are paid by the hour, services by the job. Zervio pays engineers without VAT. */
const createRateCard = ({ slug }: Partner, isRepair: boolean, isOutOfHours: boolean) => ({
  invoicingRateId: isRepair
    ? `rate-repair-${isOutOfHours ? 'ooh' : 'normal'}`
    : 'rate-service-normal',
  invoicingDetails: {
    rates: isRepair ? rates.repair : rates.service,
    partMarkup: { id: 'markup-15', rate: 15 },
    vat: { id: `vat-${slug}`, rate: 20, registered: slug !== 'zervio' },
  },
});

function describeFault(random: Random): Job['additionalInformation'] {
  const { fault } = random.pick(texts.faults);
  return [
    {
      key: 'fault',
      label: 'Fault Description',
      value: fault,
      displayOnJobCard: true,
      displayOnJobSheet: true,
    },
    {
      key: 'excess',
      label: 'Policy excess',
      value: `Collect £${random.pick([0, 50, 95])} from the customer`,
      displayOnJobCard: false,
      displayOnJobSheet: true,
    },
  ];
}
