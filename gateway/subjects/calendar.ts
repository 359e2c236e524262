import type {
  QueryAppointmentSlotRatingArgs,
  TradespersonAppointmentsArgs,
  TradespersonCalendarArgs,
  TradespersonNearbyUnbookedAppointmentsArgs,
} from '@/api/generated/types';
import type { Job } from '../store';
import booking, {
  canBeAutobooked,
  findByAppointment,
  requireByAppointment,
} from './calendarBooking';
import { toCalendarDay } from './calendarDay';
import { getDistrict, rateSlot } from './calendarRating';
import type { Subject } from './context';
import { filterJobs, isBooked } from './jobsFilter';
import { sortBy, toConnection } from './lists';

export default {
  Query: {
    appointment: (_, { id }: { id: string }, { store }) => findByAppointment(id, store),
    latestAppointment: (_, { jobId }: { jobId: string }, { store }) =>
      store.jobs.find(({ id }) => id === jobId),
    unbookedAppointment: (_, { jobId }: { jobId: string }, { store }) =>
      store.jobs.find((job) => job.id === jobId && !isBooked(job)),
    appointmentSlotRating(_, args: QueryAppointmentSlotRatingArgs, context) {
      const job = requireByAppointment(args.appointmentId, context);
      return rateSlot(job, args.slot, context.store.jobs);
    },
  },
  Tradesperson: {
    calendar: (_, { days }: TradespersonCalendarArgs, { store }) =>
      days.map((day) => toCalendarDay(day, store)),
    appointments(_, { filter, paging, orderBy }: TradespersonAppointmentsArgs, { store, now }) {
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
      const districts = input.appointmentIds.flatMap((id) => {
        const job = findByAppointment(id, store);
        return (job && getDistrict(job)) ?? [];
      });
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
    setForAutobooking: ({ appointment }: Job) => !!appointment.setForAutobookingAt,
    setForAutobookingAt: ({ appointment }: Job) => appointment.setForAutobookingAt,
    showNotifyCustomerPromptOnManualBooking: ({ partner }: Job) => partner.slug !== 'private',
  },
  Mutation: booking,
} satisfies Subject;
