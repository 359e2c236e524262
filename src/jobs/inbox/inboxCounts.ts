import type { Appointments } from '@/api/types';

type Connection = NonNullable<NonNullable<Appointments['tradesperson']>['appointments']>;
type Edge = NonNullable<NonNullable<Connection['edges']>[number]>;
export type InboxAppointment = Pick<
  NonNullable<Edge['node']>,
  'windowStart' | 'windowEnd' | 'jobTypeGroup' | 'setForAutobooking' | 'canBeAutobooked' | 'partner'
>;

export type InboxPartners = { privatePartnerId?: string | null; bwcPartnerId?: string | null };

/** How many appointments still have to be booked, or done. */
export function toInboxCounts(
  appointments: InboxAppointment[],
  { privatePartnerId, bwcPartnerId }: InboxPartners,
) {
  const unbooked = appointments.filter(({ windowStart, windowEnd }) => !windowStart && !windowEnd);
  const booked = appointments.filter(({ windowStart, windowEnd }) => windowStart && windowEnd);
  const of = (partnerId: string | null | undefined, ones: InboxAppointment[]) =>
    ones.filter(({ partner }) => partnerId && partner?.id === partnerId);
  const inGroup = (group: string, ones: InboxAppointment[]) =>
    of(bwcPartnerId, ones).filter(({ jobTypeGroup }) => jobTypeGroup === group);

  const unbookedServices = inGroup('service', unbooked);
  const byHand = unbookedServices.filter(({ setForAutobooking }) => !setForAutobooking);
  return {
    private: {
      booked: of(privatePartnerId, booked).length,
      unbooked: of(privatePartnerId, unbooked).length,
    },
    // What follows is the partner firm's.
    unbooked: { repairs: inGroup('repair', unbooked).length, services: byHand.length },
    booked: {
      repairs: inGroup('repair', booked).length,
      services: inGroup('service', booked).length,
    },
    autobooking: unbookedServices.length - byHand.length,
    autobookableServices: byHand.filter(({ canBeAutobooked }) => canBeAutobooked).length,
  };
}
