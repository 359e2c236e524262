import { useDataClient } from '@/core/data/useDataClient';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { trackEvent } from '@/core/services/analytics';
import { add, formatISO, startOfDay } from '@/core/time/dates';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { now } from '@/device/clock';
import { countJobs, useJobCount } from '@/jobs/lists/useJobCount';

/** As analytics names the screens that offer autobooking. */
export type Origin = 'office screen' | 'BWC jobs screen';

/**
 * Leads who knows autobooking to the jobs that can be sent there, and everyone else to its set-up. A press
 * waits until it is known who does: an offer that came only then would move the page under a thumb.
 */
export function useNavigateToAutobookingHelper(origin: Origin) {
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
