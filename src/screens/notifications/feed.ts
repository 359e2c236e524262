import type { GetNotifications } from '@/api/types';

/** What the app can tell of. A kind that is only known to a newer one takes no room and lights no dot. */
const notificationKinds = [
  'comm_ig11',
  'comm_ac42',
  'comm_dg92',
  'comm_dg93',
  'comm_dg94',
  'comm_sc95',
  'generic',
] as const;

export type NotificationKind = (typeof notificationKinds)[number];

type Maybe<Value> = Value | null | undefined;

/** What the gateway says of a notification; which of it there is depends on the kind. */
export type NotificationContext = { type: NotificationKind } & Partial<
  Record<
    | 'jobId'
    | 'jobReferenceId'
    | 'jobType'
    | 'contactFullName'
    | 'addressPostcode'
    | 'appointmentFulfillmentWindowStart'
    | 'appointmentFulfillmentWindowEnd'
    | 'messageText',
    Maybe<string>
  >
> & { rescheduledTo?: Maybe<{ startDatetime?: Maybe<string> }> };

export type FeedItem = { id: string; createdAt: string; context: NotificationContext };

export const isKnown = ({ context }: { context: { type?: unknown } | null }) =>
  notificationKinds.some((kind) => kind === context?.type);

export const findFeed = ({ tradesperson }: GetNotifications) => tradesperson?.notifications;
