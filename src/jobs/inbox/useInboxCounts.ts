import { useCallback } from 'react';
import { useParseQuery } from '@/api/queryResults';
import { usePartners } from '@/core/partners/partners';
import { useInboxAppointments } from '../statistics';
import { toInboxCounts, type InboxAppointment, type InboxPartners } from './inboxCounts';

/** The open appointments, and how many of them are in which state. */
export function useInboxCounts({ privatePartnerId, bwcPartnerId }: InboxPartners) {
  const inboxQuery = useInboxAppointments();
  const parse = useCallback(
    (appointments: InboxAppointment[]) =>
      toInboxCounts(appointments, { privatePartnerId, bwcPartnerId }),
    [privatePartnerId, bwcPartnerId],
  );
  return { inboxQuery, inboxCounts: useParseQuery(inboxQuery, parse) };
}

/** The partner firm's repairs that nobody has booked yet. */
export function useGetUnbookedCallouts() {
  const partners = usePartners('cache-and-network');
  const { inboxCounts } = useInboxCounts(partners);
  return {
    unbookedCallouts: inboxCounts.data?.unbooked.repairs ?? 0,
    partnerId: partners.bwcPartnerId,
    loading: inboxCounts.loading,
  };
}
