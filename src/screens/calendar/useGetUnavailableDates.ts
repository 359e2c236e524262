import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useUnavailableDates } from '@/api/generated/UnavailableDates';
import type { UnavailableDateRange } from '@/api/types';
import { usePartners } from '@/core/partners/partners';
import { formatISODay } from '@/core/time/dates';
import { now } from '@/device/clock';

const never: UnavailableDateRange[] = [];

/** When the engineer doesn't work, as far as the app knows; only the partner's engineers tell it. */
export function useGetUnavailableDates(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { partners } = usePartners();
  const settingsId = partners?.bwc?.id;
  const { data } = useUnavailableDates({
    variables: { tpPartnerId: String(settingsId), after: formatISODay(now()) },
    skip: !settingsId,
    fetchPolicy,
  });
  return data?.tradesperson?.partner?.unavailableDates ?? never;
}
