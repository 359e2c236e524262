import type { Appointments } from '@/api/types';

type Listed = NonNullable<
  NonNullable<
    NonNullable<NonNullable<Appointments['tradesperson']>['appointments']>['edges']
  >[number]
>;
/** An unbooked boiler service that Autobook hasn't got yet. */
export type Service = NonNullable<Listed['node']>;

/** In the gateway's order. */
export const toServices = ({ tradesperson }: Appointments): Service[] =>
  (tradesperson?.appointments?.edges ?? [])
    .flatMap((edge) => edge?.node ?? [])
    .filter(
      ({ windowStart, windowEnd, jobTypeGroup, setForAutobooking }) =>
        !windowStart && !windowEnd && jobTypeGroup === 'service' && !setForAutobooking,
    );
