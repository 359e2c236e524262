import { AppointmentsDocument } from '@/api/generated/Appointments';
import { BookingDayDocument } from '@/api/generated/BookingDay';
import { CalendarDocument } from '@/api/generated/Calendar';
import { CalendarJobsDocument } from '@/api/generated/CalendarJobs';
import { CalendarWithJobDocument } from '@/api/generated/CalendarWithJob';
import { CompletedJobsDocument } from '@/api/generated/CompletedJobs';
import { GetJobStatsDocument } from '@/api/generated/GetJobStats';
import { GetJobTypeStatsDocument } from '@/api/generated/GetJobTypeStats';
import { NearbyUnbookedAppointmentsDocument } from '@/api/generated/NearbyUnbookedAppointments';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';

const lists = [AppointmentsDocument, PaginatedJobsDocument];
const counts = [GetJobStatsDocument, GetJobTypeStatsDocument];
const everywhere = [
  ...lists,
  ...counts,
  CalendarDocument,
  CalendarWithJobDocument,
  CalendarJobsDocument,
  BookingDayDocument,
  NearbyUnbookedAppointmentsDocument,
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
  completed: [PaginatedJobsDocument, CompletedJobsDocument, ...counts],
};
