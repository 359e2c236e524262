import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { counted } from '@/ui/counted';
import { AlertWidget } from '@/ui/kit/AlertWidget';
import { theme } from '@/ui/theme';
import { useJobCount } from '../lists/useJobCount';

/** Leads to the jobs whose customers let autobook wait in vain. */
export function AutobookNoResponseBanner() {
  const { autobookedStaleCount, partnerId } = useGetAutobookedNoResponseCount();
  const { push } = useNavigation();
  if (autobookedStaleCount === 0) return null;
  return (
    <AlertWidget
      text={`${counted(autobookedStaleCount, 'job')} with no Autobook response`}
      subText="Inform customer or call to book manually"
      iconName="robot"
      style={styles}
      onPress={() => push('AutobookNoResponse', { partnerId })}
    />
  );
}

function useGetAutobookedNoResponseCount() {
  const partnerId = usePartners('cache-and-network').bwcPartnerId ?? '';
  const { data: autobookedStaleCount = 0 } = useJobCount(
    { autobooked: true, autobookStale: true, booked: false, completed: false, partnerId },
    { skip: !partnerId },
  );
  return { autobookedStaleCount, partnerId };
}

const styles = StyleSheet.create({
  iconContainer: { width: 50, height: 50, backgroundColor: theme.tokens.colors.tagMessage.red },
});
