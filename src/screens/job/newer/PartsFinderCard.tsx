import { useEffect, useState } from 'react';
import { env } from '@/core/env';
import { useFlag } from '@/core/flags/flags';
import { trackEvent } from '@/core/services/analytics';
import { inAppBrowser } from '@/device/inAppBrowser';
import { ActionCard } from '@/ui/kit/ActionCard';
import type { JobDetails } from '../useJobInfoScreenData';

/** The site opens over the app, which not every phone can do. */
export function useHasPartsFinder() {
  const isOffered = useFlag('showPartsFinder');
  const [canOpen, setCanOpen] = useState(false);
  useEffect(() => {
    inAppBrowser.isAvailable().then(setCanOpen, () => {});
  }, []);
  return isOffered && canOpen;
}

export function PartsFinderCard({ data: { job } }: { data: JobDetails }) {
  const open = () => {
    void inAppBrowser.open(env.PARTS_FINDER_URL);
    trackEvent('Parts Finder Opened', { jobId: job.id });
  };
  return (
    <ActionCard
      title="parts finder"
      testID="parts-finder-card"
      leftIcon="cardboardBox"
      icon="arrowRight"
      placeholder="Tap to search for parts"
      onPress={open}
    />
  );
}
