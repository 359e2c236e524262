import type { ErrorLike } from '@apollo/client';
import { useAppointments } from '@/api/generated/Appointments';
import { useParseQuery, type Query } from '@/api/queryResults';
import { usePartners } from '@/core/partners/partners';
import { toServices, type Service } from './services';

export type Services = Query<Service[]> & {
  /** The list could not be fetched again: what is shown may be old. */
  refreshError?: ErrorLike;
};

const none: Service[] = [];

/** The partner's boiler services that can still be sent to Autobook, or declined. */
export function useServices(): Services {
  const { bwcPartnerId, partners, loading, error, refetch } = usePartners();
  // Without the partner's id the gateway would list the engineer's own jobs, too.
  const query = useAppointments({
    variables: { booked: false, partnerId: bwcPartnerId },
    fetchPolicy: 'cache-and-network',
    skip: !bwcPartnerId,
  });
  const services = useParseQuery(query, toServices);
  if (!bwcPartnerId) return { data: partners && none, loading, error, refetch };
  return services.data ? { ...services, error: undefined, refreshError: services.error } : services;
}
