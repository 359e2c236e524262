import { differenceInDays } from 'date-fns';
import type { JobFilter } from '@/api/types';
import type { Job } from '../store';
import { agrees, containsWords, isBetween } from './lists';

/** After so many days in autobook the customer will not answer any more. */
const STALE_AFTER = 28;

export const isBooked = ({ appointment }: Job) => !!appointment.windowStart;

export function filterJobs(jobs: Job[], filter: JobFilter | null | undefined, now: Date): Job[] {
  if (!filter) return jobs;

  return jobs.filter((job) => {
    const { appointment, type, address, contactList, partner } = job;
    const { windowStart, windowEnd, setForAutobookingAt } = appointment;
    return (
      agrees(filter.booked, isBooked(job)) &&
      agrees(filter.started, !!job.startedAt) &&
      agrees(filter.completed, !!job.completedAt) &&
      agrees(filter.autobooked, !!setForAutobookingAt) &&
      agrees(
        filter.autobookStale,
        !!setForAutobookingAt && differenceInDays(now, setForAutobookingAt) >= STALE_AFTER,
      ) &&
      agrees(filter.partnerId, partner.partnerId) &&
      agrees(filter.addressId, address?.id) &&
      agrees(filter.jobType, type.name) &&
      (!filter.jobTypeIn || filter.jobTypeIn.includes(type.name)) &&
      (!filter.contactId || contactList.some(({ id }) => id === filter.contactId)) &&
      isBetween(
        windowStart,
        filter.fulfillmentWindowStartAfter,
        filter.fulfillmentWindowStartBefore,
      ) &&
      isBetween(windowEnd, filter.fulfillmentWindowEndAfter, filter.fulfillmentWindowEndBefore) &&
      isBetween(job.startedAt, filter.startedAfter, filter.startedBefore) &&
      isBetween(job.completedAt, filter.completedAfter, filter.completedBefore) &&
      isBetween(job.createdAt, filter.createdAtAfter, null) &&
      containsWords(filter.q, [
        job.referenceId,
        type.name.replaceAll('_', ' '),
        address && [address.line1, address.line2, address.town, address.postcode],
        contactList.map(({ fullName }) => fullName),
      ])
    );
  });
}
