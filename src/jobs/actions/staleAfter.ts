import * as api from '@/api';

const lists = [api.AppointmentsDocument, api.PaginatedJobsDocument];
const counts = [
  api.GetJobStatsDocument,
  api.GetJobStatsForDayDocument,
  api.GetJobTypeStatsDocument,
];
const everywhere = [
  ...lists,
  ...counts,
  api.CalendarDocument,
  api.CalendarWithJobDocument,
  api.CalendarJobsDocument,
  api.BookingDayDocument,
  api.NearbyUnbookedAppointmentsDocument,
];

/**
 * Which lists, days and counts show something old after which write. Cards are not named: what an
 * answer says of a job or its appointment reaches them through the cache.
 */
export const staleAfter = {
  /** Declined or deleted. */
  removed: everywhere,
  /** Booked, moved to another day, or the booking taken back. */
  booked: everywhere,
  autobooked: [...lists, ...counts],
  /** Marked as done, or not done after all. */
  completed: [api.PaginatedJobsDocument, api.CompletedJobsDocument, ...counts],
};
