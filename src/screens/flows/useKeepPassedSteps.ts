/*
 * Some seconds into a start, works out whether the signed-in engineer has any first step left and,
 * if none is, keeps that under the user's id. The partner settings and the joining date choose the
 * steps, which are then held against the tracks recorded so far.
 */
import type { ApolloClient } from '@apollo/client';
import { CompletedTrainTracksDocument } from '@/api/generated/CompletedTrainTracks';
import { PartnerSettingsDocument } from '@/api/generated/PartnerSettings';
import { TradespersonDetailsDocument } from '@/api/generated/TradespersonDetails';
import { useDataClient } from '@/core/data/useDataClient';
import { getPermissions, toPartners } from '@/core/partners/partnerRules';
import { useAuth } from '@/core/session/AuthProvider';
import { useTimeout } from '@/core/time/useTimers';
import { nextTrack } from '@/core/tracks/nextTrack';
import { passedSteps } from '@/core/tracks/passedSteps';
import { getKeys } from '@/core/tracks/TrainTracksFlow';
import { chooseFirstSteps } from './chooseFirstSteps';

/** The day's work comes first. */
const AFTER_MS = 3000;

/** Finds out for the next start whether this engineer has first steps left. */
export function useKeepPassedSteps() {
  const client = useDataClient();
  const { user } = useAuth();

  // Without a user nothing is queried. A rejected query or a step still open ends the check before
  // anything is kept.
  async function check() {
    if (user && (await hasPassedFirstSteps(client))) await passedSteps.keep(user.userId);
  }
  // Off the line it stays open: the next start asks.
  useTimeout(() => void check().catch(() => {}), AFTER_MS);
}

async function hasPassedFirstSteps(client: ApolloClient) {
  // The three run at once, and one rejection rejects them all. Only the recorded tracks insist on
  // the network, so an old cache can't decide what is completed.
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
