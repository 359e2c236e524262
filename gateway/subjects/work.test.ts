import { expect, test } from 'vitest';
import { createExecutor } from '../server/execute';
import { createContext, createWorld } from '../server/world';
import type { Job, Store } from '../store';
import { subjects } from '.';

const execute = createExecutor(subjects, []);

/** A gateway of its own on a Wednesday morning, asked as its engineer. */
function open(day = '2026-03-11') {
  const world = createWorld({ appUrl: 'http://app', day });
  const context = createContext(world, 'http://gateway', world.store.engineers[0].id);
  const ask = async (query: string, variables: Record<string, unknown> = {}) => {
    const { data, errors } = await execute({ query, variables }, context);
    return { ...(data as any), error: errors?.[0]?.extensions };
  };
  return { ask, store: world.store };
}

/** A service that the engineer could book or give to autobook. */
const findOpenService = ({ jobs }: Store) =>
  jobs.find(
    ({ partner, type, appointment }) =>
      partner.slug === 'brightwell' &&
      type.name === 'boiler_service' &&
      !appointment.windowStart &&
      !appointment.setForAutobookingAt,
  )!;

const schedule = `mutation ($id: ID!, $contact: ID!, $start: String!, $end: String!) {
  scheduleAppointment(
    appointmentId: $id, contactId: $contact, startDateTime: $start, endDateTime: $end
  ) { changedDays { date appointments { jobId } } }
}`;
const toSlot = ({ appointment, contactList }: Job, day: string) => ({
  id: appointment.id,
  contact: contactList[0].id,
  start: `${day}T12:00:00.000Z`,
  end: `${day}T16:00:00.000Z`,
});
const cancel = `mutation ($id: ID!) {
  cancelAppointment(appointmentId: $id) { appointment { id } }
}`;
const readJob = `query ($id: ID!) {
  job(id: $id) { bookedBy fulfillmentWindow { startDateTime } }
  unbookedAppointment(jobId: $id) { id }
}`;

test('a booked job moves with its appointment and is free again once cancelled', async () => {
  const { ask, store } = open();
  const job = findOpenService(store);
  await ask(schedule, toSlot(job, '2026-03-12'));
  const { scheduleAppointment } = await ask(schedule, toSlot(job, '2026-03-13'));
  const holdsJob = ({ appointments }: any) =>
    appointments.some(({ jobId }: any) => jobId === job.id);
  expect(scheduleAppointment.changedDays.map((day: any) => [day.date, holdsJob(day)])).toEqual([
    ['2026-03-12', false],
    ['2026-03-13', true],
  ]);
  expect(await ask(readJob, { id: job.id })).toMatchObject({
    job: {
      bookedBy: 'tradesperson',
      fulfillmentWindow: { startDateTime: '2026-03-13T12:00:00.000Z' },
    },
    unbookedAppointment: null,
  });

  await ask(cancel, { id: job.appointment.id });
  expect(await ask(readJob, { id: job.id })).toMatchObject({
    job: { bookedBy: null, fulfillmentWindow: null },
    unbookedAppointment: { id: job.appointment.id },
  });
});

const autobook = `mutation ($ids: [ID!]!) {
  setAppointmentsForAutobooking(appointmentIds: $ids) {
    changedAppointments { jobId }
    failedAppointments { jobId }
  }
}`;

test('autobook takes jobs whose customer can be reached, while there is room', async () => {
  const { ask, store } = open();
  const send = async (...jobs: Job[]) => {
    const answer = await ask(autobook, { ids: jobs.map(({ appointment }) => appointment.id) });
    const { changedAppointments, failedAppointments } = answer.setAppointmentsForAutobooking;
    return [changedAppointments, failedAppointments].map((list) =>
      list.map((each: any) => each.jobId),
    );
  };
  const unreachable = store.jobs.find(
    ({ contactList: [contact] }) =>
      !contact.emailAddress && !contact.phoneNumberList.some(({ label }) => label === 'mobile'),
  )!;
  const job = findOpenService(store);
  expect(await send(job, unreachable)).toEqual([[job.id], [unreachable.id]]);

  for (const slot of store.weeklySlots) slot.isAvailable = false;
  const next = findOpenService(store);
  expect(await send(next)).toEqual([[], [next.id]]);
});

const updateDaysOff = `mutation ($partner: ID!, $updates: UnavailableDatesUpdates!) {
  updateUnavailableDates(partnerId: $partner, updates: $updates) {
    tradespersonPartner { unavailableDates { id startDate } }
  }
}`;
const readSlots = `query ($day: Date!) {
  tradesperson { calendar(days: [$day]) { availability { id isAvailable } } }
}`;
const setSlot = `mutation ($update: AvailabilityInput!) {
  setAvailability(updates: [$update]) { changedDays { availability { isAvailable } } }
}`;

test('days off close a day until its slots are opened one by one; the week stays', async () => {
  const { ask, store } = open();
  const read = async (day: string) => {
    const { tradesperson } = await ask(readSlots, { day });
    return tradesperson.calendar[0].availability.map((slot: any) => slot.isAvailable);
  };
  const wednesday = [true, true, false];
  expect(await read('2026-04-15')).toEqual(wednesday);

  const partner = store.partners.find(({ slug }) => slug === 'brightwell')!.id;
  const range = {
    startDate: '2026-04-14',
    endDate: '2026-04-16',
    updateAutobookAvailability: true,
  };
  const { updateUnavailableDates } = await ask(updateDaysOff, {
    partner,
    updates: { add: [range] },
  });
  expect(await read('2026-04-15')).toEqual([false, false, false]);
  expect(await read('2026-04-16')).toEqual([true, true, false]);

  const { id } = updateUnavailableDates.tradespersonPartner.unavailableDates.at(-1);
  await ask(updateDaysOff, { partner, updates: { remove: [id] } });
  expect(await read('2026-04-15')).toEqual([false, false, false]);

  const dateTimeWindow = {
    startDateTime: '2026-04-15T15:00:00.000Z',
    endDateTime: '2026-04-15T19:00:00.000Z',
  };
  await ask(setSlot, { update: { id: 'wednesday-16', dateTimeWindow, isAvailable: true } });
  expect(await read('2026-04-15')).toEqual([false, false, true]);
  expect(await read('2026-04-22')).toEqual(wednesday);
});

const createJob = `mutation ($data: JobDetailsInput!) {
  setJobDetails(data: $data) { job { id contactList { id customerId } } }
}`;
const readJobs = `query ($filter: JobFilter) {
  tradesperson {
    customers { id contact { fullName } }
    paginatedJobs(filter: $filter, paging: { page: 1, pageSize: 10 }) { results { id } }
  }
}`;
const rename = `mutation ($input: UpdateCustomerInput!) {
  updateCustomer(input: $input) { contact { fullName } }
}`;

test('a job for somebody new makes a customer, whose new name shows on the job', async () => {
  const { ask } = open();
  const data = { jobType: 'heating_repair', fullName: 'Ada Moss', postcode: 'LS21 1AA' };
  const { job } = (await ask(createJob, { data })).setJobDetails;
  const [{ id: contactId, customerId }] = job.contactList;
  await ask(rename, { input: { customerId, contactId, fullName: 'Ada Holt' } });

  const { tradesperson } = await ask(readJobs, { filter: { q: 'holt ls21', booked: false } });
  expect(tradesperson.paginatedJobs.results).toEqual([{ id: job.id }]);
  expect(tradesperson.customers).toContainEqual({
    id: customerId,
    contact: { fullName: 'Ada Holt' },
  });
});

const importCustomers = `mutation ($input: [CreateCustomerInput!]!) {
  createCustomers(input: $input) { contact { fullName phoneNumberList { phoneNumber } } }
}`;

test('an import takes the customers that can be reached, however their number is written', async () => {
  const { ask } = open();
  const toInput = (fullName: string, phoneNumber: string) => ({
    fullName,
    phoneNumbers: [{ label: 'mobile', phoneNumber }],
  });
  const { createCustomers } = await ask(importCustomers, {
    input: [
      toInput('Ada Moss', '+44 (0)7400-123456'),
      toInput('Ben Holt', '12'),
      toInput('Cleo Marsh', '+353 1 496 0001'),
    ],
  });
  expect(createCustomers.map(({ contact }: any) => contact)).toEqual([
    { fullName: 'Ada Moss', phoneNumberList: [{ phoneNumber: '+447400123456' }] },
    { fullName: 'Cleo Marsh', phoneNumberList: [{ phoneNumber: '+35314960001' }] },
  ]);
});

test('an invoice can still be changed once its customer is deleted', async () => {
  const { ask, store } = open();
  const { id, contact, contactAddress, invoiceNumber, invoicedAt, dueDate } = store.invoices.find(
    ({ partner }) => partner.slug === 'private',
  )!;
  store.jobs = [];
  await ask('mutation ($id: ID!) { deleteCustomer(customerId: $id) { customerId } }', {
    id: contact!.customerId,
  });
  const { updateInvoice } = await ask(
    `mutation ($id: ID!, $input: InvoiceInput!) {
      updateInvoice(id: $id, input: $input) { contact { fullName } contactAddress { id } }
    }`,
    {
      id,
      input: {
        invoiceNumber,
        invoicedAt,
        dueDate,
        amount: 0,
        paymentToDate: 0,
        lineItems: [],
        contactId: contact!.id,
        contactAddressId: contactAddress!.id,
      },
    },
  );
  expect(updateInvoice).toEqual({
    contact: { fullName: contact!.fullName },
    contactAddress: { id: contactAddress!.id },
  });
});

test('a submitted job sheet completes the job and asks for payment', async () => {
  const { ask, store } = open();
  const job = store.jobs.find(({ jobSheet, startedAt }) => jobSheet && !startedAt)!;
  await ask('mutation ($id: ID!) { submitJobSheet(id: $id) { submittedAt } }', {
    id: job.jobSheet!.id,
  });
  const answer = await ask(
    'query ($id: ID!) { job(id: $id) { completedBy invoices { status jobReferenceId } } }',
    { id: job.id },
  );
  expect(answer.job).toEqual({
    completedBy: 'tradesperson',
    invoices: [{ status: 'Pending', jobReferenceId: job.referenceId }],
  });
  const { skillsTrainer } = await ask('{ skillsTrainer { skills { name value } } }');
  expect(skillsTrainer.flatMap(({ skills }: any) => skills)).toContainEqual({
    name: 'submit_a_job_sheet',
    value: true,
  });
});

test('a partner is charged what the job sheet claims, also when it is sent again', async () => {
  const { ask, store } = open();
  const job = store.jobs.find(
    ({ jobSheet, marks, completedAt, partner }) =>
      jobSheet?.definitionId === 'jobsheet-repair' &&
      partner.slug === 'brightwell' &&
      !marks.length &&
      !completedAt,
  )!;
  const submit = async (sections: object) => {
    const variables = { id: job.jobSheet!.id, report: { sections } };
    await ask(
      `mutation ($id: ID!, $report: JSON!) {
        setJobSheetReport(id: $id, report: $report) { id }
        submitJobSheet(id: $id) { id }
      }`,
      variables,
    );
    const invoices = store.invoices.filter((invoice) => invoice.job === job);
    return invoices.map(({ lineItems }) => lineItems.map(({ amount }) => amount));
  };
  const labour = [{ name: 'Repair', hours: '1.5' }];
  const parts = [{ name: 'Valve', cost: '10' }];
  expect(await submit({ 'job-costs': { rateType: 'ooh', labour, parts } })).toEqual([[108, 11.5]]);
  expect(await submit({ fault: { resolvedByPhone: 'YES' } })).toEqual([[25]]);
});

/** The states by which the app can list invoices. */
const INVOICE_STATES = ['paid', 'disputed', 'unsent', 'unpaid', 'overdue'];

test.each(['2026-01-14', '2026-07-15'])(
  'on %s, counts agree with calendar and lists',
  async (day) => {
    const { ask, store } = open(day);
    const count = (from: string, to: string) => {
      const [start, end] = [from, to].map((time) => new Date(`${day}T${time}`).toISOString());
      return `jobStats(filter: {
        booked: true, fulfillmentWindowStartAfter: "${start}", fulfillmentWindowEndBefore: "${end}"
      }) { total }`;
    };
    const { tradesperson } = await ask(`{
      tradesperson {
        calendar(days: ["${day}"]) { appointments { id } }
        morning: ${count('08:00', '12:00')}
        afternoon: ${count('12:00', '16:00')}
        evening: ${count('16:00', '20:00')}
        done: jobStats(filter: { completed: true }) { total }
        completedJobs(filter: { after: "2025-01-01", before: "${day}" }) { count }
      }
    }`);
    const { calendar, morning, afternoon, evening, done, completedJobs } = tradesperson;
    expect(morning.total + afternoon.total + evening.total).toBe(calendar[0].appointments.length);
    expect(completedJobs.reduce((sum: number, each: any) => sum + each.count, 0)).toBe(done.total);

    for (const { partnerId } of store.partners) {
      const list = (state: string) =>
        `${state}: invoicesV2(filter: { partnerId: $partnerId, ${state}: true }, paging: $paging) {
          count
        }`;
      const answer = await ask(
        `query ($partnerId: ID, $paging: PageNumberPaging!) {
          tradesperson {
            invoiceStats(filter: { partnerId: $partnerId }) { ${INVOICE_STATES.join(' ')} }
            ${INVOICE_STATES.map(list).join('\n')}
          }
        }`,
        { partnerId, paging: { page: 1, pageSize: 0 } },
      );
      const { invoiceStats, ...lists } = answer.tradesperson;
      for (const state of INVOICE_STATES) expect(lists[state].count).toBe(invoiceStats[state]);
    }
  },
);

test('an invoice made from a quote has items and a number of its own', async () => {
  const { ask, store } = open();
  const [{ id: quoteId, contact, lineItems }] = store.quotes;
  const next = store.counters.find(({ counterName }) => counterName === 'invoice')!.nextNumber;
  const input = {
    invoiceNumber: String(next),
    amount: 0,
    paymentToDate: 0,
    contactId: contact!.id,
    invoicedAt: '2026-03-11T09:00:00.000Z',
    dueDate: '2026-03-25',
    lineItems: [{ ...lineItems[0], amount: 100, quantity: 2, taxPercentage: 20 }],
    discountType: 'percent',
    discountAmount: 10,
    quoteId,
  };
  const { createInvoice } = await ask(
    `mutation ($input: InvoiceInput!) {
      createInvoice(input: $input) { total status lineItems { id } }
    }`,
    { input },
  );
  expect(createInvoice).toMatchObject({ total: 216, status: 'Unsent' });
  expect(createInvoice.lineItems[0].id).not.toBe(lineItems[0].id);
  const { tradesperson } = await ask('{ tradesperson { counters { counterName nextNumber } } }');
  expect(tradesperson.counters).toContainEqual({ counterName: 'invoice', nextNumber: next + 1 });
});

test.each([
  ['an unknown job', 'mutation { completeJob(id: "none") { job { id } } }', 404, {}],
  [
    'a customer without a usable email address',
    'mutation { createCustomer(input: { fullName: "Ada", emailAddress: "ada@" }) { id } }',
    400,
    { emailAddress: expect.any(String) },
  ],
  [
    'a job with a phone number that is too short',
    `mutation {
      setJobDetails(data: { fullName: "Ada", mobileNumber: "07400 123456", landlineNumber: "12" }) {
        job { id }
      }
    }`,
    400,
    {
      phoneNumbers: [
        { label: 'mobile' },
        { label: 'landline', errors: { phoneNumber: [expect.any(String)] } },
      ],
    },
  ],
  [
    'a copy to nobody',
    'mutation { emailInvoices(ids: [], subject: "Invoices", ccEmailAddresses: ["ada"]) { ids } }',
    400,
    { ccEmailAddresses: expect.any(String) },
  ],
])('%s is refused', async (_, mutation, status, body) => {
  const { error } = await open().ask(mutation);
  expect(error.response).toEqual({ status, body });
});
