import { useEffect } from 'react';
import { useDataClient } from '@/core/data/useDataClient';
import { addDays } from '@/core/time/dates';
import { prepareDay } from './prepareDay';

/** The day itself goes first. */
const AFTER_MS = 500;

/** Fetches the days beside the one that is shown, so that a swipe finds them ready. */
export function usePrepareNeighbours(day: Date, isShown: boolean) {
  const client = useDataClient();
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => {
      for (const days of [1, -1]) prepareDay(client, addDays(day, days)).catch(() => {});
    }, AFTER_MS);
    return () => clearTimeout(timer);
  }, [client, day, isShown]);
}
