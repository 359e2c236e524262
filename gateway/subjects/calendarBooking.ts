/*
 * Changes the appointments of jobs: books them, cancels them or hands them to autobook. Each
 * mutation first finds its jobs through `requireByAppointment`, which throws for an unknown id.
 * Booking and cancelling both end in `setWindow`, which keeps the window, the booking details and
 * the autobook mark in step. Autobook takes only as many jobs as `countFreePlaces` allows.
 */
import { addDays } from 'date-fns';
import type {
  MutationScheduleAppointmentArgs,
  MutationSetAppointmentsForAutobookingArgs,
} from '@/api/types';
import type { Job, Store } from '../store';
import { slotsBetween, toCalendarDay, toDay } from './availabilitySlots';
import { refusal, type Context, type Subject } from './context';
import { isBooked } from './jobsFilter';
import { learn } from './skills';

export const findByAppointment = (appointmentId: string, { jobs }: Store) =>
  jobs.find(({ appointment }) => appointment.id === appointmentId);

export function requireByAppointment(appointmentId: string, { store }: Context): Job {
  const job = findByAppointment(appointmentId, store);
  if (!job) {
    throw refusal(`Appointment ${appointmentId} not found`, { code: 'NOT_FOUND', status: 404 });
  }
  return job;
}

/** Books the job into the window, or out of any. Autobook has nothing more to do for it. */
function setWindow(job: Job, window: [start: string, end: string] | null, now: Date) {
  const [windowStart, windowEnd] = window ?? [null, null];
  // Puts a new object in place of the old appointment, so read earlier values before calling this.
  // The id and other fields are carried over.
  job.appointment = { ...job.appointment, windowStart, windowEnd, setForAutobookingAt: null };
  job.updatedAt = now.toISOString();
  // Without a window this and `bookedBy` become null, so a cancelled job no longer counts as
  // booked by anyone.
  job.bookedAt = window && job.updatedAt;
  job.bookedBy = window && 'tradesperson';
}

/** Autobook needs a way to ask the customer. */
export const canBeAutobooked = ({ partner, type, contactList }: Job) =>
  partner.slug !== 'private' &&
  type.group === 'service' &&
  contactList.some(
    ({ emailAddress, phoneNumberList }) =>
      emailAddress || phoneNumberList.some(({ label }) => label === 'mobile'),
  );

/** For how many more jobs the engineer has room in the next four weeks. */
function countFreePlaces({ store, now }: Context) {
  // A slot that names no maximum counts as one place.
  const places = slotsBetween(store, now(), addDays(now(), 28))
    .filter(({ isAvailable }) => isAvailable)
    .reduce((sum, { maxJobsPerSlot }) => sum + (maxJobsPerSlot ?? 1), 0);
  // Jobs waiting for autobook take a place just as upcoming bookings do: with 10 places, 6 booked
  // and 3 waiting, 1 is left.
  const taken = store.jobs.filter(
    ({ appointment: { windowStart, setForAutobookingAt } }) =>
      (windowStart && new Date(windowStart) > now()) || (!windowStart && setForAutobookingAt),
  );
  // Never negative, because `slice(0, -1)` in the caller would still let through all jobs but the
  // last.
  return Math.max(0, places - taken.length);
}

function setAppointmentsForAutobooking(
  _: unknown,
  { appointmentIds }: MutationSetAppointmentsForAutobookingArgs,
  context: Context,
) {
  // Finds every job before marking one, so a single unknown id refuses the whole request with
  // nothing changed.
  const jobs = appointmentIds.map((id) => requireByAppointment(id, context));
  // A job that is sent again, because the answer got lost, has its place already.
  const known = jobs.filter((job) => !isBooked(job) && job.appointment.setForAutobookingAt);
  // Filtering comes before the cut, so jobs that do not qualify use up no place. If room runs
  // short, the order of the request decides, and the rest are reported as failed.
  const added = jobs
    .filter((job) => canBeAutobooked(job) && !isBooked(job) && !known.includes(job))
    .slice(0, countFreePlaces(context));
  for (const { appointment } of added) {
    appointment.setForAutobookingAt = context.now().toISOString();
  }
  const changedAppointments = [...known, ...added];
  if (added.length) learn('send_a_job_to_autobook', context);
  return {
    changedAppointments,
    failedAppointments: jobs.filter((job) => !changedAppointments.includes(job)),
  };
}

function scheduleAppointment(_: unknown, args: MutationScheduleAppointmentArgs, context: Context) {
  const { appointmentId, contactId, startDateTime, endDateTime, bookingCommsEnabled } = args;
  const job = requireByAppointment(appointmentId, context);
  if (job.completedAt) throw refusal('The job is complete');
  if (!job.contactList.some(({ id }) => id === contactId)) {
    throw refusal(`Contact ${contactId} does not belong to the job`);
  }
  // Negated on purpose: text that is no date parses to NaN, every comparison with NaN is false,
  // and so it is refused here too.
  if (!(Date.parse(startDateTime) < Date.parse(endDateTime))) {
    throw refusal('An appointment must end after its start');
  }

  const before = job.appointment.windowStart;
  // Stores both moments in UTC: 09:00+02:00 becomes 07:00Z.
  const [start, end] = [startDateTime, endDateTime].map((text) => new Date(text).toISOString());
  setWindow(job, [start, end], context.now());
  job.appointment.bookingCommsEnabled = !!bookingCommsEnabled;

  learn(job.partner.slug === 'private' ? 'create_and_book_a_job' : 'book_a_job', context);

  // Moving a job from Monday to Wednesday changes both days. A first booking has no earlier day,
  // and a move within one day yields it once.
  const days = [before, start].flatMap((moment) => (moment ? toDay(new Date(moment)) : []));
  return {
    appointment: job,
    changedDays: [...new Set(days)].map((day) => toCalendarDay(day, context.store)),
  };
}

export default {
  scheduleAppointment,
  cancelAppointment(_, { appointmentId }: { appointmentId: string }, context) {
    const job = requireByAppointment(appointmentId, context);
    if (job.completedAt) throw refusal('The job is complete');
    setWindow(job, null, context.now());
    return { appointment: job };
  },
  setAppointmentsForAutobooking,
} satisfies Subject['Mutation'];
