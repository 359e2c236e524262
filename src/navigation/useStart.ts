import { useEffect, useState } from 'react';
import { PartnerSettingsDocument } from '@/api/generated/PartnerSettings';
import { useDataClient } from '@/core/data/client';
import { useFlagsLoaded } from '@/core/flags/flags';
import { useAuth } from '@/core/session/AuthProvider';
import { startOfDay, waitMs } from '@/core/time/dates';
import { passedSteps } from '@/core/tracks/passedSteps';
import { now } from '@/device/clock';
import { FIRST_ROWS, prepareDay } from '@/screens/calendar/day/prepareDay';

/** On a good connection the day is drawn once, with its jobs; on a bad one its frame comes first. */
const HEAD_START_MS = 400;

export type Start = 'EntryPoint' | 'Authenticated';

/**
 * Where the app opens, once it is known who is there: on the entry screen, which looks for first steps,
 * or in the app itself for whoever has none left. Today's jobs are on their way by then.
 */
export function useStart(): Start | undefined {
  const client = useDataClient();
  const { user, isAuthReady, isAuthenticated } = useAuth();
  const isKnown = useFlagsLoaded() && isAuthReady;
  const userId = isAuthenticated ? user?.userId : undefined;
  const [start, setStart] = useState<Start>();

  useEffect(() => {
    if (!isKnown) return;
    const today = userId && prepareDay(client, startOfDay(now()), FIRST_ROWS).catch(() => {});
    // The home screen counts by partner.
    if (userId) client.query({ query: PartnerSettingsDocument }).catch(() => {});
    void Promise.all([
      passedSteps.spend().catch(() => null),
      Promise.race([today, waitMs(HEAD_START_MS)]),
    ]).then(([passedBy]) => {
      const place = userId && passedBy === userId ? 'Authenticated' : 'EntryPoint';
      setStart((before) => before ?? place);
    });
  }, [client, isKnown, userId]);

  return start;
}
