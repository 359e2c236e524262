import type { ApolloClient } from '@apollo/client';
import { useMemo, type ReactNode } from 'react';
import { CompletedTrainTracksDocument } from '@/api/generated/CompletedTrainTracks';
import { PartnerSettingsDocument } from '@/api/generated/PartnerSettings';
import {
  TradespersonDetailsDocument,
  useTradespersonDetails,
} from '@/api/generated/TradespersonDetails';
import { useDataClient } from '@/core/data/client';
import { getPermissions, toPartners } from '@/core/partners/partnerRules';
import { usePartners } from '@/core/partners/partners';
import { useAuth } from '@/core/session/AuthProvider';
import { useTimeout } from '@/core/time/useTimers';
import { nextTrack } from '@/core/tracks/nextTrack';
import { passedSteps } from '@/core/tracks/passedSteps';
import { getKeys, TrainTracksFlow } from '@/core/tracks/TrainTracksFlow';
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

/** The day's work comes first. */
const AFTER_MS = 3000;

/** Finds out for the next start whether this engineer has first steps left. */
export function useKeepPassedSteps() {
  const client = useDataClient();
  const { user } = useAuth();

  async function check() {
    if (user && (await hasPassedFirstSteps(client))) await passedSteps.keep(user.userId);
  }
  // Without a connection it stays open: the next start asks.
  useTimeout(() => void check().catch(() => {}), AFTER_MS);
}

async function hasPassedFirstSteps(client: ApolloClient) {
  const [settings, profile, recorded] = await Promise.all([
    client.query({ query: PartnerSettingsDocument }),
    client.query({ query: TradespersonDetailsDocument }),
    client.query({ query: CompletedTrainTracksDocument, fetchPolicy: 'network-only' }),
  ]);
  const { canDoBWCJobs } = getPermissions(toPartners(settings.data?.tradesperson?.partners ?? []));
  const createdAt = profile.data?.tradesperson?.createdAt;
  const steps = chooseFirstSteps({ canDoBWCJobs, createdAt });
  return !nextTrack(steps, getKeys(recorded.data?.tradesperson?.trainTracks));
}
