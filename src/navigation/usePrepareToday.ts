import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { startOfDay } from '@/core/dates';
import { useFlagsLoaded } from '@/core/flags';
import { useAuth } from '@/core/session';
import { now } from '@/device/clock';

/** Whatever the app opens with, today's jobs come next: they load while the first steps are checked. */
export function usePrepareToday() {
  const client = useApolloClient();
  const { isAuthenticated } = useAuth();
  const isKnown = useFlagsLoaded() && isAuthenticated;

  useEffect(() => {
    if (!isKnown) return;
    import('@/screens/calendar/CalendarScreen')
      .then(({ prepareDay }) => prepareDay(client, startOfDay(now())))
      .catch(() => {});
  }, [client, isKnown]);
}
