/*
 * Checks the sample work that createWork makes for a given moment: which states of jobs and
 * invoices turn up, where notifications point, that the same moment gives equal work, and that
 * requested volumes are met. Jobs and invoices are reduced to short state names first, so the
 * expected lists hold no ids or dates.
 */
import { expect, test } from 'vitest';
import type { Job } from '../store';
import { getInvoiceState } from '../subjects/invoices';
import { createWork } from './work';

const at = (day: string) => new Date(`${day}T09:00`);

/**
 * The first match decides: a completed job is done even if its window has passed, and autobook
 * matters only without a window. A left over job is named without its type group.
 */
function describeJob({ partner, type, appointment, completedAt }: Job, now: Date) {
  const source = partner.slug === 'private' ? 'private' : `${partner.slug} ${type.group}`;
  const { windowEnd, setForAutobookingAt } = appointment;
  if (completedAt) return `${source} done`;
  if (windowEnd)
    return new Date(windowEnd) < now ? `${partner.slug} left over` : `${source} booked`;
  return setForAutobookingAt ? `${source} in autobook` : `${source} unbooked`;
}

test.each([
  ['a Wednesday', '2026-03-11'],
  ['the Sunday on which the clocks change', '2026-03-29'],
  ['a Monday', '2026-06-01'],
  ['New Year', '2027-01-01'],
])('%s has work in every state', (_, day) => {
  const now = at(day);
  const { jobs, invoices } = createWork(now, {});

  // The set drops repeats and the sorting settles the order, so this fails on a missing state and
  // on an unexpected one alike.
  expect([...new Set(jobs.map((job) => describeJob(job, now)))].sort()).toEqual([
    'brightwell left over',
    'brightwell repair booked',
    'brightwell repair done',
    'brightwell repair unbooked',
    'brightwell service booked',
    'brightwell service done',
    'brightwell service in autobook',
    'brightwell service unbooked',
    'private booked',
    'private done',
    'private left over',
    'private unbooked',
    'zervio installation unbooked',
    'zervio left over',
    'zervio repair booked',
    'zervio repair done',
    'zervio repair unbooked',
    'zervio service booked',
    'zervio service done',
    'zervio service in autobook',
    'zervio service unbooked',
  ]);
  expect([...new Set(invoices.map((invoice) => getInvoiceState(invoice, now)))].sort()).toEqual([
    'disputed',
    'overdue',
    'paid',
    'pending',
    'unpaid',
    'unsent',
  ]);
});

test('the news of new and booked jobs lead to jobs that are there', () => {
  const { jobs, notifications } = createWork(at('2026-03-11'), {});
  const kinds = new Set<string>();
  for (const { context } of notifications) {
    kinds.add(context.type);
    if (context.type === 'generic') continue;
    // Kinds that start with comm_dg must name a job that is not in the list; the others, generic
    // aside, must name one that is.
    const isThere = jobs.some(({ id }) => id === context.jobId);
    expect(isThere).toBe(!context.type.startsWith('comm_dg'));
  }
  expect([...kinds].sort()).toEqual([
    'comm_ac42',
    'comm_dg92',
    'comm_dg93',
    'comm_dg94',
    'comm_ig11',
    'comm_sc95',
    'generic',
  ]);
});

test('the same day has the same work', () => {
  expect(createWork(at('2026-03-11'), {})).toEqual(createWork(at('2026-03-11'), {}));
});

test('a test can ask for more work', () => {
  // The loop looks up each name here as a list in the work, so jobsToday, which has no such list,
  // is passed separately.
  const volume = { jobs: 1000, invoices: 1000, customers: 3000, gesCustomers: 3000 };
  const work = createWork(at('2026-03-11'), { ...volume, jobsToday: 30 });
  for (const [name, count] of Object.entries(volume)) {
    const records: unknown[] = work[name as keyof typeof volume];
    expect([name, records.length]).toEqual([name, count]);
  }
  // Jobs without a window give undefined here and drop out.
  const today = work.jobs.filter(({ appointment }) =>
    appointment.windowStart?.startsWith('2026-03-11'),
  );
  expect(today).toHaveLength(30);
});
