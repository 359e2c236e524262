import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { isFresh } from '@/api/freshness';
import { canRefetch, type RefreshableQuery } from '@/api/pullToRefresh';
import { useAppState } from '../appState/useAppState';
import { useUpdatingRef } from '../react/hooks';

const SETTLE_MS = 1000;

/** Fetches the query again when its screen gains focus and when the app comes back to the front. */
export function useRefetchOnFocus(query: RefreshableQuery) {
  const latest = useUpdatingRef(query);
  const isOpening = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = useCallback(() => clearTimeout(timer.current), []);

  const refetchSoon = useCallback(() => {
    stop();
    timer.current = setTimeout(() => {
      const { observable, refetch } = latest.current;
      // What the screen has fetched in order to open is still new.
      const isNew =
        isOpening.current && observable && isFresh(observable.query, observable.variables);
      isOpening.current = false;
      // The query's own error shows a failure.
      if (!isNew && canRefetch(latest.current)) refetch().catch(() => {});
    }, SETTLE_MS);
    return stop;
  }, [latest, stop]);

  useFocusEffect(refetchSoon);
  useAppState({ onForeground: refetchSoon });
  // Covered when the app came back, a screen may close before its turn.
  useEffect(() => stop, [stop]);
}
