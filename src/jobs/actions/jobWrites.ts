import type { ApolloClient } from '@apollo/client';
import { JobCardDetailsDocument } from '@/api/generated/JobCardDetails';
import type { QueryName } from '@/api/generated/operationNames';
import { fetchNow } from '@/core/data/refetch';

const lists: QueryName[] = ['Appointments', 'PaginatedJobs'];
const counts: QueryName[] = ['GetJobStats', 'GetJobTypeStats'];
const everywhere: QueryName[] = [
  ...lists,
  ...counts,
  'Calendar',
  'CalendarWithJob',
  'CalendarJobs',
  'BookingDay',
  'NearbyUnbookedAppointments',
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
  completed: ['PaginatedJobs', 'CompletedJobs', ...counts],
} satisfies Record<string, QueryName[]>;

/** What the gateway now says of a job, for a write whose answer got lost. Cards hear it, too. */
export const refreshJob = (id: string, client: ApolloClient) =>
  fetchNow(client, JobCardDetailsDocument, { id });
