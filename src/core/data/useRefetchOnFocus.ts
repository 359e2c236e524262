import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { canRefetch, type RefreshableQuery } from '@/api/pullToRefresh';
import { useAppState } from '../appState/useAppState';
import { useUpdatingRef } from '../react/useUpdatingRef';

const SETTLE_MS = 1000;

/** Fetches the query again when its screen gains focus and when the app comes back to the front. */
export function useRefetchOnFocus(query: RefreshableQuery) {
  const latest = useUpdatingRef(query);

  const refetchSoon = useCallback(() => {
    const timer = setTimeout(() => {
      // The query's own error shows a failure.
      if (canRefetch(latest.current)) latest.current.refetch().catch(() => {});
    }, SETTLE_MS);
    return () => clearTimeout(timer);
  }, [latest]);

  useFocusEffect(refetchSoon);
  useAppState({ onForeground: refetchSoon });
}
