import { useMemo, type ReactNode } from 'react';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { usePartners } from '@/core/partners/partners';
import { TrainTracksFlow } from '@/core/tracks/TrainTracksFlow';
import { chooseFirstSteps } from './chooseFirstSteps';

/** Around the entry screens: what this engineer goes through once, before the app opens. */
export function FirstSteps({ children }: { children: ReactNode }) {
  return <TrainTracksFlow trainTracks={useTrainTrackConfiguration()}>{children}</TrainTracksFlow>;
}

function useTrainTrackConfiguration() {
  const { partners, canDoBWCJobs, error } = usePartners();
  const profile = useTradespersonDetails();
  const isKnown = partners && profile.data;
  const hasFailed = Boolean(error ?? profile.error);
  const createdAt = profile.data?.tradesperson?.createdAt;

  return useMemo(() => {
    if (isKnown) return chooseFirstSteps({ canDoBWCJobs, createdAt });
    // The next start asks again.
    return hasFailed ? [] : undefined;
  }, [isKnown, canDoBWCJobs, createdAt, hasFailed]);
}
