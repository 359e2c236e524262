/*
 * Answers the calendar and appointment queries and rates how well a slot suits a job. The
 * appointment queries return jobs, from which the `Appointment` resolvers then read their fields.
 * Lists pass through the shared job filter, then sorting, then paging. The mutations come from the
 * booking module, which also supplies the lookups by appointment id.
 */
import { differenceInHours } from 'date-fns';
import type {
  QueryAppointmentSlotRatingArgs,
  SlotRating,
  TradespersonAppointmentsArgs,
  TradespersonCalendarArgs,
  TradespersonNearbyUnbookedAppointmentsArgs,
} from '@/api/types';
import type { Job } from '../store';
import { toCalendarDay } from './availabilitySlots';
import booking, {
  canBeAutobooked,
  findByAppointment,
  requireByAppointment,
} from './calendarBooking';
import type { Subject } from './context';
import { filterJobs, isBooked } from './jobsFilter';
import { isBetween, sortBy, toConnection } from './lists';

/** A four-hour window with so many jobs is full. */
const JOBS_PER_WINDOW = 2;

/** How much the rating of a slot speaks for it. The app recommends from 0.7. */
const SCORES: Record<SlotRating, number> = { eco: 0.9, ok: 0.5, quiet: 0.4, busy: 0.1 };

/** The part of a postcode that stands for the neighbourhood. */
const getDistrict = ({ address }: Job) => address?.postcode?.split(' ')[0];

/** Rates a slot for a job: best is one in which the engineer is nearby anyway. */
function rateSlot(
  job: Job,
  { startDateTime, endDateTime }: { startDateTime: string; endDateTime: string },
  jobs: Job[],
) {
  // Both ends of another job's window are tested against the slot. The job itself is left out, so
  // that its present booking does not count against it.
  const others = jobs.filter(
    (other) =>
      other !== job &&
      isBetween(other.appointment.windowStart, startDateTime, endDateTime) &&
      isBetween(other.appointment.windowEnd, startDateTime, endDateTime),
  );
  // Hours are cut to whole ones, then rounded up to four-hour windows, three at most. A slot from
  // 8:00 to 18:00 has 10 hours, so 2.5 becomes 3 windows and room for 6 jobs.
  const windows = Math.min(3, Math.ceil(differenceInHours(endDateTime, startDateTime) / 4));
  const rating = rate(others, windows * JOBS_PER_WINDOW, getDistrict(job));
  return { score: SCORES[rating], rating };
}

/**
 * The order matters: a full slot is `busy` even with a neighbour in it, and so scores 0.1 instead
 * of 0.9. With 2 places, one job in another district gives `ok`, and an empty slot gives `quiet`.
 */
function rate(others: Job[], places: number, district: string | undefined): SlotRating {
  if (others.length >= places) return 'busy';
  if (others.some((other) => getDistrict(other) === district)) return 'eco';
  return others.length ? 'ok' : 'quiet';
}

export default {
  Query: {
    appointment: (_, { id }: { id: string }, { store }) => findByAppointment(id, store),
    latestAppointment: (_, { jobId }: { jobId: string }, { store }) =>
      store.jobs.find(({ id }) => id === jobId),
    unbookedAppointment: (_, { jobId }: { jobId: string }, { store }) =>
      store.jobs.find((job) => job.id === jobId && !isBooked(job)),
    // Throws for an unknown appointment, where the `appointment` query just finds nothing, because
    // a rating needs a job.
    appointmentSlotRating(_, args: QueryAppointmentSlotRatingArgs, context) {
      const job = requireByAppointment(args.appointmentId, context);
      return rateSlot(job, args.slot, context.store.jobs);
    },
  },
  Tradesperson: {
    calendar: (_, { days }: TradespersonCalendarArgs, { store }) =>
      days.map((day) => toCalendarDay(day, store)),
    appointments(_, { filter, paging, orderBy }: TradespersonAppointmentsArgs, { store, now }) {
      // The job filter has other names for the same conditions, so each is carried over by hand. A
      // new appointment filter has no effect until it is added here.
      const jobs = filterJobs(
        store.jobs,
        filter && {
          booked: filter.booked,
          completed: filter.complete,
          jobType: filter.jobType,
          partnerId: filter.partnerId,
          fulfillmentWindowStartAfter: filter.windowStartAfter,
          fulfillmentWindowStartBefore: filter.windowStartBefore,
          fulfillmentWindowEndAfter: filter.windowEndAfter,
          fulfillmentWindowEndBefore: filter.windowEndBefore,
        },
        now(),
      );
      // Maps the names that `orderBy` may use to the values they sort by.
      const sorted = sortBy(jobs, orderBy, {
        postcode: ({ address }) => address?.postcode,
        fulfillment_window_start: ({ appointment }) => appointment.windowStart,
      });
      return toConnection(sorted, paging);
    },
    nearbyUnbookedAppointments(
      _,
      { input }: TradespersonNearbyUnbookedAppointmentsArgs,
      { store },
    ) {
      // An unknown appointment, or a job without a postcode, adds no district instead of failing
      // the query.
      const districts = input.appointmentIds.flatMap((id) => {
        const job = findByAppointment(id, store);
        return (job && getDistrict(job)) ?? [];
      });
      // The jobs asked about are not left out: one that is still unbooked and incomplete comes
      // back along with its neighbours.
      return store.jobs.filter(
        (job) => !isBooked(job) && !job.completedAt && districts.includes(getDistrict(job) ?? ''),
      );
    },
  },
  // A job has one appointment, so the job itself is the record behind it.
  Appointment: {
    id: ({ appointment }: Job) => appointment.id,
    job: (job: Job) => job,
    jobId: ({ id }: Job) => id,
    jobType: ({ type }: Job) => type.name,
    jobTypeGroup: ({ type }: Job) => type.group,
    partner: ({ partner }: Job) => ({ id: partner.partnerId }),
    windowStart: ({ appointment }: Job) => appointment.windowStart,
    windowEnd: ({ appointment }: Job) => appointment.windowEnd,
    canBeAutobooked,
    // Derived from the time stamp, so the flag and the time cannot disagree.
    setForAutobooking: ({ appointment }: Job) => !!appointment.setForAutobookingAt,
    setForAutobookingAt: ({ appointment }: Job) => appointment.setForAutobookingAt,
    showNotifyCustomerPromptOnManualBooking: ({ partner }: Job) => partner.slug !== 'private',
  },
  Mutation: booking,
} satisfies Subject;
