/*
 * Derives the engineer's news from the cover firm's jobs, adds cancellations and one general
 * message, then drops what lies in the future and sorts the rest. The cancelled jobs are created
 * here just to word their notifications and are not handed back to the caller.
 */
import { addDays, setHours, startOfDay, subDays, subHours } from 'date-fns';
import type { Job, Notification } from '../store';
import { createJob, type JobSources } from './jobs';
import texts from './texts.json';

/** What the cover firm and autobook have done with the engineer's jobs, latest first. */
export function createNotifications(jobs: Job[], sources: JobSources): Notification[] {
  // Times are compared as ISO text, whose order is the order of time.
  const now = sources.now.toISOString();
  return [
    ...jobs.filter(({ partner }) => partner.slug === 'brightwell').flatMap(toNews),
    ...createCancellations(sources),
    {
      id: 'notification-generic',
      createdAt: subHours(sources.now, 30).toISOString(),
      context: { type: 'generic', messageText: texts.message },
    },
  ]
    .filter(({ createdAt }) => createdAt <= now)
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt));
}

/**
 * A repair gives one notification, booked or not. A service gives one if the customer or the
 * partner booked it, and none otherwise.
 */
function toNews(job: Job): Notification[] {
  const { type, bookedBy, bookedAt, createdAt, appointment } = job;
  if (type.group === 'repair') {
    return [
      notify('comm_ig11', job, bookedAt ?? createdAt, {
        jobType: type.name.replaceAll('_', ' '),
        appointmentFulfillmentWindowEnd: appointment.windowEnd,
      }),
    ];
  }
  if (bookedBy === 'contact') return [notify('comm_ac42', job, bookedAt!)];
  if (bookedBy !== 'partner') return [];

  // It was due the next day, and moved by a week.
  const firstStart = subDays(appointment.windowStart!, 7);
  // For a window that starts on the 20th, the first start was the 13th and the news dates from the
  // 12th. News that would still lie ahead is filtered out by the caller.
  return [
    notify('comm_sc95', job, subDays(firstStart, 1).toISOString(), {
      appointmentFulfillmentWindowStart: firstStart.toISOString(),
      rescheduledTo: { startDatetime: appointment.windowStart },
    }),
  ];
}

/** Of jobs that were called off, late, in time or before they were booked, only the news is left. */
const createCancellations = (sources: JobSources) =>
  ['comm_dg92', 'comm_dg93', 'comm_dg94'].map((kind, index) => {
    // The three windows start at noon in 1, 3 and 5 days; their news is 2, 22 and 42 hours old.
    const bookedFor = setHours(startOfDay(addDays(sources.now, 1 + index * 2)), 12);
    const job = createJob({ partner: 'brightwell', type: 'heating_repair', bookedFor }, sources);
    return notify(kind, job, subHours(sources.now, 2 + index * 20).toISOString());
  });

/**
 * `more` is spread last, so it can replace the job type or the window start. The id comes from the
 * job alone, which allows one notification per job.
 */
const notify = (
  type: string,
  { id, referenceId, type: { name }, contactList: [contact], address, appointment }: Job,
  createdAt: string,
  more: Record<string, unknown> = {},
): Notification => ({
  id: `notification-${id}`,
  createdAt,
  context: {
    type,
    jobId: id,
    jobReferenceId: referenceId,
    jobType: name,
    contactFullName: contact.fullName,
    addressPostcode: address?.postcode,
    appointmentFulfillmentWindowStart: appointment.windowStart,
    ...more,
  },
});
