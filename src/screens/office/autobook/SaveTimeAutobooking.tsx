import { StyleSheet } from 'react-native';
import { useConfiguration } from '@/core/configuration';
import { usePartners } from '@/core/partners/partners';
import { useInboxCounts } from '@/jobs/inbox/useInboxCounts';
import { AlertWidget } from '@/ui/kit/AlertWidget';
import { theme } from '@/ui/theme';
import { useNavigateToAutobookingHelper, type Origin } from './useNavigateToAutobookingHelper';

/** Offers to have the customers book, once enough services wait for it. */
export function SaveTimeAutobooking({ origin }: { origin: Origin }) {
  const { saveTimeAutobookingJobThreshold: threshold } = useConfiguration();
  const partners = usePartners('cache-and-network');
  const { data: counts } = useInboxCounts(partners).inboxCounts;
  const isWorthIt =
    threshold && partners.canDoBWCJobs && counts && counts.autobookableServices >= threshold;
  return isWorthIt && <Offer origin={origin} count={counts.unbooked.services} />;
}

function Offer({ origin, count }: { origin: Origin; count: number }) {
  const [openAutobooking, isOpening] = useNavigateToAutobookingHelper(origin);
  return (
    <AlertWidget
      testID="save-time-touchable"
      testIDText="save-time-text"
      text="Save time with Autobook"
      subText={
        count > 1 ? `Let us book up to ${count} jobs for you` : `Let us book ${count} job for you`
      }
      iconName="robot"
      hasArrow
      isBusy={isOpening}
      style={styles}
      onPress={openAutobooking}
    />
  );
}

const styles = StyleSheet.create({
  iconContainer: { width: 50, height: 50, backgroundColor: theme.tokens.colors.message.lightBlue },
});
