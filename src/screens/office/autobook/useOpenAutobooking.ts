import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { trackEvent } from '@/core/services/analytics';
import { add, formatISO, startOfDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { useJobCount } from '@/jobs/lists/useJobCount';

/** As analytics names the screens that offer autobooking. */
export type Origin = 'office screen' | 'BWC jobs screen';

/**
 * Leads who knows autobooking to the jobs that can be sent there, and everyone else to its set-up.
 * Nothing until it is known who does.
 */
export function useOpenAutobooking(origin: Origin) {
  const { navigate } = useNavigation();
  const { bwcPartnerId } = usePartners('cache-and-network');
  const hasWizard = useFlag('autobookRecentlyUsed2');
  const createdAtAfter = formatISO(startOfDay(add(now(), { months: -3 })));
  const { data: recent, error } = useJobCount(
    { createdAtAfter, autobooked: true },
    { skip: !hasWizard },
  );

  if (hasWizard && recent === undefined && !error) return undefined;
  return () => {
    if (!hasWizard) {
      trackEvent(`Autobook traintrack started from ${origin}`);
      const flow = { screen: 'AutobookingWelcome' } as const;
      navigate('EntryPoint', { screen: 'OnboardingFlow', params: flow });
    } else if (recent) {
      trackEvent(`Autobook modal opened from ${origin}`);
      navigate('BulkSendToAutoBook', { partnerId: bwcPartnerId ?? '' });
    } else {
      trackEvent(`Autobook wizard started from ${origin}`);
      navigate('AutobookingWizardIntro');
    }
  };
}
