import { useAppointments } from '@/api/generated/Appointments';
import { useParseQuery, type Query } from '@/api/queryResults';
import { usePartners } from '@/core/partners/partners';
import { toServices, type Service } from './services';

const none: Service[] = [];

/** The partner's boiler services that can still be sent to Autobook, or declined. */
export function useServices(): Query<Service[]> {
  const { bwcPartnerId, partners, loading, error, refetch } = usePartners();
  // Without the partner's id the gateway would list the engineer's own jobs, too.
  const query = useAppointments({
    variables: { booked: false, partnerId: bwcPartnerId },
    fetchPolicy: 'cache-and-network',
    skip: !bwcPartnerId,
  });
  const services = useParseQuery(query, toServices);
  return bwcPartnerId ? services : { data: partners && none, loading, error, refetch };
}
