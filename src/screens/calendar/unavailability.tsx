import type { WatchQueryFetchPolicy } from '@apollo/client';
import { StyleSheet, View } from 'react-native';
import { useUnavailableDates } from '@/api';
import type { UnavailableDateRange } from '@/api/types';
import { format } from '@/core/dates';
import { usePartners } from '@/core/partners';
import { now } from '@/device/clock';
import { P } from '@/ui/kit';
import { theme } from '@/ui/theme';
import { isUnavailable } from './weeks';

const never: UnavailableDateRange[] = [];

/** When the engineer doesn't work, as far as the app knows; only the partner's engineers tell it. */
export function useGetUnavailableDates(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { partners } = usePartners();
  const settingsId = partners?.bwc?.id;
  const { data } = useUnavailableDates({
    variables: { tpPartnerId: String(settingsId), after: format(now(), 'yyyy-MM-dd') },
    skip: !settingsId,
    fetchPolicy,
  });
  return data?.tradesperson?.partner?.unavailableDates ?? never;
}

export function UnavailableBanner({ selectedDate }: { selectedDate?: Date }) {
  const periods = useGetUnavailableDates();
  if (!selectedDate || !isUnavailable(selectedDate, periods)) return null;
  return (
    <View style={styles.banner}>
      <P align="center">You've set yourself as unavailable</P>
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  banner: { paddingVertical: space[1], backgroundColor: colors.tag.red.background },
});
