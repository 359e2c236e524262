import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { useCallback, useEffect } from 'react';
import { useGetNotifications } from '@/api/generated/GetNotifications';
import { useUpdatingRef } from '@/core/react/hooks';
import { useAuth } from '@/core/session/AuthProvider';
import { parseISO } from '@/core/time/dates';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import { storage } from '@/device/storage';
import { findFeed, isKnown } from './feed';

const POLL_MS = 30_000;
/** Apart from the list that the engineer scrolls: a poll brings only the newest. */
const newest = { apolloQueryKey: 'poll', paging: { first: 10 } };

const toKey = (userId: string) => `notificationsLastSeen/${userId}`;
/** When each engineer last looked: null for never, nothing until the phone has answered. */
const lastSeen = makeVar<Record<string, string | null | undefined>>({});

/**
 * Whether something came since the engineer last looked at the notifications, and what notes a look.
 * Only who is polling asks the gateway.
 */
export function useUnreadNotifications({ isPolling = false } = {}) {
  const userId = useAuth().user?.userId ?? '';
  const seen = useReactiveVar(lastSeen)[userId];
  const { data } = useGetNotifications({
    variables: newest,
    fetchPolicy: isPolling ? 'cache-first' : 'cache-only',
    pollInterval: isPolling ? POLL_MS : 0,
    onError: errorReporter.captureException,
  });
  const times = (data && findFeed(data)?.edges)?.map((edge) =>
    edge?.node && isKnown(edge.node) ? parseISO(edge.node.createdAt).getTime() : 0,
  );
  const newestTime = Math.max(0, ...(times ?? []));

  useEffect(() => {
    if (userId in lastSeen()) return;
    const note = (time: string | null) => {
      if (!(userId in lastSeen())) lastSeen({ ...lastSeen(), [userId]: time });
    };
    storage.read(toKey(userId)).then(note, errorReporter.captureException);
  }, [userId]);

  const latestTime = useUpdatingRef(newestTime);
  const setLastSeenNotifications = useCallback(() => {
    // The phone's clock may be behind the gateway's.
    const time = new Date(Math.max(now().getTime(), latestTime.current)).toISOString();
    lastSeen({ ...lastSeen(), [userId]: time });
    storage.write(toKey(userId), time).catch(errorReporter.captureException);
  }, [userId, latestTime]);

  const hasUnreadNotifications =
    seen !== undefined && newestTime > (seen ? parseISO(seen).getTime() : 0);
  return [hasUnreadNotifications, setLastSeenNotifications] as const;
}
