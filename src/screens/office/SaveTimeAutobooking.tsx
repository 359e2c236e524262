import { StyleSheet } from 'react-native';
import { useConfiguration } from '@/core/configuration';
import { useDataClient } from '@/core/data/client';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { trackEvent } from '@/core/services/analytics';
import { add, formatISO, startOfDay } from '@/core/time/dates';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { now } from '@/device/clock';
import { useInboxCounts } from '@/jobs/inbox/useInboxCounts';
import { countJobs, useJobCount } from '@/jobs/lists/useJobCount';
import { AlertWidget } from '@/ui/kit/AlertWidget';
import { theme } from '@/ui/theme';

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

/** As analytics names the screens that offer autobooking. */
type Origin = 'office screen' | 'BWC jobs screen';

/**
 * Leads who knows autobooking to the jobs that can be sent there, and everyone else to its set-up. A press
 * waits until it is known who does: an offer that came only then would move the page under a thumb.
 */
function useNavigateToAutobookingHelper(origin: Origin) {
  const client = useDataClient();
  const { navigate, rawNavigation } = useNavigation();
  const { bwcPartnerId } = usePartners('cache-and-network');
  const hasWizard = useFlag('autobookRecentlyUsed2');
  const createdAtAfter = formatISO(startOfDay(add(now(), { months: -3 })));
  const recent = { createdAtAfter, autobooked: true };
  useJobCount(recent, { skip: !hasWizard });

  return useAsyncAction(async () => {
    if (!hasWizard) {
      trackEvent(`Autobook traintrack started from ${origin}`);
      const flow = { screen: 'AutobookingWelcome' } as const;
      return navigate('EntryPoint', { screen: 'OnboardingFlow', params: flow });
    }
    const count = await countJobs(client, recent).catch(() => undefined);
    if (!rawNavigation.isFocused()) return;
    if (count) {
      trackEvent(`Autobook modal opened from ${origin}`);
      navigate('BulkSendToAutoBook', { partnerId: bwcPartnerId ?? '' });
    } else {
      trackEvent(`Autobook wizard started from ${origin}`);
      navigate('AutobookingWizardIntro');
    }
  });
}

const styles = StyleSheet.create({
  iconContainer: { width: 50, height: 50, backgroundColor: theme.tokens.colors.message.lightBlue },
});
