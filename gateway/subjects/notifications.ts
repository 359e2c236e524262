import type { TradespersonNotificationsArgs } from '@/api/generated/types';
import type { Job, Store } from '../store';
import type { Notification } from './accountStore';
import { findById, type Subject } from './context';
import { isBetween, toConnection } from './lists';
import { signedIn } from './profile';

const HOUR = 60 * 60 * 1000;

/** The kinds of notification, in the order in which the samples take turns. */
const kinds = [
  'comm_ig11', // new callout
  'comm_ac42', // booked by autobook
  'comm_sc95', // rescheduled
  'comm_dg94', // cancelled before it was booked
  'comm_dg92', // cancelled late
  'comm_dg93', // cancelled
];

/** Some news about every partner job that has a window, latest first. */
export function createNotifications({ jobs }: Pick<Store, 'jobs'>, now: Date): Notification[] {
  return jobs
    .filter(({ partner, appointment }) => partner.slug !== 'private' && appointment.windowStart)
    .slice(0, 24)
    .map((job, index) => ({
      id: `notification-${index + 1}`,
      createdAt: new Date(now.getTime() - (0.5 + index * 7) * HOUR).toISOString(),
      context: describe(job, kinds[index % kinds.length]),
    }));
}

function describe({ id, referenceId, type, contactList, address, appointment }: Job, kind: string) {
  const { windowStart, windowEnd } = appointment;
  return {
    type: kind,
    jobId: id,
    jobReferenceId: referenceId,
    jobType: kind === 'comm_ig11' ? type.name.replaceAll('_', ' ') : type.name,
    contactFullName: contactList[0]?.fullName,
    addressPostcode: address?.postcode,
    appointmentFulfillmentWindowStart: windowStart,
    appointmentFulfillmentWindowEnd: windowEnd,
    rescheduledTo: {
      startDatetime: new Date(new Date(windowStart!).getTime() + 48 * HOUR).toISOString(),
    },
  };
}

export default {
  Tradesperson: {
    notifications(_, { filter, paging }: TradespersonNotificationsArgs, { store }) {
      const matching = store.notifications.filter(({ createdAt }) =>
        isBetween(createdAt, filter?.createdAtAfter, filter?.createdAtBefore),
      );
      return toConnection(matching, paging);
    },
  },
  Mutation: {
    updateNotificationSettings(_, { input: { id, ...switches } }, context) {
      const topic = findById(signedIn(context).notificationsSettings, id, 'Topic');
      return Object.assign(topic, switches);
    },
  },
} satisfies Subject;
